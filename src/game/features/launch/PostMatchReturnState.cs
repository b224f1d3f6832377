/*
 * Builds the snapshot that the launch flow puts into its state data when a post-match flow begins,
 * so that it is saved along with state and step.
 */
namespace Zavo;

/// <summary>What is saved of a match while its pages are shown.</summary>
public sealed class PostMatchReturnState
{
    public ResultData? resultData;
    public int homeScore, awayScore;
    public bool isHome;
    public ZavoConstants.MatchResult matchResult;

    /// <summary>
    /// PostMatchRewards must exist here, while missing match data gives 0:0 and an away game.
    /// </summary>
    public static PostMatchReturnState SetupData(PostMatchController match) => new()
    {
        resultData = match.PostMatchRewards.ResultRewards,
        homeScore = match.PostMatchData?.homeTeamStats?.score ?? 0,
        awayScore = match.PostMatchData?.awayTeamStats?.score ?? 0,
        isHome = match.PostMatchData?.userAtHome ?? false,
    };
}
