namespace ME;

/// <summary>What a gesture began on, and where the steered player stood then.</summary>
public sealed class SwipeInputTarget
{
    public enum eInputTarget { OutOfPossession, Pitch, OffBallPlayer, PlayerInControl }

    public eInputTarget InputTarget;
    public cPlayer? PlayerInControl;
    public v3d PitchPosition;
    public Vector3 Position;
}
