using ME.MatchdayEvent;
using MatchType = Zavo.ZavoConstants.MatchType;

namespace Zavo;

// The ways out of a match: with its result, broken off, or left by the user.
public partial class MatchDayLoaderZavo
{
    /// <summary>What leaving in the middle means.</summary>
    protected virtual string LeaveWords => Translation.GetText("match-leave-words");

    private static PostMatchController PostMatch => ZavoController.Instance.PostMatchController!;

    public void SetPostMatchResultData(TeamData opponent, cMatchStats matchStats, MatchdayFixture fixture)
    {
        ZavoController.Instance.PostMatchController = new PostMatchController();
        PostMatch.SetPostMatchData(new PostMatchData
        {
            fixture = fixture,
            fixtureInfo = fixture.CurrentFixture!.Data,
            homeTeamStats = matchStats.teams[TeamID.HOME],
            awayTeamStats = matchStats.teams[TeamID.AWAY],
            oppTeamData = opponent,
            userAtHome = matchdayData.isHomeTeam,
            DivisionID = Account.Division.DivisionID,
        });
    }

    public void SetPostMatchRewards(ResultData resultData) => PostMatch.SetResultData(resultData);

    public override void OnMatchCompleted(MatchCompleted e)
    {
        int user = matchdayData.GetUserTeamID();
        LogMatchEnd(e.matchStats.teams[(TeamID)user].score, e.matchStats.teams[(TeamID)(1 - user)].score);
        Destroy();
        LoadBackToMenu(PostMatch.PostMatchData!.matchType);
    }

    public override void OnMatchFailed(MatchFailed e)
    {
        if (!string.IsNullOrEmpty(e.reason))
            matchdayUI.ShowToast(e.reason);
        LoadBackToMenu(MatchType.Division);
    }

    public override void Destroy()
    {
        base.Destroy();
        events.RemoveListener<ShowSubIcon>(OnShowSubIcon);
        matchdayUI.Destroy();
    }

    public void LoadBackToMenu(MatchType matchType)
    {
        if (matchType != MatchType.Friendly)
        {
            OfflineMatchLoader.instance.FetchAccountAndGoOn();
            return;
        }
        ZavoController.Instance.MainSceneLaunchFlow?.ResubscribeEventsAfterSceneLoad();
        ZavoController.Instance.MainSceneLaunchFlow?.SetNewFlow(GameStatePending.PostFriendlyMatch);
    }

    /// <summary>The rules stay in force until the match is dropped: the players are still walking off.</summary>
    protected virtual void EndMatch(DelegateStructs.MatchEndData result) =>
        OfflineMatchLoader.instance.ZavoMatchEnd(result, this);

    /// <summary>After the question whether to leave. A lesson may have come meanwhile.</summary>
    protected virtual bool StaysPaused(bool wasPaused) => wasPaused || AnalogInputController.Instance?.IsTaught == true;

    protected virtual void Leave() => OfflineMatchLoader.instance.ReturnToMenu();

    /// <summary>A match that is left doesn't count, so that is asked first. After the final whistle it is too late.</summary>
    protected virtual void AskToLeave()
    {
        if (Scene is not { MatchLoadersComplete: true, matchFullTimeOutroStarted: false, matchOutroStarted: false } scene)
            return;
        bool wasPaused = scene.manualPaused;
        scene.PauseResumeMatch(true);
        // Or whoever wants to play on would go on at the sign that asks, and be asked again.
        InterfaceHost.Leave((Widget)matchCanvas!);
        Dialog question = null!;
        var words = new Text(LeaveWords, Look.Body with { Colour = Look.Quiet }) { MaxLines = 3 };
        // What the other player does meanwhile may change them.
        words.Add(new EveryFrame(() => words.Value = LeaveWords));
        question = new Dialog(Translation.GetText("match-leave"))
        {
            Body = [words],
            Buttons =
            [
                new Button(Translation.GetText("match-leave-yes"), clicked: Leave) { Name = "LeaveMatch" },
                new Button(Translation.GetText("match-leave-no"), ButtonKind.Main, clicked: () => question.Close())
                {
                    Name = "PlayOn"
                },
            ],
            Closed = () => scene.PauseResumeMatch(StaysPaused(wasPaused)),
        };
        matchCanvas!.AddChild(question);
    }
}
