/*
 * An editor for the zone of one role, kept as child objects on the ground with a mesh drawn
 * between them. LoadRole fills the corners from FormationZoneData. Each frame OnUpdate handles the
 * keys, lets Drag move a corner object, and then ReadCorners copies the places of the objects into
 * zoneVertexPositions and rebuilds the mesh if one differs. The objects therefore lead, and the
 * positions, the mesh and the copied text follow them.
 */
using System.Globalization;
using static ME.FormationData;

namespace ME;

/// <summary>
/// Edits the room of a role on the ground. Space copies the points as the tables write them, Tab changes between attack and
/// defence, Up and Down change the role, L loads it again, and R builds the surface anew. Corners are dragged,
/// and each child is one.
/// </summary>
public sealed class FormationZoneCreator : Component
{
    /// <summary>
    /// A press farther than this from the nearest corner picks up nothing.
    /// </summary>
    private const float ReachMetres = 2;

    private static readonly Colour surface = new(0.2f, 0.7f, 1, 0.5f);

    /// <summary>
    /// Sorted, so that Up and Down walk the roles by number. roleIndex is a place in this array,
    /// not the number of the role.
    /// </summary>
    private static readonly PlayerRoles[] roles = [.. Enum.GetValues<PlayerRoles>().Order()];

    public readonly Text roleText = new("", Look.Title) { Name = "roleText" },
        stateText = new("ATTACKING", Look.Body) { Name = "stateText" };
    public PlayerRoles roleToLoad = PlayerRoles.GENERAL_DEF;

    private readonly Mesh zoneMesh = new("Formation Zone");
    /// <summary>
    /// Runs in parallel with zoneVertexPositions: entry i of both is the same corner. ReadCorners
    /// indexes both with one counter, so they must be filled and cleared together.
    /// </summary>
    private readonly List<SceneObject> zoneVertexTransforms = [];
    private readonly List<Vector2> zoneVertexPositions = [];
    private int roleIndex, currentChildCount;
    private bool attacking = true;
    private SceneObject? dragged;

    public IReadOnlyList<Vector2> Zone => zoneVertexPositions;

    protected override void OnCreated()
    {
        roleIndex = Array.IndexOf(roles, roleToLoad);
        // Corners 0 to 3 give the triangles 0, 1, 2 and 1, 2, 3. In a zigzag strip these wind
        // opposite ways, so a material with one side would show only every second one.
        Object.Add(new MeshModel(zoneMesh, new Material("Plain") { Queue = Material.TransparentQueue, IsTwoSided = true }));
        LoadRole();
    }

    protected override void OnUpdate()
    {
        if (Input.WasPressed(Key.Space))
            Clipboard.Text = Tell();
        if (Input.WasPressed(Key.Tab))
        {
            attacking = !attacking;
            stateText.Value = attacking ? "ATTACKING" : "DEFENDING";
            LoadRole();
        }
        // Up and Down pressed in the same frame cancel out to 0.
        int step = (Input.WasPressed(Key.Up) ? 1 : 0) - (Input.WasPressed(Key.Down) ? 1 : 0);
        if (step != 0)
        {
            // At either end the index stays put, but the step is still not 0, so the role is
            // loaded again and dragged corners return to their table places.
            roleIndex = Math.Clamp(roleIndex + step, 0, roles.Length - 1);
            roleToLoad = roles[roleIndex];
        }
        if (step != 0 || Input.WasPressed(Key.L))
            LoadRole();
        // Dragging comes before reading, so the surface follows the corner in the same frame.
        Drag();
        ReadCorners();
    }

    private void LoadRole()
    {
        roleText.Value = $"{roleToLoad}".Replace('_', ' ');
        zoneVertexTransforms.ForEach(static corner => corner.Destroy());
        zoneVertexTransforms.Clear();
        zoneVertexPositions.Clear();
        List<Vector2> zone = attacking
            ? FormationZoneData.GetAttackingRoleFormationZone(roleToLoad)
            : FormationZoneData.GetDefendingRoleFormationZone(roleToLoad);
        foreach (Vector2 point in zone)
        {
            // The tables are flat: Y of a point becomes Z on the ground.
            SceneObject corner = Object.AddChild(new SceneObject("Vertex") { LocalPosition = new Vector3(point.X, 0, point.Y) });
            // The mark is raised a little so that it does not lie in the plane of the surface, and
            // turned to lie flat. It is a child of the corner, so it moves along and is not
            // counted as a corner itself.
            var mark = corner.AddChild(new SceneObject("Mark") { LocalPosition = new Vector3(0, 0.05f, 0) });
            mark.LocalEulerDegrees = new Vector3(90, 0, 0);
            mark.Add(new PlateModel(Vector2.One) { Colour = Look.Accent });
            zoneVertexTransforms.Add(corner);
            zoneVertexPositions.Add(point);
        }
        RebuildMesh();
    }

    private void Drag()
    {
        if (!Input.IsHeld(0))
            dragged = null;
        // With the button held but no ground under the pointer, the corner stays where it is and
        // remains picked up.
        if (!Input.IsHeld(0) || PointOnGround() is not { } point)
            return;
        // A corner is chosen only in the frame of the press, so dragging past another corner does
        // not swap them.
        if (Input.WasPressed(0))
        {
            // MinBy gives null when there are no corners.
            dragged = zoneVertexTransforms.MinBy(corner => Vector3.Distance(corner.Position, point));
            if (dragged != null && Vector3.Distance(dragged.Position, point) > ReachMetres)
                dragged = null;
        }
        dragged?.Position = point;
    }

    private void ReadCorners()
    {
        // Children added or removed from outside change the count, and the lists are then gathered
        // anew before they are indexed.
        if (currentChildCount != Object.Children.Count || Input.WasPressed(Key.R))
            FindCorners();
        bool changed = false;
        for (int i = 0; i < zoneVertexTransforms.Count; i++)
        {
            Vector3 place = zoneVertexTransforms[i].LocalPosition;
            var point = new Vector2(place.X, place.Z);
            changed |= zoneVertexPositions[i] != point;
            zoneVertexPositions[i] = point;
        }
        if (changed)
            RebuildMesh();
    }

    /// <summary>Their places are read after this, and with them the surface is made.</summary>
    private void FindCorners()
    {
        currentChildCount = Object.Children.Count;
        zoneVertexTransforms.Clear();
        // Children that are destroyed but still listed must not become corners.
        zoneVertexTransforms.AddRange(Object.Children.Where(static corner => corner.IsAlive));
        zoneVertexPositions.Clear();
        // Placeholders that keep the lists equally long. ReadCorners then sees any corner away
        // from the origin as moved, which is how R leads to a new surface.
        zoneVertexPositions.AddRange(zoneVertexTransforms.Select(static _ => Vector2.Zero));
    }

    /// <summary>A strip: each corner makes a triangle with the two before it.</summary>
    private void RebuildMesh() => zoneMesh.Set(
        [.. zoneVertexPositions.Select(static point =>
            new Vertex(new Vector3(point.X, 0, point.Y), Vector3.UnitY, Vector2.Zero, surface.ToBytes()))],
        [.. Enumerable.Range(2, Math.Max(0, zoneVertexPositions.Count - 2)).SelectMany(static i => (int[])[i - 2, i - 1, i])]);

    /// <summary>
    /// One decimal and a point in any culture, as C# source needs: (1.26, -3) becomes "new(1.3f,
    /// -3.0f),". The 12 spaces come only between lines, so the first has no indent.
    /// </summary>
    private string Tell() => string.Join(Environment.NewLine + new string(' ', 12), zoneVertexPositions.Select(
        static point => string.Create(CultureInfo.InvariantCulture, $"new({point.X:F1}f, {point.Y:F1}f),")));

    /// <summary>
    /// Follows the pointer's ray to height 0. From height 10 with a ray falling 0.5 per unit, 10 /
    /// -0.5 is -20, so the point is 20 rays ahead. A level or rising ray, or no camera, gives null,
    /// which also avoids dividing by zero.
    /// </summary>
    private static Vector3? PointOnGround()
    {
        Vector2 screen = Input.PointerPosition / new Vector2(InterfaceHost.Width, InterfaceHost.Height);
        return Camera.Main?.RayThrough(screen, (float)InterfaceHost.Width / InterfaceHost.Height) is (var origin, { Y: < 0 } ray)
            ? origin - ray * (origin.Y / ray.Y)
            : null;
    }
}
