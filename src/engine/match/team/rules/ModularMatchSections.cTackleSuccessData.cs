namespace ME;

public static partial class ModularMatchSections
{
    /// <summary>How likely the second player is to win a challenge, and why.</summary>
    public struct cTackleSuccessData
    {
        public float Chance;
        public float Player1Skill;
        public float Player2Skill;
        public float Player1Boost;
        public float Player2Boost;
    }
}
