/*
 * Walks the scene trees to gather every object once, and estimates the size of each. All starts at
 * the root of each loaded scene and of the persistent one, and Collect goes down through
 * components, models and children. On the way Add notes a name for each picture, which NameOf
 * gives back later. GetSize works by itself and uses FieldBytes for whatever is neither picture
 * nor mesh.
 */
using System.Reflection;
using System.Runtime.CompilerServices;

namespace Zavo;

/// <summary>
/// What the scenes hold: their objects and components, and the materials, meshes and pictures that these show. Sizes are
/// computed from pixels, corners and fields.
/// </summary>
internal static class LoadedObjects
{
    private const int HeaderBytes = 16;

    /// <summary>
    /// Weak keys, so that a noted name does not keep its picture in memory.
    /// </summary>
    private static readonly ConditionalWeakTable<Picture, string> pictureNames = [];
    /// <summary>
    /// Field sums by type, kept so that reflection runs once for each type.
    /// </summary>
    private static readonly Dictionary<Type, long> fieldBytes = [];

    /// <summary>Of everything that the program holds from the system.</summary>
    public static long TotalBytes => Environment.WorkingSet;

    public static List<object> All()
    {
        // Compared by reference: a mesh shared by ten models is listed once, while two separate
        // objects that count as equal are both listed. Keys keep the order in which they were
        // found.
        var found = new OrderedDictionary<object, bool>(ReferenceEqualityComparer.Instance);
        foreach (Scene scene in Scenes.Loaded.Append(Scenes.Persistent))
            Collect(scene.Root, found);
        return [.. found.Keys];
    }

    /// <summary>
    /// Empty for a picture that no call of All has come upon.
    /// </summary>
    public static string NameOf(Picture picture) => pictureNames.TryGetValue(picture, out string? name) ? name : "";

    /// <summary>
    /// Destroyed objects count 0. A picture takes 4 bytes a pixel, so 256 by 128 gives 131,072.
    /// Other objects count their header and own fields, not what these refer to.
    /// </summary>
    public static long GetSize(object? item) => item switch
    {
        null or SceneObject { IsAlive: false } or Component { IsAlive: false } => 0,
        Picture picture => (long)picture.Size.X * (long)picture.Size.Y * 4,
        Mesh mesh => (long)mesh.Vertices.Length * Unsafe.SizeOf<Vertex>() + mesh.Triangles.Length * sizeof(int)
            + mesh.BlendShapes.Sum(static shape => (long)shape.Length * Unsafe.SizeOf<Vector3>()),
        _ => HeaderBytes + FieldBytes(item.GetType()),
    };

    public static Mesh? MeshOf(Model model) => model switch
    {
        MeshModel fixedMesh => fixedMesh.Mesh,
        CopiesModel copies => copies.Mesh,
        SkinnedModel figure => figure.Mesh,
        FacingModel facing => facing.Mesh,
        _ => null,
    };

    /// <summary>
    /// A destroyed object is left out with all its components and children. A parent is listed
    /// before its components, and these before its children.
    /// </summary>
    private static void Collect(SceneObject item, OrderedDictionary<object, bool> found)
    {
        if (!item.IsAlive)
            return;
        found.TryAdd(item, true);
        if (item is Image { Picture: { } shown })
            Add(shown, item.Path, found);
        foreach (Component component in item.Components)
        {
            found.TryAdd(component, true);
            if (component is Model model)
                Collect(model, found);
        }
        foreach (SceneObject child in item.Children)
            Collect(child, found);
    }

    private static void Collect(Model model, OrderedDictionary<object, bool> found)
    {
        // A model of a kind that MeshOf does not know adds no mesh, but its materials are still
        // gathered.
        if (MeshOf(model) is { } mesh)
            found.TryAdd(mesh, true);
        foreach (Material material in model.Materials)
        {
            found.TryAdd(material, true);
            foreach ((string property, Picture picture) in material.Pictures)
                Add(picture, material.Name + property, found);
        }
    }

    private static void Add(Picture picture, string name, OrderedDictionary<object, bool> found)
    {
        // A picture used in several places is named after the first place found. Each new call of
        // All names it again.
        if (found.TryAdd(picture, true))
            pictureNames.AddOrUpdate(picture, name);
    }

    private static long FieldBytes(Type type)
    {
        if (fieldBytes.TryGetValue(type, out long known))
            return known;
        // DeclaredOnly leaves inherited fields out, so the base types are summed by recursion,
        // which ends at object with 0.
        long bytes = type.BaseType == null ? 0 : FieldBytes(type.BaseType);
        foreach (FieldInfo field in type.GetFields(
            BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
        {
            // A field of a reference type counts as the pointer alone. In a 64-bit process an int
            // and a string give 4 + 8 = 12 bytes; padding is not counted.
            bytes += RuntimeHelpers.SizeOf(field.FieldType.TypeHandle);
        }
        return fieldBytes[type] = bytes;
    }
}
