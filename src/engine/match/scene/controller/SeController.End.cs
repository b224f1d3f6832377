using ME.MatchdayEvent;

namespace ME;

/// <summary>The scenes at the end of a half and of the match, and the result on its way to the host.</summary>
public partial class SeController
{
    private cTeamStats HomeStats => match.matchStats.teams[TeamID.HOME];
    private cTeamStats AwayStats => match.matchStats.teams[TeamID.AWAY];
    internal bool IsSceneOrReplayOn => IsCutscenePlaying || replayRequested || IsInReplay;

    public void CheckAndStartMatchOverCutScene()
    {
        if (matchFullTimeOutroStarted || InFastMode || IsSceneOrReplayOn)
            return;
        matchFullTimeOutroStarted = true;
        if (match.shootoutComing)
            return;
        ShowScoreboardUI(false);
        ShowScoreboardMapUI(false);
        ShowCameraOptionsUI(false);
        bool isWonEarly = HomeStats.score == cMatch.ScoreToWin || AwayStats.score == cMatch.ScoreToWin;
        // The words aren't shown; that there are some brings up the shield.
        ShowTransition(isWonEarly ? "3 Goal Win" : "Full Time", true);
        CutsceneBridge.StartPostMatch?.Invoke(HomeStats.score > AwayStats.score, 0.5f, static () => { });
    }

    /// <summary>The side that has won a final, or -1.</summary>
    public int GetTrophyCutSceneTeam()
    {
        int lead = HomeStats.score != AwayStats.score
            ? HomeStats.score - AwayStats.score
            : HomeStats.shootout - AwayStats.shootout;
        if (lead == 0 || MatchdayData.matchFixture is not { finalCompetitionFixture: true })
            return -1;
        return (int)(lead > 0 ? TeamID.HOME : TeamID.AWAY);
    }

    public IEnumerable<Wait> ShowMatchOverDialog(float delay)
    {
        yield return Wait.Seconds(delay);
        Pages.TriggerOverlayAnimation?.Invoke("FadeOut");
    }

    public MatchResult GetMatchResult()
    {
        if (HomeStats.score == AwayStats.score)
            return MatchResult.DRAW;
        return HomeStats.score > AwayStats.score == (homeAway == TeamID.HOME) ? MatchResult.WON : MatchResult.LOST;
    }

    public void FireMatchCompletedEvent() => Hub.events.Emit(new MatchCompleted(MatchdayData.matchFixture!, quon!.matchStats));

    public int GetMatchRatingDiffFromManagedClub() => 0;
}
