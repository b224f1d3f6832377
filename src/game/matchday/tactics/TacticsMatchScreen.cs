using ME.MatchdayEvent;
using static Zavo.TacticsConstants;

namespace Zavo;

/// <summary>The eleven and the bench during a tactics pause. It only moves cards; the controller decides and counts.</summary>
public sealed partial class TacticsMatchScreen : MenuPart
{
    private const float MoveSeconds = 0.5f;

    private readonly string[] instructionMentalityStrings =
        [.. Constants.instructionMentalityStrings.Values.Select(Translation.GetText)];

    private byte formationID, mentalityID;
    private bool initialised;
    private int shownSubs = -1;
    private Routine? cardRoutine;

    public static bool RolesMode { get; private set; }

    private static MatchdayTactics User => MatchdayData.instance.GetUserTactics();
    private static MatchTacticsController Controller => MatchTacticsController.GetInstance();

    public void ChangeFormation(int id)
    {
        MatchTacticsController.ChangeFormation(formationID, id);
        Show((byte)id, mentalityID);
    }

    /// <summary>Most who announce a formation name no mentality.</summary>
    public void SetTacticsFormation(TacticsChange change) =>
        Show(change.formationID, change.mentalityID == 0 ? mentalityID : change.mentalityID);

    public void ReInitialiseTactics() => Show(User.MatchTactics.inst.formationid, User.MatchTactics.inst.mentality.value);

    public void ContinueMatchButton()
    {
        SeController.instance.ApplyTacticsChanges();
        // What was refused can be put right.
        controls.SetVisible(SeController.instance.tacticsScreen!.ActiveSelf);
    }

    public void ShowFormationPanel() => ShowSlide(formationSelectPanel);

    public void ShowInstructionsPanel() => ShowSlide(instructionSelectPanel);

    public void CloseAllPanels() => modalPanel.SetActive(false);

    public void OpenCloseStatsScreen()
    {
        StatsOverviewController stats = StatsOverviewController.Instance!;
        if (!statsPanel.ActiveSelf)
            stats.Init(international: false);
        // Otherwise they have a tab of the overview.
        if (!MatchdayData.instance.isMultiplayerMatch)
            return;
        stats.SetParent(statsPanel);
        stats.SetActive(true);
        statsPanel.SetActive(!statsPanel.ActiveSelf);
    }

    public void ToggleRolesMode() => rolesLight.SetActive(RolesMode = !RolesMode);

    public void ToggleModesOff() => rolesLight.SetActive(RolesMode = false);

    public void InitPlayerTactics() => ZavoController.Instance.StartRoutine(FillCards(formationContainer, 0, OnThePitch));

    protected override void OnStart()
    {
        Hear<TacticsChange>(SetTacticsFormation);
        ReInitialiseTactics();
        initialised = true;
    }

    protected override void OnEnabled()
    {
        CloseAllPanels();
        statsPanel.SetActive(false);
        ToggleModesOff();
        controls.SetVisible(true);
        (screen.Opacity, shownSubs) = (0, -1);
        if (initialised)
            ReInitialiseTactics();
    }

    protected override void OnUpdate()
    {
        // It appears behind the wipe.
        if (Overlay3D.Instance?.CanMoveCamera() != false)
            screen.Opacity = 1;
        if (shownSubs != Controller.SubsRemaining)
            MatchdayData.instance.events.Emit(new TacticsChangeCount(shownSubs = Controller.SubsRemaining));
    }

    private void Undo()
    {
        Controller.CancelTactics();
        ReInitialiseTactics();
    }

    private void StepMentality(int by) =>
        Show(formationID, (byte)Math.Clamp(mentalityID + by, Tactics.MentalityVeryDef, Tactics.MentalityVeryAtt));

    private void ShowSlide(Widget content)
    {
        formationSelectPanel.SetActive(content == formationSelectPanel);
        instructionSelectPanel.SetActive(content == instructionSelectPanel);
        modalPanel.SetActive(true);
    }

    private void Show(byte formation, byte mentality)
    {
        (formationID, mentalityID) = (formation, mentality);
        User.ModifiedMatchTactics.inst.formationid = formation;
        User.ModifiedMatchTactics.inst.mentality.ModifyValue(mentality);
        formationName.Value = FormationData.GetName(formation);
        // Mentalities count from 1.
        instructionMentalityText.Value = instructionMentalityStrings[mentality - 1];
        foreach (SceneObject arrow in arrows.Children)
            arrow.SetActive(arrow.SiblingIndex == mentality - 1);
        foreach (Button entry in formationEntries)
            entry.IsChosen = entry.SiblingIndex == formation;
        foreach (Button entry in mentalityEntries)
            entry.IsChosen = entry.SiblingIndex == mentality - 1;
        cardRoutine?.Stop();
        cardRoutine = StartRoutine(FillCards(formationContainer, 0, OnThePitch)
            .Concat(FillCards(subsContainer, OnThePitch, ZavoController.Zavoaccount.Tactics.lineUp.Length - OnThePitch))
            .Concat(MoveIntoFormation()));
    }

    /// <summary>By the pending line-up, or a new formation would undo on the screen what still counts as changed.</summary>
    private IEnumerable<Wait> FillCards(Widget container, int firstSlot, int count)
    {
        while (container.Children.Count < count)
        {
            Resources.Instantiate(TacticsMatchPlayer.Template, container);
            yield return Wait.NextFrame;
        }
        for (int i = 0; i < count; i++)
        {
            TacticsMatchPlayer card = container.Children[i].Get<TacticsMatchPlayer>()!;
            if (container == subsContainer)
                card.Position = BenchPlace(i, count);
            card.InitPlayer(User.ModifiedMatchPlayerIdTactics.lineUp[firstSlot + i], firstSlot + i,
                container == subsContainer ? TacticsUsage.SUB : TacticsUsage.LINEUP);
        }
    }

    private IEnumerable<Wait> MoveIntoFormation()
    {
        for (float elapsed = 0; elapsed < MoveSeconds;)
        {
            elapsed = MathF.Min(MoveSeconds, elapsed + Clock.Delta);
            for (int slot = 0; slot < OnThePitch; slot++)
            {
                TacticsMatchPlayer card = formationContainer.Children[slot].Get<TacticsMatchPlayer>()!;
                card.Position = Vector2.Lerp(card.Position, pitch.PlaceOf(formationID, slot), elapsed / MoveSeconds);
            }
            yield return Wait.NextFrame;
        }
    }
}
