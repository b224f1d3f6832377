using Assets.Character;

namespace Zavo;

/// <summary>Turns a sign on the club's map towards the camera, once, when it appears.</summary>
public sealed class LookAtCamera : Component
{
    public enum Axis { up, down, left, right, forward, back }

    /// <summary>Keep that angle as it was.</summary>
    public bool lockX { get; init; }
    public bool lockY { get; init; }
    public bool lockZ { get; init; }
    public bool reverseFace { get; init; }
    public Axis axis { get; init; }

    public static Vector3 GetAxis(Axis refAxis) => CamFacingBillboard.GetAxis((CamFacingBillboard.Axis)refAxis);

    public void Initialise(SceneObject renderCamera)
    {
        Vector3 before = Object.LocalEulerDegrees;
        CamFacingBillboard.Face(Object, renderCamera.Rotation, reverseFace, GetAxis(axis));
        if (!lockX && !lockY && !lockZ)
            return;
        Vector3 after = Object.LocalEulerDegrees;
        Object.LocalEulerDegrees = new Vector3(
            lockX ? before.X : after.X, lockY ? before.Y : after.Y, lockZ ? before.Z : after.Z);
    }

    protected override void OnStart()
    {
        if (SceneController.Instance.MapCamera is { } camera)
            Initialise(camera.Object);
    }
}
