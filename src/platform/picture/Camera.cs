using System.Numerics;

namespace Platform;

public enum CameraGround { Sky, Colour, KeepPicture }

/// <summary>
/// Looks along its object's forward axis. Several cameras draw in the order of <see cref="Order"/>, each into its part
/// of the window or into its own picture.
/// </summary>
public sealed class Camera : Component
{
    private static readonly List<Camera> shown = [];

    private float readiness = NeedsRehearsal ? 0 : 1;

    /// <summary>The cameras that are on, first drawn first.</summary>
    public static IReadOnlyList<Camera> Shown => shown;

    public static Camera? Main => shown.Find(static camera => camera.Target == null);

    /// <summary>A drawing device that takes some frames to get a new scene ready says so here.</summary>
    public static bool NeedsRehearsal { get; set; }

    /// <summary>Until then it shows a plain dark colour.</summary>
    public bool IsReady => Readiness == 1;

    /// <summary>The share of its scene that the device has got ready.</summary>
    public float Readiness
    {
        get => (ReadyWith ?? this).readiness;
        set => (ReadyWith ?? this).readiness = value;
    }

    /// <summary>Cameras that take turns at one scene name the same one here, so that the scene is got ready only once.</summary>
    public Camera? ReadyWith { get; set; }

    /// <summary>Cameras whose pictures belong over this one's.</summary>
    public List<Camera> Overlays { get; } = [];

    public bool UsesPostProcessing { get; set; }

    public float FieldOfViewDegrees { get; set; } = 40;

    /// <summary>What lies well behind this distance is blurred where the device can afford it; 0 shows all sharp.</summary>
    public float FocusMetres { get; set; }

    /// <summary>Half the height of the seen space; 0 for a perspective view.</summary>
    public float FlatSize { get; set; }

    public float Near { get; set; } = 0.3f;
    public float Far { get; set; } = 400;
    public int Order { get; set; }
    public CameraGround Ground { get; set; }
    public Colour GroundColour { get; set; } = Colour.Black;

    /// <summary>Fractions of the window, from the top left.</summary>
    public Vector4 Area { get; set; } = new(0, 0, 1, 1);

    /// <summary>Draws into this picture, every frame or whenever <see cref="RenderedPicture.Render"/> is called.</summary>
    public RenderedPicture? Target { get; set; }

    /// <summary>Null sees every layer.</summary>
    public HashSet<string>? Layers { get; set; }

    /// <summary>
    /// What happens to the picture after the projection for the whole window; its area then shows a part of it.
    /// </summary>
    public Matrix4x4? Correction { get; set; }

    public bool Sees(SceneObject item) => Layers == null || Layers.Contains(item.Layer);

    /// <summary>How many metres the picture shows from top to bottom, at the distance of a place.</summary>
    public float SeenHeightAt(Vector3 place) => FlatSize > 0
        ? FlatSize * 2
        : Vector3.Distance(Object.Position, place) * 2 * MathF.Tan(FieldOfViewDegrees * MathF.PI / 360);

    public Matrix4x4 View
    {
        get
        {
            Quaternion rotation = Object.Rotation;
            Vector3 position = Object.Position;
            return Matrix4x4.CreateTranslation(-position) * Matrix4x4.CreateFromQuaternion(Quaternion.Conjugate(rotation));
        }
    }

    /// <summary>From the left-handed scene to the screen without turning anything over.</summary>
    public Matrix4x4 Projection(float aspect) =>
        Correction is { } correction ? PlainProjection(aspect * Area.W / Area.Z) * correction : PlainProjection(aspect);

    private Matrix4x4 PlainProjection(float aspect) => FlatSize > 0
        ? Matrix4x4.CreateOrthographicLeftHanded(FlatSize * 2 * aspect, FlatSize * 2, Near, Far)
        : Matrix4x4.CreatePerspectiveFieldOfViewLeftHanded(FieldOfViewDegrees * MathF.PI / 180, aspect, Near, Far);

    /// <summary>Fractions of the camera's area from the top left, and the distance along the view (negative behind).</summary>
    public Vector3 ToScreen(Vector3 world, float aspect)
    {
        Vector3 seen = Vector3.Transform(world, View);
        Vector4 clip = Vector4.Transform(new Vector4(seen, 1), Projection(aspect));
        float w = MathF.Abs(clip.W) < 1e-6f ? 1e-6f : MathF.Abs(clip.W);
        return new Vector3(0.5f + clip.X / w / 2, 0.5f - clip.Y / w / 2, seen.Z);
    }

    public (Vector3 Origin, Vector3 Direction) RayThrough(Vector2 screen, float aspect)
    {
        Matrix4x4.Invert(View * Projection(aspect), out Matrix4x4 inverse);
        Vector3 At(float depth)
        {
            Vector4 world = Vector4.Transform(new Vector4(screen.X * 2 - 1, 1 - screen.Y * 2, depth, 1), inverse);
            return new Vector3(world.X, world.Y, world.Z) / world.W;
        }
        Vector3 origin = At(0);
        return (origin, Rotations.Normalize(At(1) - origin));
    }

    protected override void OnEnabled()
    {
        int place = shown.FindLastIndex(other => other.Order <= Order) + 1;
        shown.Insert(place, this);
    }

    protected override void OnDisabled() => shown.Remove(this);
}
