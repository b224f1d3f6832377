namespace ME;

/// <summary>Where the ball was around an action, in scene space.</summary>
public sealed class MEBallData(SceneObject? visual, Vector3 entryPosition, Vector3 exitPosition, Vector3 entryVelocity)
{
    public SceneObject? Visual { get; } = visual;
    public Vector3 EntryPosition { get; } = entryPosition;
    public Vector3 ExitPosition { get; } = exitPosition;
    public Vector3 EntryVelocity { get; } = entryVelocity;
}
