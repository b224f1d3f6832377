using static Zavo.TacticsConstants;
using Screen = Zavo.UIConstants.Screen;

namespace Zavo;

/// <summary>The line-up on its pitch and bench, and the last page before a match.</summary>
public sealed partial class TacticsScreen : BaseScreenUI
{
    /// <summary>Every card reports a swap, so what is due is done once, at the end of the frame.</summary>
    private bool isSummaryDue, isDealDue;

    /// <summary>A dialog hides the page; that is not leaving it.</summary>
    private bool isCovered;

    public static TacticsPlayer? playerDragged { get; set; }

    /// <summary>In no order; empty until all are made.</summary>
    internal List<TacticsPlayer> Cards { get; } = [];

    private static TacticsController Controller => TacticsController.GetInstance();

    public void TacticsChangedRefresh(TacticsChange? e)
    {
        isSummaryDue = true;
        isDealDue |= e is not { isPlayerSwap: true };
    }

    public void UpdateTranslationLanguage(UpdateTranslations? _)
    {
        autoPickBtn.Text = Translation.GetText("auto-pick");
        squadBtn.Text = Translation.GetText("zavo-squad-view");
        trainingBtn.Text = Translation.GetText("zavo-training");
        matchControlsBtn.Text = Translation.GetText("tactics-controls");
        subsText.Value = Translation.GetText("zavo-subs");
        ratingText.Value = Translation.GetText("qev-team-rating");
        isSummaryDue = true;
    }

    public void SetIfCardCanBeDragged(TacticsPlayer card) => card.allowSwapping = true;

    protected override void OnCreated()
    {
        ReloadDel = () => TacticsChangedRefresh(null);
        SetupScreen();
        Controller.InitTactics();
        Controller.MakeTempTactics();
        Hear<TacticsChange>(TacticsChangedRefresh);
        Hear<UpdateTranslations>(UpdateTranslationLanguage);
        UpdateTranslationLanguage(null);
        CreateCards();
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        if (isCovered && !isDealDue)
            BindCards();
        if (isCovered)
            return;
        if (ZavoController.Instance.GetCurrentGamestate() == GameStatePending.NewUser)
            AutoPick.AutoPickTeamFirstTimeUser();
        TacticsChangedRefresh(null);
    }

    protected override void OnDisabled() => isCovered = Object.ActiveSelf;

    protected override void OnLateUpdate()
    {
        FitWindow();
        if (isDealDue && Cards.Count > 0)
            DealCards();
        if (isSummaryDue)
            ShowSummary();
        ShowHint();
    }

    private async void CreateCards()
    {
        List<TacticsPlayer> made = [];
        for (int slot = 0; slot < cTactics.lineupLength; slot++)
        {
            SceneObject? card = await AddressablesController.Instance.CreateTacticsCard(
                slot < OnThePitch ? formationContainer : subsContainer, CardConstants.CardSize.SmallTactics);
            if (!card.Exists())
                return;
            made.Add(card.Get<TacticsPlayer>()!);
            made[slot].SetLineupIndex(slot);
            SetIfCardCanBeDragged(made[slot]);
        }
        Cards.AddRange(made);
        TacticsChangedRefresh(null);
    }

    private void BindCards()
    {
        foreach (TacticsPlayer card in Cards)
        {
            int slot = card.LineupIndex, playerID = Account.Tactics.lineUp[slot];
            card.InitPlayer(playerID, slot, slot < OnThePitch ? TacticsUsage.LINEUP : TacticsUsage.SUB);
            if (slot < OnThePitch || !card.Object.ActiveSelf)
                Account.newPlayersIDsList.Remove(playerID);
            card.Object.SetActive(true);
        }
    }

    private void DealCards()
    {
        isDealDue = false;
        Controller.InitTactics();
        BindCards();
        foreach (TacticsPlayer card in Cards)
        {
            if (card.LineupIndex < OnThePitch)
                card.Deal(pitch.PlaceOf(Controller.GetFormationID(), card.LineupIndex));
            else
                card.Put(BenchPlace(card.LineupIndex - OnThePitch));
        }
        foreach ((int index, SceneObject arrow) in arrowParent.Children.Index())
            arrow.SetActive(index == Account.Tactics.inst.mentality - 1);
    }

    private void ShowSummary()
    {
        isSummaryDue = false;
        teamRating.InitPanel(ClubHelpers.GetAverageRating(Account.GetPlayerDataSortedFromLineuFromPitch()));
        formationName.Value = FormationData.GetName(Controller.GetFormationID());
        playStyle.Value = Translation.GetText(
            Tactics.mentalityStyle.GetValueOrDefault(Account.Tactics.inst.mentality.value, "inst-mentality-3"));
        roles.Show();
        foreach (TacticsPlayer card in Cards)
            card.ShowPlace();
    }

    private void ShowHint() => hint.Value = Translation.GetText((InterfaceHost.ShowsFocus, InterfaceHost.UsesPad) switch
    {
        (false, _) => "tactics-hint-pointer",
        (_, true) => playerDragged == null ? "tactics-hint-lift-pad" : "tactics-hint-drop-pad",
        _ => playerDragged == null ? "tactics-hint-lift" : "tactics-hint-drop",
    });

    private static void OpenFormations()
    {
        Events.Emit(new SetNotificationBlobSeen(ZavoConstants.NotificationBlobType.TacticsUpgrade, isSeen: false));
        Events.Emit(new TacticsFormationModalOpts(TacticsFormationModalOpts.InitialSetup.None));
    }

    private static void OpenSquad() =>
        Events.Emit(new SquadModalOpts(static (player, _) => Events.Emit(new PlayerProfileModalOpts(player, false))));

    private static void OpenControls() => Events.Emit(new ScreenshotTutorialModalOpts(false));

    private static void OpenTraining() => UIController.Instance.ChangeScreen(Screen.Facilities, backFunc: false);
}
