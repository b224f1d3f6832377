using ME.MatchdayEvent;
using static ME.engineStates;

namespace ME;

/// <summary>The scenes at the end of a half, of a shoot-out and of the match, and the result on its way to the host.</summary>
internal sealed class MatchOutro(SeController scene)
{
    private const float TrophySeconds = 8, OutroSeconds = 30;

    private static cMatch Match => cMatch.instance;

    private static MatchdayData Hub => MatchdayData.instance;

    public void Follow()
    {
        switch (Match.engineStateVal)
        {
            case MATCH_END_DEPART when !scene.IsSceneOrReplayOn:
                scene.CheckAndStartMatchOverCutScene();
                if (!scene.matchOutroStarted)
                    Start();
                else if (!scene.matchFinished && scene.time > scene.matchFinishTime)
                    Finish();
                break;
            case FIRST_HALF_END when !scene.matchHalfTimeOutroStarted && !SeController.InFastMode:
                scene.matchHalfTimeOutroStarted = true;
                scene.ShowScoreboardMapUI(false);
                scene.CutsceneBridge.StartHalfTime?.Invoke(1.5f, ShowMapAgain);
                break;
            case SHOOTOUT_CELEBRATE when !scene.shootoutEndOutroStarted && !SeController.InFastMode:
                scene.shootoutEndOutroStarted = true;
                scene.ShowScoreboardMapUI(false);
                ESI info = Match.engineStateInfo;
                scene.CutsceneBridge.StartPenaltyShootout?.Invoke(
                    (TeamID)info.GetInt("winners") == TeamID.HOME, 1, info.GetInt("celebrator"), ShowMapAgain);
                break;
        }
    }

    private void ShowMapAgain() => scene.ShowScoreboardMapUI(true);

    private void Start()
    {
        if (Hub.isMultiplayerMatch)
            SendResult();
        else
            ShowResult();
        scene.StartRoutine(scene.ShowMatchOverDialog(1));
        (scene.matchOutroStarted, scene.matchFinishTime) = (true, scene.time + OutroSeconds);
        MatchBillboardController.instance?.MatchEnded();
    }

    private void SendResult()
    {
        SeController.MatchOverVorn?.Invoke(scene.quon!);
        cMatchStats stats = Match.matchStats;
        var result = new DelegateStructs.MatchEndData(stats.teams[TeamID.HOME].score, stats.teams[TeamID.AWAY].score,
            scene.fixtureInfo!.Data.seed, stats, scene.homeTactics!, scene.awayTactics!);
        scene.RunafterTime(1, () => Hub.EndMatchHandler.Execute(result));
    }

    private void ShowResult()
    {
        bool showsTrophy = scene.GetTrophyCutSceneTeam() >= 0 && !Hub.DEBUG_TOOLS_PROCESSING_MATCH_ENGINE;
        Hub.uiEvents.Emit(new SetAndShowMatchOver(
            showsTrophy ? TrophySeconds : 0, scene.shootout, Match.matchStats, MatchdayData.matchFixture!));
    }

    private void Finish()
    {
        scene.OnMatchEnd?.Invoke();
        scene.matchFinished = true;
        MatchEventManager.Instance.OnMatchFinish();
        scene.CutsceneBridge.CleanupTexturesPostCutscene?.Invoke();
    }
}
