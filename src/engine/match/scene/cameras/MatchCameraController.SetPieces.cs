namespace ME;

/// <summary>Where a camera stands for a set piece. Each answer is a child of "CameraPositions", or none.</summary>
public sealed partial class MatchCameraController
{
    public enum cornerDir { NE, SE, SW, NW }

    public enum goalDir { E, W }

    private static readonly string[] cornerDirStrings = ["NE", "SE", "SW", "NW"];

    public cornerDir corner;
    public goalDir goal;

    public string CornerDirToString(cornerDir dir) => cornerDirStrings[(int)dir];

    public SceneObject? WorkOutCornerCam(v3d pitchPos) => GetCornerCamTransform(corner = CornerAt(pitchPos));

    public SceneObject? GetCornerCamTransform(cornerDir dir) => Place("Corner" + CornerDirToString(dir));

    public SceneObject? WorkOutPenCam(v3d pitchPos, bool yourTeamTaking)
    {
        goal = EndAt(pitchPos);
        return Place($"Pen{(yourTeamTaking ? "Taker" : "GK")}{goal}");
    }

    public SceneObject? WorkOutGKCam(v3d pitchPos, bool yourTeamTaking) =>
        yourTeamTaking ? GetGKTakerTransform(corner = CornerAt(pitchPos)) : GetGKWatcherTransform(goal = EndAt(pitchPos));

    public SceneObject? GetGKTakerTransform(cornerDir dir) => Place("Goalkicks/GK" + CornerDirToString(dir));

    public SceneObject? GetGKWatcherTransform(goalDir dir) => Place($"Goalkicks/GK{dir}");

    public SceneObject? SetupFKCamPosition(Vector3 fkPosition, SceneObject fkTarget, bool yourTeamTaking)
    {
        if (Place("Freekick") is not { } group)
            return null;
        group.Position = fkPosition;
        group.LookAt(fkTarget.Position, Vector3.UnitY);
        bool aimsEast = fkTarget.LocalPosition.X > 0;
        if (!yourTeamTaking)
            return group.Find(aimsEast ? "CameraPosE" : "CameraPosW");
        return group.Find((aimsEast ? fkPosition.Z < 0 : fkPosition.Z > 0) ? "CameraPosL" : "CameraPosR");
    }

    public SceneObject? GetShotCamGimbal(v3d goalPos) => GetShotTransform(goal = EndAt(goalPos));

    public SceneObject? GetShotTransform(goalDir dir) => Place($"Shot{dir}");

    public SceneObject? SetupThrowCamPosition(v3d throwPosition)
    {
        if (Place("ThrowIn") is not { } group || CameraBackend == null)
            return null;
        CoreMatchCameraBackend.SetTransformHelperPosition?.Invoke(SeController.pitchToScreen(throwPosition, false));
        group.Position = CameraBackend.GetTransformHelperPosition();
        return group.Find(throwPosition.vy > 0 ? "CameraPosS" : "CameraPosN");
    }

    private static cornerDir CornerAt(v3d place) => (place.vx > 0, place.vy > 0) switch
    {
        (true, true) => cornerDir.SE,
        (true, false) => cornerDir.NE,
        (false, true) => cornerDir.SW,
        (false, false) => cornerDir.NW,
    };

    private static goalDir EndAt(v3d place) => place.vx > 0 ? goalDir.E : goalDir.W;

    private SceneObject? Place(string name) => Object.Find("CameraPositions/" + name);
}
