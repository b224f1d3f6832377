namespace ME;

public partial class cPlayer
{
    /// <summary>The outcome of a challenge for the ball.</summary>
    public class cTackleRes(cPlayer winner, cPlayer loser)
    {
        public cPlayer winner = winner;
        public cPlayer loser = loser;
    }
}
