namespace Zavo;

/// <summary>Offers to shorten a drill for an advert, or to end it at once for gems.</summary>
public sealed class SpeedUpModal : BaseModalUI
{
    private readonly Text infoText;
    private readonly AbilityRow ability;
    private readonly PayButton instantButton;
    private readonly Button advertButton;
    private TrainingSlot drill = null!;
    private int slotID, creditCost;

    private SpeedUpModal(out Widget page) => page = new Widget
    {
        Content =
        [
            new ModalFrame(960)
            {
                Content =
                [
                    new Text("", Look.Body with { Colour = Look.Quiet, Capitals = true }) { Name = "InfoText", MaxLines = 3 }
                        .As(out infoText),
                    new AbilityRow { Name = "Ability" }.As(out ability),
                    new QuonButton(Translation.GetText("zavo-reduce-time"), icon: Icons.Play, clicked: WatchAd)
                    {
                        Name = "AdButton", Margin = (0, 16, 0, -8),
                    }.As(out advertButton),
                    new PayButton(Currency.Credits, ButtonKind.Premium, InstantCompletePlayer) { Name = "InstantButton" }
                        .As(out instantButton),
                ],
            },
        ],
    };

    private TimeSpan TimeLeft => drill.TimeLeft();

    private PlayerData Trainee => Account.GetPlayer(drill.PlayerID)!.PlayerData;

    public static Widget Create() => new SpeedUpModal(out Widget page) { ModalID = UIConstants.Modal.SpeedUp }.On(page);

    public override void InitModal(BaseModalEvent opts)
    {
        slotID = ((SpeedUpModalOpts)opts).slotID;
        drill = Account.Training.TrainingSlots[slotID];
        SetModalTitle(Translation.GetText("zavo-instant-train"));
        infoText.Value = Translation.GetText("zavo-apply-training-card-confirm")
            .Replace("{Training}", Translation.GetText(ZavoConstants.AbilityInfoLists[drill.AbilityID].Title))
            .Replace("{Name}", Trainee.GetSurname(false));
        ability.Show(drill.AbilityID);
        // The last places have no advert of their own, and that of the first would shorten another player's drill.
        RewardVideoType placement = AdsController.GetFacilitiesAdTitleFromIndex(slotID);
        advertButton.SetActive(AdsController.GetRewardValueForAd(placement) == slotID + 1);
        instantButton.Add(new Countdown(drill.TimeLeft, _ => ShowPrice()));
    }

    private void ShowPrice()
    {
        bool isRunning = TimeLeft >= TimeSpan.Zero;
        creditCost = FastTrack.Cost(drill.DrillCompleteTime, ZavoConstants.FastTrackType.trainingCostPer30min);
        instantButton.Interactable = advertButton.Interactable = isRunning;
        instantButton.Show(
            isRunning ? Translation.GetText("zavo-instant-train") : Translation.GetText("zavo-complete"), $"{creditCost}");
    }

    private void WatchAd()
    {
        CloseModalSafely();
        AdsController.Instance.ShowRewardVideo(AdsController.GetFacilitiesAdTitleFromIndex(slotID));
        AnalyticsEventLogger.LogEvent(
            "trainingRushAd",
            [
                ("trainingDrill", ZavoConstants.AbilityInfoLists[drill.AbilityID].NonTranslatedTitle),
                ("playerName", Trainee.ShortName), ("timeInitialRemaining", $"{TimeLeft}"),
            ]);
        NotificationController.CheckTrainingComplete();
    }

    private void InstantCompletePlayer()
    {
        CloseModalSafely();
        if (Validator.ValidateUserCredits(creditCost))
            Events.Emit(new TrainingDrillDoneModalOpts(slotID, drill, payToFinish: true));
        AnalyticsEventLogger.LogEvent(
            "trainingRushCredits",
            new Dictionary<string, string>
            {
                ["creditsAmount"] = $"{creditCost}",
                ["timeInitialRemaining"] = $"{TimeLeft}",
                ["trainingDrill"] = ZavoConstants.AbilityInfoLists[drill.AbilityID].NonTranslatedTitle,
                ["playerName"] = Trainee.ShortName,
            },
            false);
    }
}
