/*
 * Pairs a team-mate with the score and target of a pass to him; the player is fixed at
 * construction, the rest may change.
 */
namespace ME;

public partial class cPlayer
{
    /// <summary>One team-mate in the ranking of safe passes.</summary>
    public class PassCandidate(cPlayer player, float score, v3d passTarget)
    {
        private readonly cPlayer player = player;
        public bool useFastPass;
        public bool passEndsAroundOwnBox;
        public v3d passTarget = passTarget;
        public float score = score;

        public cPlayer Player => player;
    }
}
