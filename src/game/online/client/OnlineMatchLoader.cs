using ME.MatchdayEvent;
using VelderSpace;

namespace Zavo;

/// <summary>
/// The loader of a match that a host plays at the same time. Nobody steers it: both machines reach the same result, and the
/// host reports it.
/// </summary>
public sealed class OnlineMatchLoader(float minutes) : MatchDayLoaderZavo(minutes)
{
    private const float ReadingSeconds = 3;

    private Widget? emotePanel;
    private ResultData? hostsResult;
    private bool isOver;

    /// <summary>What the sides bring, once it has come from the host.</summary>
    public void TakeFixture(FixtureInformation fixture, TeamData opponent)
    {
        bool isHome = fixture.Data.home.uid == CustomerDataController.Instance.GetCurUserID();
        FixtureInformation.TeamData own = isHome ? fixture.Data.home : fixture.Data.away;
        OnlineFixture.Complete(own, Account.GetTacticsLineup());
        OnlineFixture.Complete(isHome ? fixture.Data.away : fixture.Data.home, opponent.Tactics?.Lineup ?? []);
        LoadMatchdayData(fixture, DateTime.Now, fixture.Data.seed, fixture.Data.home, fixture.Data.away);
        matchdayData.SetIsSpectator(true);
    }

    public override void OnControllerReadyForUI(ControllerReadyForUI e)
    {
        base.OnControllerReadyForUI(e);
        // The host goes on, whatever window is in front here.
        ApplicationEventHandler.PauseMatch = null;
        Widget canvas = matchdayUI.matchCanvas, badLine = canvas.AddChild(BadConnectionSign.Create());
        foreach (Widget widget in (Widget[])
            [DisconnectionUI.Create(), ReconnectingUI.Create(), VornSkipUI.Create(), emotePanel = MatchDayEmotePanel.Create()])
            canvas.AddChild(widget);
        canvas.Add(new EveryFrame(() => badLine.SetActive(ClientPlug.instance?.badConnection == true)));
    }

    /// <summary>The guests wear what goes with the home side's colours; of that kit the fixture tells only the look.</summary>
    protected override Kit ChooseKit(Club club)
    {
        FixtureInformation.TeamData sent = Fixture.CurrentFixture!.Data.away;
        Kit usual = base.ChooseKit(club);
        if (matchdayData.isHomeTeam || usual.HomePrimaryColour == sent.colour && usual.HomeSecondaryColour == sent.colourAway)
            return usual;
        return StaticData.MetaDataCosmeticKitData.Find(kit => IsLike(kit.MetaData, sent)) is not { MetaData: { } look } found
            ? usual
            : new Kit
            {
                HomeID = found.imageReference, HomePrimaryColour = look.shirtColour, HomeSecondaryColour = sent.colourAway,
                HomeTertiaryColour = look.socksColour, HomeKitStyle = look.style,
            };
    }

    private static bool IsLike(CosmeticKitMetaData? look, FixtureInformation.TeamData sent) =>
        look?.shirtColour == sent.colour && look.SecondColour == sent.colourAway && look.style == $"{sent.kitStyle}";

    /// <summary>Both sides keep to the tactics with which they came, so there is no page to open.</summary>
    public override void OnTacticsOpen(TacticsOpen e) { }

    public override void OnMatchFailed(MatchFailed e)
    {
        Destroy();
        OfflineMatchLoader.GiveUpOnlineMatch(e.reason);
    }

    /// <summary>The reward comes from the host, who has booked it.</summary>
    public void TakeResult(ResultData result)
    {
        hostsResult = result;
        ShowResult();
    }

    /// <summary>The host has ended the match before its time. The result would cover the reason, so it waits.</summary>
    public void EndEarly(string reason)
    {
        if (isOver)
            return;
        matchdayUI.ShowToast(reason);
        Scene.PauseResumeMatch(true);
        Scene.StartRoutine(EndWhenRead());
    }

    protected override void EndMatch(DelegateStructs.MatchEndData result)
    {
        if (isOver)
            return;
        isOver = true;
        cMatch match = Scene.match;
        (int home, int away) = (match.matchStats.teams[TeamID.HOME].score, match.matchStats.teams[TeamID.AWAY].score);
        // The host's log has the same line.
        Console.WriteLine($"The match ended {home}:{away}; seed {match.fixtureInfo.seed}, hash {match.shownHash.Value:x16}.");
        OfflineMatchLoader.instance.AwaitHostsResult(this);
        if (hostsResult == null)
            ZavoController.Instance.Events.Emit(new ShowSpinnerInPostMatch(true));
        ShowResult();
    }

    /// <summary>It counts all the same, which the user must know.</summary>
    protected override string LeaveWords => Translation.GetText(
        ClientPlug.instance?.IsAlone == true ? "online-leave-words-alone" : "online-leave-words");

    /// <summary>Meanwhile a lost player may have come back, or gone.</summary>
    protected override bool StaysPaused(bool wasPaused) => ClientPlug.instance?.IsHeld == true;

    protected override void Leave()
    {
        isOver = true;
        ClientPlug plug = ClientPlug.instance!;
        plug.localPlayer?.UserMsgCancel();
        plug.LeaveHost();
        Destroy();
        base.Leave();
    }

    private IEnumerable<Wait> EndWhenRead()
    {
        yield return Wait.RealSeconds(ReadingSeconds);
        // The result waits for a staged scene, and that stands with the match.
        CutScenesController.instance?.Stop(skipped: false);
        EndMatch(default);
    }

    private void ShowResult()
    {
        if (!isOver || hostsResult == null)
            return;
        ClientPlug.instance!.LeaveHost();
        // What is sent from now on would reach nobody.
        if (emotePanel is { IsAlive: true })
            emotePanel.SetActive(false);
        OfflineMatchLoader.instance.MatchEnd(hostsResult);
    }
}
