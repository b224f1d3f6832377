namespace ME;

/// <summary>How a camera should frame play at one place of the pitch, for each direction of play.</summary>
public sealed class MatchCameraSetting : Component
{
    public float cameraFOV = 15, leftRightFOVOffset, rightLeftFOVOffset;
    public float cameraZoom, leftRightZoomOffset, rightLeftZoomOffset;
    public Vector4 leftToRightViewportLimits, rightToLeftViewportLimits;
    public Vector3 leftRightTargetOffset, rightLeftTargetOffset;
    public Vector2 pitchPosition;
    public float weight;

    public void SetPitchPosition() => pitchPosition = new Vector2(Object.Position.X, Object.Position.Z);

    public void Reset()
    {
        weight = cameraFOV = leftRightFOVOffset = rightLeftFOVOffset = cameraZoom = leftRightZoomOffset = rightLeftZoomOffset = 0;
        leftToRightViewportLimits = rightToLeftViewportLimits = Vector4.Zero;
        leftRightTargetOffset = rightLeftTargetOffset = Vector3.Zero;
    }

    public void MirrorLeftToRight()
    {
        (leftRightFOVOffset, rightLeftFOVOffset) = (rightLeftFOVOffset, leftRightFOVOffset);
        (leftRightZoomOffset, rightLeftZoomOffset) = (rightLeftZoomOffset, leftRightZoomOffset);
        (leftToRightViewportLimits, rightToLeftViewportLimits) =
            (Mirrored(rightToLeftViewportLimits), Mirrored(leftToRightViewportLimits));
        leftRightTargetOffset.X = -leftRightTargetOffset.X;
        rightLeftTargetOffset.X = -rightLeftTargetOffset.X;
    }

    internal void Add(MatchCameraSetting other, float share)
    {
        cameraFOV += other.cameraFOV * share;
        leftRightFOVOffset += other.leftRightFOVOffset * share;
        rightLeftFOVOffset += other.rightLeftFOVOffset * share;
        cameraZoom += other.cameraZoom * share;
        leftRightZoomOffset += other.leftRightZoomOffset * share;
        rightLeftZoomOffset += other.rightLeftZoomOffset * share;
        leftToRightViewportLimits += other.leftToRightViewportLimits * share;
        rightToLeftViewportLimits += other.rightToLeftViewportLimits * share;
        leftRightTargetOffset += other.leftRightTargetOffset * share;
        rightLeftTargetOffset += other.rightLeftTargetOffset * share;
    }

    private static Vector4 Mirrored(Vector4 limits) => limits with { X = limits.Y, Y = limits.X };
}
