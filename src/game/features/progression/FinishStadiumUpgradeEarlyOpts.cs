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

    /// <summary>Time and price run on while the dialog is open.</summary>
    public IEnumerable<Wait> StadiumUpgradeTimer()
    {
        while (contentContainer.IsAlive && MapController.RemainingFacilityTimeSpan() > TimeSpan.Zero)
        {
            TextComponents[1].Value = Helpers.FormatTimeWithIdentifiers(MapController.RemainingFacilityTimeSpan());
            TextComponents[2].Value = $"{MapController.CalculateFacilityCreditsCost()}";
            yield return Wait.EndOfFrame;
        }
    }

    protected override void InitModalData()
    {
        TextComponents[0].Value = Translation.GetText("zavo-finish-stadium-upgrade")
            .Replace("{Number}", $"{upgradeStadiumLevel}");
        TextComponents[1].Value = "";
        ZavoController.Instance.StartRoutine(StadiumUpgradeTimer());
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
