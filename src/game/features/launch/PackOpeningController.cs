using Modal = Zavo.UIConstants.Modal;

namespace Zavo;

/// <summary>
/// The one way from a reply that gave something to its being shown: on the stage first, or in the dialog at once.
/// </summary>
public static class PackOpeningController
{
    private static EventManager Events => ZavoController.Instance.Events;

    /// <summary>For contents that the account holds already.</summary>
    public static void OpenPackWithAnimation(RewardData? reward, string packID, string placement)
    {
        if (reward == null)
            return;

        PackUpdateEvents();
        ResourceController.LoadPackOpeningScene(reward, packID, placement);
    }

    /// <summary>Applies the contents too.</summary>
    public static void OpenPackNoAnimation(JObject reply, string packID, string placement)
    {
        var reward = reply.Read<RewardData>();
        ZavoController.Instance.UpdateUserAccountWithRewards(reward, "packOpen");
        PackUpdateEvents();
        Events.Emit(
            new RewardPackContentsModalOpts(reward, packID, placement, showPackAnimation: reward.HasUpdatedOrNewPlayers()));
    }

    public static void ShowAnimationForSpotlight(Player player) => ResourceController.LoadPackOpeningForSpotlight(player);

    /// <summary>Who claims from the season pass or the ladder wants to go on there afterwards.</summary>
    public static void PackUpdateEvents()
    {
        if (!ModalController.Instance.ActiveModals.Any(static modal => modal is Modal.SeasonPass or Modal.RewardLadderPurchase))
            ModalController.Instance.CloseAllModal();
        Events.Emit(new UpdateMatchPacks());
        Events.Emit(new CurrencyValueChanged(0, 0));
        Events.Emit(new PackValueChanged());
    }
}
