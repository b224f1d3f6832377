namespace Zavo;

public sealed class FinishStadiumUpgradeEarlyOpts : GenericModalOpts
{
    private readonly int costWhenAsked;

    public int upgradeStadiumLevel;

    public FinishStadiumUpgradeEarlyOpts(int upgradeLevel, int upgradeCost)
    {
        upgradeStadiumLevel = upgradeLevel;
        costWhenAsked = upgradeCost;
        isMultipress = false;
        OnConfirm = FinishUpgrade;
    }

    /// <summary>Time and price run on while the dialog is open. Once the work is done, there is nothing to pay for.</summary>
    public void StadiumUpgradeTimer() => TextComponents[1].Add(new Countdown(
        MapController.RemainingFacilityTimeSpan,
        time => (TextComponents[1].Value, TextComponents[2].Value) = (time, $"{MapController.CalculateFacilityCreditsCost()}"),
        CloseModal));

    protected override void InitModalData()
    {
        TextComponents[0].Value = Translation.GetText("zavo-finish-stadium-upgrade")
            .Replace("{Number}", $"{upgradeStadiumLevel}");
        StadiumUpgradeTimer();
        AssignImageToButton(AddressableData.AddressableSpriteType.Coins, 1);
        UIController.Instance.PopulateEmblem(modalImage, ZavoController.Zavoaccount.Club.BadgeID,
            ZavoConstants.CosmeticType.Badge);
        modalImage.SetActive(true);
    }

    private void FinishUpgrade()
    {
        var finished = new StadiumUpgradeComplete(true, ZavoController.Zavoaccount.ClubLevel + 1);
        try
        {
            ZavoController.Instance.ServerCallController.RequestServerCall(new CompleteFacilityLevelUpgrade(true, finished));
        }
        catch (ServerCallException refusal)
        {
            RefusedRequest.Tell(refusal);
            return;
        }
        AnalyticsEventLogger.LogEvent("clubLevelUpgradeRushComplete", "creditsCost", costWhenAsked, false);
    }
}
