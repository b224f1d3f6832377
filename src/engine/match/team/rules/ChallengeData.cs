namespace ME;

/// <summary>Two players contesting the ball. In a tackle the first is the dribbler, the second the tackler.</summary>
public class ChallengeData
{
    public cPlayer Player1 = null!;
    public cPlayer Player2 = null!;
    public cPlayer? ForceWinner;
    public v3d TacklePos;
    public float TimeOffset;
    public bool IsDribble;
    public bool IsSlideTackle;
    public bool IsSuperTackle;
    public bool IsSuperSlideTackle;
}
