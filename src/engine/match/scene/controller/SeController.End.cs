using ME.MatchdayEvent;
using static ME.engineStates;

namespace ME;

/// <summary>The scenes at the end of a half and of the match, and the result on its way to the host.</summary>
public partial class SeController
{
    private const float TrophySeconds = 8, OutroSeconds = 30;

    private cTeamStats HomeStats => match.matchStats.teams[TeamID.HOME];
    private cTeamStats AwayStats => match.matchStats.teams[TeamID.AWAY];
    private bool IsSceneOrReplayOn => IsCutscenePlaying || replayRequested || IsInReplay;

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

    private void RunOutros()
    {
        switch (match.engineStateVal)
        {
            case MATCH_END_DEPART when !IsSceneOrReplayOn:
                CheckAndStartMatchOverCutScene();
                if (!matchOutroStarted)
                    StartOutro();
                else if (!matchFinished && time > matchFinishTime)
                    FinishMatch();
                break;
            case FIRST_HALF_END when !matchHalfTimeOutroStarted && !InFastMode:
                matchHalfTimeOutroStarted = true;
                ShowScoreboardMapUI(false);
                CutsceneBridge.StartHalfTime?.Invoke(1.5f, ShowMapAgain);
                break;
            case SHOOTOUT_CELEBRATE when !shootoutEndOutroStarted && !InFastMode:
                shootoutEndOutroStarted = true;
                ShowScoreboardMapUI(false);
                ESI info = match.engineStateInfo;
                CutsceneBridge.StartPenaltyShootout?.Invoke(
                    (TeamID)info.GetInt("winners") == TeamID.HOME, 1, info.GetInt("celebrator"), ShowMapAgain);
                break;
        }
    }

    private void ShowMapAgain() => ShowScoreboardMapUI(true);

    private void StartOutro()
    {
        if (Hub.isMultiplayerMatch)
        {
            MatchOverVorn?.Invoke(quon!);
            var result = new DelegateStructs.MatchEndData(
                HomeStats.score, AwayStats.score, fixtureInfo!.Data.seed, match.matchStats, homeTactics!, awayTactics!);
            RunafterTime(1, () => Hub.EndMatchHandler.Execute(result));
        }
        else
        {
            bool showsTrophy = GetTrophyCutSceneTeam() >= 0 && !Hub.DEBUG_TOOLS_PROCESSING_MATCH_ENGINE;
            float delay = showsTrophy ? TrophySeconds : 0;
            Hub.uiEvents.Emit(new SetAndShowMatchOver(delay, shootout, match.matchStats, MatchdayData.matchFixture!));
        }
        StartRoutine(ShowMatchOverDialog(1));
        (matchOutroStarted, matchFinishTime) = (true, time + OutroSeconds);
        MatchBillboardController.instance?.MatchEnded();
    }

    private void FinishMatch()
    {
        OnMatchEnd?.Invoke();
        matchFinished = true;
        MatchEventManager.Instance.OnMatchFinish();
        CutsceneBridge.CleanupTexturesPostCutscene?.Invoke();
    }
}
