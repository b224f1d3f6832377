namespace ME;

public partial class cPlayer
{
    /// <summary>The running best while the options of one decision are scored.</summary>
    public class cPlanData
    {
        public enum eHighestScorer
        {
            NONE = 0,
            BACK_PASS = 1,
            FORWARD_PASS = 2,
            LONG_BALL = 3,
            CROSS = 4,
            CLEARANCE_1 = 5,
            CLEARANCE_2 = 6,
            CLEARANCE_3 = 7,
            SPACE_BALL = 8,
            SHOOT = 9,
            DRIBBLE = 10,
        }

        public float highScore;
        public eHighestScorer highestScorer;
        /// <summary>How far below the best an option may score and still count.</summary>
        public float scoreVariance;

        public float MinimumValidScore => highScore - scoreVariance;

        public void Offer(float score, eHighestScorer scorer)
        {
            if (score < highScore)
                return;
            highScore = score;
            highestScorer = scorer;
        }
    }
}
