namespace ME;

public static class NumberOfSubs
{
    /// <summary>How many substitutions a side may make.</summary>
    public static int maxSubsForFixture = 3;

    public static int GetMaxSubsInGame() => maxSubsForFixture;

    /// <summary>Makes as many entrance places as the host allows substitutes; the limit stays as it is.</summary>
    public static void SetNumberOfSubsForFixture(int num) =>
        cSoccerEngine.instance.InitSubEntrancePlaces(MatchdayData.instance.GetTotalSubsAllowed.Execute());
}
