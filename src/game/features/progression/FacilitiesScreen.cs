using static Zavo.ZavoConstants;

namespace Zavo;

/// <summary>The training ground: a place for each club level, in which a player learns an ability.</summary>
public sealed class FacilitiesScreen : BaseScreenUI
{
    private readonly TrainingSlotContainer[] slots =
        [.. Enumerable.Range(0, MaxClubLevel).Select(static slot => new TrainingSlotContainer(slot))];
    private readonly Text explanation, levelCaption, level;

    private FacilitiesScreen(out Widget page) => page = new Widget
    {
        Content =
        [
            new StadiumEvening(),
            new Panel(Look.GroundTop.WithAlpha(0.55f)) { Name = "Dimming", Corner = 0 },
            new Column
            {
                Name = "Content", Padding = (Look.PageMargin, Zavo.TopBar.Height, Look.PageMargin, 56), Gap = 16,
                Content =
                [
                    new Row
                    {
                        Name = "InfoBar", Height = 56, Gap = 16, ContentAnchor = Anchor.MiddleLeft,
                        Content =
                        [
                            new Text("", Look.Body with { Colour = Look.Quiet }) { Name = "Explanation", Grow = 1 }
                                .As(out explanation),
                            new Text("", Look.SmallStrong with { Colour = Look.Quiet, Capitals = true }) { Name = "Caption" }
                                .As(out levelCaption),
                            new Text("", Look.Section) { Name = "ClubLevel" }.As(out level),
                        ],
                    },
                    new Grid { Name = "Slots", Columns = 5, CellHeight = 400, Content = [.. slots] },
                ],
            },
        ],
    };

    public static Widget Create() => new FacilitiesScreen(out Widget page)
    {
        ScreenID = UIConstants.Screen.Facilities, TitleKey = "zavo-training", VisitEvent = "visitTraining",
        BackBtnFunc = UIConstants.BackBtnType.BackPreviousScreen,
    }.On(page);

    protected override void OnCreated()
    {
        SetupScreen();
        SetUpAnimation(new TrainingSlotSelectAnimation());
        Hear<TrainingUpdated>(UpdateSlot);
        Hear<StadiumUpgradeComplete>(Refresh);
        Hear<ClubLevelChangedEvent>(Refresh);
        Hear<UpdateTranslations>(Refresh);
        Hear<PlayerTrainingDrillPickPlayerEvent>(OfferDrills);
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        ShowAll();
    }

    private void Refresh(EventBase _) => ShowAll();

    private void ShowAll()
    {
        explanation.Value = Translation.GetText("training-explanation");
        levelCaption.Value = Translation.GetText("zavo-club-level");
        level.Value = $"{MockClubUpgrade.ShownClubLevel}";
        for (int slot = 0; slot < slots.Length; slot++)
            SetSlotStatus(slot, animate: false);
    }

    private void UpdateSlot(TrainingUpdated updated) => SetSlotStatus(updated.slotID, animate: true);

    private void SetSlotStatus(int slot, bool animate) => slots[slot].SetSlotState(StatusOf(slot), animate);

    private static SlotStatus StatusOf(int slot)
    {
        List<TrainingSlot> owned = Account.Training.TrainingSlots;
        List<int> locked = StaticData.TrainingFeatureUnlocks![Account.ClubLevel].FeatureObject.LockedTrainingSlots;
        if (slot >= owned.Count || locked.Contains(slot + 1))
            return SlotStatus.Locked;
        return owned[slot].DrillState == 0 ? SlotStatus.Available : SlotStatus.InProgress;
    }

    private static void OfferDrills(PlayerTrainingDrillPickPlayerEvent picked) =>
        Events.Emit(new TrainingDrillsSelectionModalOpts(picked.PickedPlayerID, picked.SlotIndex));
}
