namespace VisualEngine;

public struct VEBall
{
    public SceneObject? visual;
    public Vector3 entryPosition, exitPosition, entryVelocity;
}
