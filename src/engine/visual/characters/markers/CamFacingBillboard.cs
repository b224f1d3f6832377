namespace Assets.Character;

/// <summary>Keeps its object turned to the match camera.</summary>
public sealed class CamFacingBillboard : Component
{
    public enum Axis { up, down, left, right, forward, back }

    /// <summary>Stops all billboards, from the end of a match until the next one starts.</summary>
    public static bool matchQuitting;

    public Camera? renderCam;
    public bool isVisible = true;
    public bool lockX, lockY, lockZ, reverseFace;
    public Axis axis;

    /// <summary>The angles of the locked axes.</summary>
    public Vector3 localEuler;

    public Vector3 localEulerFacingCam;

    public void SetVisible(bool visible)
    {
        LookAtCamera();
        isVisible = visible;
        Object.SetActive(visible);
    }

    public void LookAtCamera()
    {
        // A camera that was switched off is asked for again, or names would go on facing it after a change of view.
        if (renderCam is not { IsActiveAndEnabled: true })
            renderCam = ActiveCamera();
        if (renderCam == null)
            return;
        Face(Object, renderCam.Object.Rotation, reverseFace, GetAxis(axis));
        Vector3 facing = localEulerFacingCam = Object.LocalEulerDegrees;
        if (lockX || lockY || lockZ)
            Object.LocalEulerDegrees = new(lockX ? localEuler.X : facing.X, lockY ? localEuler.Y : facing.Y,
                lockZ ? localEuler.Z : facing.Z);
    }

    public static Vector3 GetAxis(Axis refAxis) => refAxis switch
    {
        Axis.down => -Vector3.UnitY,
        Axis.left => -Vector3.UnitX,
        Axis.right => Vector3.UnitX,
        Axis.forward => Vector3.UnitZ,
        Axis.back => -Vector3.UnitZ,
        _ => Vector3.UnitY,
    };

    /// <summary>Turns something to a camera whose rotation is <paramref name="view"/>, or away from it.</summary>
    public static void Face(SceneObject turned, Quaternion view, bool reverseFace, Vector3 up)
    {
        Vector3 towards = reverseFace ? Vector3.UnitZ : -Vector3.UnitZ;
        turned.LookAt(turned.Position + Vector3.Transform(towards, view), Vector3.Transform(up, view));
    }

    protected override void OnLateUpdate()
    {
        if (isVisible && !matchQuitting)
            LookAtCamera();
    }

    private static Camera? ActiveCamera() =>
        MatchdayData.instance.GetActiveMatchCameraHandler is { IsSet: true } slot ? slot.Execute() as Camera : Camera.Main;
}
