namespace ME;

/// <summary>A snapshot of the ball.</summary>
public class cBallState
{
    public p3d currentP3d = null!;
    public cPlayer? player;
    public List<p3d> sections = [];
    public int posListLength;
    public v3d[] posList = [];
}
