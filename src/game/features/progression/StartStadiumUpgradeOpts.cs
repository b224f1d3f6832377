/*
 * Fills the confirm dialog for starting a club level upgrade paid with free currency, and sends
 * the request once the player confirms. The constructor keeps the target level and sets
 * StartUpgrade as the confirm handler; InitModalData writes the texts, the cost and the pictures
 * into the modal.
 */
namespace Zavo;

public sealed class StartStadiumUpgradeOpts : GenericModalOpts
{
    public int levelToUpgradeTo;

    public StartStadiumUpgradeOpts(int levelToUpgradeTo)
    {
        this.levelToUpgradeTo = levelToUpgradeTo;
        freecurrencyPurchase = true;
        OnConfirm = StartUpgrade;
    }

    /// <summary>A refused upgrade is told and leaves the dialogs as they are.</summary>
    public void StartUpgrade()
    {
        try
        {
            ZavoController.Instance.ServerCallController.RequestServerCall(
                new StartFacilityLevelUpgrade(ZavoController.PurchaseTypeZavo.FreeCurrency, levelToUpgradeTo));
        }
        catch (ServerCallException refusal)
        {
            RefusedRequest.Tell(refusal);
            // Leaving here also skips the analytics event, so only a request that did not throw is
            // counted.
            return;
        }
        ModalController.Instance.CloseAllModal();
        // The level logged is the one before the upgrade: a target of 5 is sent as
        // "initialClubLevel" 4.
        AnalyticsEventLogger.LogEvent(
            "clubLevelUpgradeCash",
            new Dictionary<string, string>
            {
                ["initialClubLevel"] = $"{levelToUpgradeTo - 1}",
                ["currentDivision"] = $"{ZavoController.Zavoaccount.Division.DivisionID}",
            },
            false);
    }

    protected override void InitModalData()
    {
        TextComponents[0].Value = Translation.GetText("zavo-club-level-increase");
        TextComponents[1].Value = MapController.TimeToCompleteFacilityUpgrade(levelToUpgradeTo);
        TextComponents[4].Value = Helpers.FormatNumberString(MapController.GetStartFacilityUpgradeCost());
        TextComponents[5].Value = Translation.GetText("confirm");
        AssignImageToButton(AddressableData.AddressableSpriteType.Cash, 1);
        UIController.Instance.PopulateEmblem(modalImage, ZavoController.Zavoaccount.Club.BadgeID,
            ZavoConstants.CosmeticType.Badge);
        // The arrow is optional: a container without this child just skips the step.
        contentContainer.Find("ImageContainer/UpgradeArrow")?.SetActive(true);
        modalImage.SetActive(true);
    }
}
