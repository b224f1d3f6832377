/*
 * Keeps the one live map controller, switches between the map's camera and the menus' background,
 * and supplies movements for scene objects. InitialiseMap takes the VornMap from the object it is
 * given and MapDisabled reverses the switch. The movements are lazy sequences: nothing moves until
 * a routine steps through them. They draw their progress from Shares, frame by frame, and
 * DropObject chains two of them.
 */
using Screen = Zavo.UIConstants.Screen;

namespace Zavo;

// The map that is shown, its cameras, and movements for what stands on it.
public sealed partial class MapController : Component
{
    private const float UsualRatio = 16f / 9, DropSeconds = 0.5f;

    /// <summary>
    /// Reads as null once the controller has been destroyed, which lets OnCreated accept a
    /// successor.
    /// </summary>
    public static MapController? Instance { get => field.Exists() ? field : null; internal set; }

    public IReadOnlyDictionary<StadiumPartID, int[]> FacilitiesData => StadiumCapacityData.StadiumPieceCapacities;
    public VornMap? VornMap { get => field.Exists() ? field : null; private set; }
    public Camera? ShownCamera => VornMap?.MapCamera is { IsActiveAndEnabled: true } camera ? camera : null;
    public FacilityArea CurrentFacility { get; set; }
    public bool isInputAllowed { get; private set; } = true;

    private static float ScreenRatio => (float)InterfaceHost.Width / InterfaceHost.Height;

    /// <summary>The menus have no camera of their own; it is their ground that makes way.</summary>
    public void InitialiseMap(SceneObject map)
    {
        VornMap = map.Get<VornMap>()!;
        VornMap.MapCamera.Enabled = true;
        UIController.Instance.BackgroundCanvas.SetActive(false);
    }

    public void MapDisabled()
    {
        VornMap?.MapCamera.Enabled = false;
        UIController.Instance.BackgroundCanvas.SetActive(true);
    }

    public void AllowInput(bool enabled) => isInputAllowed = enabled;

    /// <summary>A window narrower than 16:9 sees more above and below, so that nothing is lost at the sides.</summary>
    public static void SetFieldOfView(Camera camera, float referenceFOV)
    {
        // At 16:9 or wider the camera keeps the angle it has.
        if (ScreenRatio < UsualRatio)
            camera.FieldOfViewDegrees = ConfigureCameraFOV(referenceFOV);
    }

    public static void SetFieldOfView(VirtualCamera camera, float referenceFOV)
    {
        if (ScreenRatio < UsualRatio)
            camera.FieldOfViewDegrees = ConfigureCameraFOV(referenceFOV);
    }

    /// <summary>
    /// Turns a horizontal angle into the vertical one that shows the same width in this window. For
    /// 90 degrees at 4:3, the tangent of 45 is 1, divided by 1.333 gives 0.75, and the result is
    /// about 73.7 degrees.
    /// </summary>
    public static float ConfigureCameraFOV(float horFOV) =>
        float.RadiansToDegrees(2 * MathF.Atan(MathF.Tan(float.DegreesToRadians(horFOV) / 2) / ScreenRatio));

    public static Screen GetScreenByFacility(FacilityArea area) => area switch
    {
        FacilityArea.Training => Screen.Facilities,
        FacilityArea.Tactics => Screen.Tactics,
        FacilityArea.Exchange => Screen.PlayerExchangeOptions,
        FacilityArea.Shop => Screen.ShopHome,
        _ => Screen.Landing,
    };

    /// <summary>Follows a destination that moves meanwhile.</summary>
    public static IEnumerable<Wait> TranslateObject(SceneObject toPos, SceneObject target, float duration)
    {
        (Vector3 start, Quaternion turned) = (target.Position, target.Rotation);
        foreach (float t in Shares(duration))
        {
            // A curve with no speed at either end: a share of 0.25 gives about 0.10, and 0.5 gives
            // 0.5.
            float eased = t * t * t * (t * (6 * t - 15) + 10);
            target.Position = Vector3.Lerp(start, toPos.Position, eased);
            target.Rotation = Rotations.Blend(turned, toPos.Rotation, eased);
            yield return Wait.NextFrame;
        }
    }

    public static IEnumerable<Wait> ScaleOverTime(SceneObject target, Vector3 startScale, Vector3 endScale, float duration)
    {
        foreach (float t in Shares(duration))
        {
            target.LocalScale = Vector3.Lerp(startScale, endScale, t);
            yield return Wait.NextFrame;
        }
    }

    public static IEnumerable<Wait> DropObject(SceneObject target, SceneObject endPos, SceneObject startPos,
        Action? postAnimation)
    {
        target.Position = startPos.Position;
        // Growing takes the first half second and moving the next. TranslateObject reads its start
        // only when its turn comes, so the position set above must already be in place.
        foreach (Wait wait in ScaleOverTime(target, Vector3.Zero, Vector3.One, DropSeconds)
            .Concat(TranslateObject(endPos, target, DropSeconds)))
            yield return wait;
        // Reached only if the sequence is run to its end; a routine stopped earlier never calls
        // it.
        postAnimation?.Invoke();
    }

    /// <summary>How much of a time has passed, for each frame; the last is exactly 1.</summary>
    internal static IEnumerable<float> Shares(float seconds)
    {
        // Time is added before each share is given, so 0.5 seconds at 0.2 a frame gives 0.4, 0.8
        // and 1. A duration of zero or less gives no share, and the target is then left as it was.
        for (float elapsed = 0; elapsed < seconds;)
        {
            elapsed += Clock.Delta;
            yield return Math.Clamp(elapsed / seconds, 0, 1);
        }
    }

    protected override void OnCreated()
    {
        // The first controller stays; a later one destroys its own object.
        if (Instance != null && Instance != this)
            Object.Destroy();
        else
            Instance = this;
    }
}
