using static Zavo.ZavoConstants;

namespace Zavo;

/// <summary>One place of the training ground. Whether it is locked, free or taken is for its page to say.</summary>
public sealed partial class TrainingSlotContainer : Widget
{
    public static readonly TimeSpan DrillDuration = TimeSpan.FromMinutes(30);

    private const string DrillSelectedClip = "TrainingDrillSelected";

    private readonly int slotID;
    private readonly Countdown countdown;

    private static EventManager Events => ZavoController.Instance.Events;

    private TrainingSlot Drill => ZavoController.Zavoaccount.Training.TrainingSlots[slotID];

    public void SetSlotState(SlotStatus newStatus, bool animateSlot)
    {
        countdown.Enabled = false;
        LockedObject.SetActive(newStatus == SlotStatus.Locked);
        AvailableObject.SetActive(newStatus == SlotStatus.Available);
        InProgressObject.SetActive(false);
        title.Value = Translation.WithNumber("qev-training-slot", slotID + 1);
        lockedText.Value = Translation.WithNumber("zavo-level-unlock", slotID + 1);
        addPlayerText.Value = Translation.GetText("zavo-add-player");
        if (newStatus == SlotStatus.InProgress)
            SetInProgress(animateSlot);
    }

    private void SetInProgress(bool animate)
    {
        if (ZavoController.Zavoaccount.GetPlayerData(Drill.PlayerID) is not { } player)
        {
            Debug.LogError($"Player not found on the account but exists in training slot {slotID}");
            return;
        }
        if (animate)
            AnimationController.Instance.FireAnimationEvent(
                new TrainingSlotSelectAnimationEvent(DrillSelectedClip, this, player.PlayerID));
        InProgressObject.SetActive(true);
        Colour colour = CardData.GetColorForRating((CardConstants.PlayerCardType)player.CardType);
        backdrop.Fill = Fill.Down(colour.WithAlpha(0.05f), colour.WithAlpha(0.45f));
        PlayerPortrait.Load(player, playerImage);
        playerName.Value = player.GetSurname(false);
        _ = AddressablesController.Instance.LoadAddressableByType(
            AddressableData.AddressableSpriteType.SpecialAbilities, Drill.AbilityID, drillImg);

        bool isRunning = Drill.TimeLeft() > TimeSpan.Zero;
        claimButton.SetActive(!isRunning);
        claimButton.Text = Translation.GetText("zavo-drill-completed");
        rushButton.SetActive(isRunning);
        rushButton.Text = Translation.GetText("zavo-rush");
        ShowTimeLeft(Translation.GetText("zavo-complete"));
        countdown.Enabled = isRunning;
    }

    private void ShowTimeLeft(string time)
    {
        timeText.Value = time;
        bar.Value = Math.Clamp(1 - (float)(Drill.TimeLeft() / DrillDuration), 0, 1);
    }

    private void EndDrill()
    {
        Events.Emit(new TrainingUpdated(slotID));
        Events.Emit(new UpdateNotificationBlob(NotificationBlobType.Training));
    }

    private void PickPlayer() => Events.Emit(new TrainningSelectionSquadModalOpts(
        static (card, slot) => Events.Emit(new PlayerTrainingDrillPickPlayerEvent(card.PlayerID, slot)), slotID));

    private void Claim() => Events.Emit(new TrainingDrillDoneModalOpts(slotID, Drill, payToFinish: false));

    private void Rush() => Events.Emit(new SpeedUpModalOpts(slotID));

    private static void ShowClub() => UIController.Instance.ChangeScreen(UIConstants.Screen.ClubUpgrade);
}
