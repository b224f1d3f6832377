/*
 * Ties request classes on the event bus to the dialogs they open. InitModalEventListeners signs up
 * one listener per class; from then on, emitting a request leads to ShowModal without the sender
 * knowing this controller. DefaultModal goes through a handler that passes on an ID alone, while
 * the others share ShowModalEvent, which passes the request along too. The ID inside the request,
 * not its class, decides which dialog is shown.
 */
namespace Zavo;

/// <summary>Which requests on the bus open a dialog. The bus hears exact classes only, so each stands here by itself.</summary>
public sealed partial class ModalController
{
    /// <summary>
    /// Needs ZavoController.Instance and its Events in place, and has to run before the first
    /// request is emitted, or nobody here hears it. A new request class needs a line of its own
    /// even though it derives from BaseModalEvent, since a listener for the base class would not be
    /// called for it.
    /// </summary>
    public void InitModalEventListeners()
    {
        // Has its own handler because there is nothing to hand the dialog beyond the ID.
        ZavoController.Instance.Events.AddListener<DefaultModal>(ShowDefaultModal);
        Hear<AccountDeletionModalOpts>();
        Hear<AdvancedSearchModalOpts>();
        Hear<ApplyConsumableModalOpts>();
        Hear<ApplyWildCardsConfirmationModalOpts>();
        Hear<BannedWordModalOpts>();
        Hear<ChangeGameQualityOpts>();
        Hear<ChooseRoleOpts>();
        Hear<ClanMemberProfileModalOpts>();
        Hear<CLubLevelInfoModalOpts>();
        Hear<ColourSelectModalOpts>();
        Hear<ConfirmCashPurcahseModalOpts>();
        Hear<ConfirmCoinsPurchaseModalOpts>();
        Hear<ConfirmCosmeticPurchaseModalOpts>();
        Hear<ConfirmDraftSelectionModalOpts>();
        Hear<ConfirmLeaveGroupOpts>();
        Hear<ConfirmPackPurchaseModalOpts>();
        Hear<ConfirmPlayerPurchaseOpts>();
        Hear<ConfirmRankUpModalOpts>();
        Hear<ConfirmRemoveGroupMemberOpts>();
        Hear<ConfirmShopPurchaseModalOpts>();
        Hear<ConfirmShowCoinsScreenModalOpts>();
        Hear<ConfirmSpotlightPlayerPurchaseOpts>();
        Hear<ConfirmStadiumCosmeticPurchaseOpts>();
        Hear<ConnectionErrorModalOpts>();
        Hear<CreateDataPackModalOpts>();
        Hear<CreationModalOpts>();
        Hear<DataPackModalOpts>();
        Hear<DataRequestModalOpts>();
        Hear<DraftPointInfoModalOpts>();
        Hear<EditClubModalOpts>();
        Hear<EndOfDivisionModalOpts>();
        Hear<ExchangeSelectionSquadModalOpts>();
        Hear<FilterSelectModalOpts>();
        Hear<FinishStadiumUpgradeEarlyOpts>();
        Hear<FirstLaunchModalOpts>();
        Hear<FriendsHomeModalOpts>();
        Hear<GameEnjoymentModalOpts>();
        Hear<GetHelpModalOpts>();
        Hear<GiveAwayOpts>();
        Hear<GroupMemberProfileOpts>();
        Hear<InsuficientFundsModalOpts>();
        Hear<InternetReconnectionModalOpts>();
        Hear<ItemReceivedCosmeticModalOpts>();
        Hear<ItemReceivedModalOpts>();
        Hear<LastChancePackExitConfirmationModalOpts>();
        Hear<LeaderboardClaimModalOpts>();
        Hear<LeaderboardModalOpts>();
        Hear<LeaguePyramidModalOpts>();
        Hear<LeaveFeedbackModalOpts>();
        Hear<LocalMatchIPInputModalOpts>();
        Hear<MovePlayerToMatchdaySquadOpts>();
        Hear<NewsfeedModalOpts>();
        Hear<NewsfeedPopupModalOpts>();
        Hear<NewsfeedPromoModalOpts>();
        Hear<NextFixtureModalOpts>();
        Hear<ObjectivesModalOpts>();
        Hear<PackConfirmModalOpts>();
        Hear<PackWeightModalOpts>();
        Hear<PlayerConsumableOpts>();
        Hear<PlayerExchangeAutoPickCriteriaModalOpts>();
        Hear<PlayerPickInfoOpts>();
        Hear<PlayerPickModalOpts>();
        Hear<PlayerProfileModalOpts>();
        Hear<PreMatchAdModalOpts>();
        Hear<RateAppModalOpts>();
        Hear<RatingSliderModalOpts>();
        Hear<ReleasePlayerOpts>();
        Hear<RemovePlayerFromTacticsOpts>();
        Hear<RemoveTrackingConsentModalOpts>();
        Hear<RewardedPlayerModalEvent>();
        Hear<RewardLadderPurchaseModalOpts>();
        Hear<RewardPackContentsModalOpts>();
        Hear<RewardPackModalOpts>();
        Hear<ScreenshotTutorialModalOpts>();
        Hear<SearchPlayerPosModalOpts>();
        Hear<SeasonPassUnlockGoldOpts>();
        Hear<SelectDraftPlayerModalOpts>();
        Hear<ServerFailModalOpts>();
        Hear<ShinyExchangeConfirmOpts>();
        Hear<ShopProductAdModalOpts>();
        Hear<ShopSaleModalOpts>();
        Hear<SpeedUpModalOpts>();
        Hear<SquadCapWarningOpts>();
        Hear<SquadModalOpts>();
        Hear<StartStadiumUpgradeOpts>();
        Hear<SwapPlayerModalOpts>();
        Hear<SwapPlayerOpts>();
        Hear<TacticsFormationModalOpts>();
        Hear<TermsAndConditionsModalOpts>();
        Hear<TrainingDrillDoneModalOpts>();
        Hear<TrainingDrillsSelectionModalOpts>();
        Hear<TrainningSelectionSquadModalOpts>();
        Hear<UnopenedPacksModalOpts>();
        Hear<WildCardWarningModalOpts>();
    }

    /// <summary>
    /// T is the key under which the bus files the listener, so it must be the very class that is
    /// emitted. The constraint is what allows one handler taking BaseModalEvent to serve for every
    /// such T.
    /// </summary>
    private void Hear<T>() where T : BaseModalEvent => ZavoController.Instance.Events.AddListener<T>(ShowModalEvent);

    /// <summary>
    /// Instance is looked up when the request arrives, not when the listener was added, so the
    /// dialog opens on the controller that is current then.
    /// </summary>
    private void ShowDefaultModal(DefaultModal request) => Instance.ShowModal(request.ModalID);

    /// <summary>
    /// The request goes along as the dialog's options. A ConfirmPackPurchaseModalOpts, for example,
    /// arrives here as a BaseModalEvent, its ModalID picks the dialog, and the same object is given
    /// to ShowModal with its own fields intact.
    /// </summary>
    private void ShowModalEvent(BaseModalEvent request) => Instance.ShowModal(request.ModalID, request);
}
