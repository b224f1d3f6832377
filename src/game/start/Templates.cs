/*
 * Fills the resource registry with functions that build the menus' widgets, keyed by path and
 * name, so that other code can ask for a page by a string instead of its class. Register does the
 * filling, with AddScreen and AddModal forming the keys from enum names. Pages and Dialogs call
 * Register first, then walk the same enums and keep the names whose key is found. The key format
 * therefore stands in two places, which must agree.
 */
using Modal = Zavo.UIConstants.Modal;
using Screen = Zavo.UIConstants.Screen;

namespace Zavo;

/// <summary>Every page, dialog and card of the menus, by the name under which it is asked for.</summary>
public static class Templates
{
    /// <summary>The pages that can be opened by name. Two need what was done or chosen before: a match, an exchange.</summary>
    public static IEnumerable<string> Pages()
    {
        // Must come before the query, which asks the registry what exists; on an empty registry
        // the screens would drop out. It runs as soon as Pages is called, while the query itself
        // runs when the result is enumerated.
        Register();
        // Landing, for example, is kept because the screen path followed by "LandingScreen" is
        // registered. Pages belonging to screen groups are added without that test, as they are
        // reached through their group. Except also removes duplicates, so a name found both ways
        // is listed once.
        return Enum.GetNames<Screen>().Where(static name => Resources.Has($"{UIConstants.ScreenResourcePath}{name}Screen"))
            .Concat(UIConstants.ScreenGroupContainers.Values.SelectMany(static group => group).Select(static page => $"{page}"))
            .Except([nameof(Screen.PostMatch), nameof(Screen.PlayerExchange)]);
    }

    /// <summary>
    /// Lists the enum names of the dialogs that have a template. Unlike Pages it leaves none out
    /// for needing earlier choices, so a caller that opens them all must reckon with that.
    /// </summary>
    public static IEnumerable<string> Dialogs()
    {
        // Fills the registry first, for the same reason as in Pages.
        Register();
        return Enum.GetNames<Modal>().Where(static name => Resources.Has($"{UIConstants.ModalResourcePath}{name}Modal"));
    }

    /// <summary>
    /// Hands over functions without calling them, so no page is built here. It runs again with each
    /// call of Pages or Dialogs and registers the same keys anew, so whatever is added has to bear
    /// repetition. A screen or modal in the enum without a template is passed over by the name test
    /// in those two methods.
    /// </summary>
    public static void Register()
    {
        AddScreen(Screen.Landing, LandingScreen.Create);
        AddScreen(Screen.EndofSeasonRewardLadder, EndofSeasonRewardLadderScreen.Create);
        AddScreen(Screen.Tactics, TacticsScreen.Create);
        AddScreen(Screen.Facilities, FacilitiesScreen.Create);
        AddScreen(Screen.PlayerExchangeOptions, PlayerExchangeOptionsScreen.Create);
        AddScreen(Screen.PlayerExchange, PlayerExchangeScreen.Create);
        AddScreen(Screen.Promo, PromoScreen.Create);
        AddScreen(Screen.ClubUpgrade, ClubUpgradeScreen.Create);
        MapTemplates.Register();
        FacilityCutscenes.Register();
        AddScreen(Screen.PreMatch, PreMatchScreen.Create);
        AddScreen(Screen.EndOfSeasonOverview, EndOfSeasonOverviewScreen.Create);
        // Registered like the rest although Pages leaves it out: the game can still open it once
        // there is a match to show.
        AddScreen(Screen.PostMatch, PostMatchScreen.Create);
        // A group lies under a path of its own and isn't in the Screen enum, so it is registered
        // directly and its key is spelled out.
        Resources.Register<SceneObject>($"{UIConstants.ScreenGroupResourcePath}ShopScreenGroup", ShopScreenGroup.Create);
        AddModal(Modal.LoadSpinner, LoadSpinnerModal.Create);
        AddModal(Modal.TutorialHolder, TutorialHolderModal.Create);
        AddModal(Modal.FirstTimeTutorialHolder, FirstTimeTutorialHolderModal.Create);
        AddModal(Modal.ScreenshotTutorial, ScreenshotTutorialModal.Create);
        AddModal(Modal.PreMatchAd, PreMatchAdModal.Create);
        AddModal(Modal.ShopProductAd, ShopProductAdModal.Create);
        AddModal(Modal.ShopSale, ShopSaleModal.Create);
        AddModal(Modal.FirstLaunch, FirstLaunchModal.Create);
        AddModal(Modal.Generic, GenericModal.Create);
        AddModal(Modal.Reconnection, ReconnectionModal.Create);
        AddModal(Modal.ConnectionError, ConnectionErrorModal.Create);
        AddModal(Modal.ServerFail, ServerFailModal.Create);
        AddModal(Modal.Banned, BannedModal.Create);
        AddModal(Modal.BannedWord, BannedWordModal.Create);
        AddModal(Modal.TermsAndConditions, TermsAndConditionsModal.Create);
        AddModal(Modal.CodeOfConduct, CodeOfConductModal.Create);
        AddModal(Modal.DataPack, DataPackModal.Create);
        AddModal(Modal.DataPackCreate, DataPackCreateModal.Create);
        AddModal(Modal.DataPackInfo, DataPackInfoModal.Create);
        AddModal(Modal.ItemReceived, ItemReceivedModal.Create);
        // Cash and credits share one class but have two keys, each with its own function to build
        // it.
        AddModal(Modal.ItemReceivedCash, ItemReceivedCurrencyModal.CreateForCash);
        AddModal(Modal.ItemReceivedCredits, ItemReceivedCurrencyModal.CreateForCredits);
        AddModal(Modal.EditClub, EditClubModal.Create);
        AddModal(Modal.Selector, SelectorModal.Create);
        AddModal(Modal.StadiumCosmetic, StadiumCosmeticModal.Create);
        AddModal(Modal.ColourSelect, ColourSelectModal.Create);
        AddModal(Modal.Settings, SettingsModal.Create);
        AddModal(Modal.DataRequest, DataRequestModal.Create);
        AddModal(Modal.AccountDeletion, AccountDeletionModal.Create);
        AddModal(Modal.RemoveTrackingConsent, RemoveTrackingConsentModal.Create);
        AddModal(Modal.GetHelp, GetHelpModal.Create);
        AddModal(Modal.GameEnjoyment, GameEnjoymentModal.Create);
        AddModal(Modal.RateApp, RateAppModal.Create);
        AddModal(Modal.LeaveFeedback, LeaveFeedbackModal.Create);
        AddModal(Modal.NewsFeedPopup, NewsFeedPopupModal.Create);
        AddModal(Modal.NewsfeedPromo, NewsfeedPromoModal.Create);
        AddModal(Modal.Newsfeed, NewsfeedListModal.Create);
        AddModal(Modal.LanguageSelect, LanguageSelectModal.Create);
        AddModal(Modal.RewardPackContents, RewardPackContentsModal.Create);
        AddModal(Modal.OpenMatchPack, OpenMatchPackModal.Create);
        AddModal(Modal.PackConfirm, PackConfirmModal.Create);
        AddModal(Modal.PackWeight, PackWeightModal.Create);
        AddModal(Modal.PlayerReveal, PlayerRevealModal.Create);
        AddModal(Modal.ShinyExchangeConfirm, ShinyExchangeConfirmModal.Create);
        AddModal(Modal.PlayerExchangeAutoPickCriteria, PlayerExchangeAutoPickCriteriaModal.Create);
        AddModal(Modal.DailyLogin, DailyLoginModal.Create);
        AddModal(Modal.RewardLadderPurchase, RewardLadderPurchaseModal.Create);
        AddModal(Modal.EndOfDivision, EndOfDivisionModal.Create);
        AddModal(Modal.EndOfSeason, EndOfSeasonModal.Create);
        AddModal(Modal.DivisionPyramid, DivisionPyramidModal.Create);
        AddModal(Modal.DraftPointInfo, DraftPointInfoModal.Create);
        AddModal(Modal.PlayerPick, PlayerPickModal.Create);
        AddModal(Modal.LeaderBoard, LeaderBoardModal.Create);
        AddModal(Modal.LeaderBoardClaim, LeaderBoardClaimModal.Create);
        AddModal(Modal.SeasonPass, SeasonPassModal.Create);
        AddModal(Modal.SeasonPassUpgrade, SeasonPassUpgradeModal.Create);
        AddModal(Modal.Objectives, ObjectivesModal.Create);
        AddModal(Modal.Challenges, ChallengesModal.Create);
        AddModal(Modal.Collection, CollectionModal.Create);
        AddModal(Modal.TrophyCabinet, TrophyCabinetModal.Create);
        AddModal(Modal.FriendsHome, FriendsHomeModal.Create);
        AddModal(Modal.GroupMemberProfile, GroupMemberProfileModal.Create);
        AddModal(Modal.Squad, SquadModal.Create);
        AddModal(Modal.SwapPlayer, SwapPlayerModal.Create);
        AddModal(Modal.TacticsFormation, TacticsFormationModal.Create);
        // The key comes from the enum member and not from the class: this one ends in
        // "TacticsInvalidModal", though TacticsValidationModal builds it. Renaming the member
        // changes the key, renaming the class doesn't.
        AddModal(Modal.TacticsInvalid, TacticsValidationModal.Create);
        AddModal(Modal.SaveTactics, SaveTacticsModal.Create);
        AddModal(Modal.NextFixturePreview, NextFixturePreviewModal.Create);
        AddModal(Modal.AdvancedSearch, AdvancedSearchModal.Create);
        AddModal(Modal.PlayerPositionSearch, PlayerPositionSearchModal.Create);
        AddModal(Modal.CountrySelect, CountrySelectModal.Create);
        AddModal(Modal.RatingSlider, RatingSliderModal.Create);
        AddModal(Modal.SquadCapSell, SquadCapSellModal.Create);
        AddModal(Modal.PlayerProfile, PlayerProfileModal.Create);
        AddModal(Modal.TrainingDrillsSelection, TrainingDrillsSelectionModal.Create);
        AddModal(Modal.TrainingDrillDone, TrainingDrillDoneModal.Create);
        AddModal(Modal.SpeedUp, SpeedUpModal.Create);
        AddModal(Modal.TrainingUpgrade, TrainingUpgradeModal.Create);
        AddModal(Modal.ClubLevelInfo, ClubLevelInfoModal.Create);
        AddModal(Modal.ClubLevelUpgrade, ClubLevelUpgradeModal.Create);
        AddModal(Modal.Debug, DebugModal.Create);
        AddModal(Modal.LocalMatchIPInput, LocalMatchIPInputModal.Create);
        AddModal(Modal.InsuficientFunds, InsuficientFundsModal.Create);
        Resources.Register(ScreenshotScreens.Resource, ScreenshotScreens.Create);
        // The size's name begins the key, giving "LargePlayerCard", "LargeWorldClassPlayerCard"
        // and "SmallPlayerCard". The loop variable is new in each round, so each function keeps
        // its own size even when it is called long after the loop.
        foreach (CardConstants.CardSize size in (CardConstants.CardSize[])
                 [CardConstants.CardSize.Large, CardConstants.CardSize.LargeWorldClass, CardConstants.CardSize.Small])
            Resources.Register<SceneObject>($"{size}PlayerCard", () => PlayerCardFace.Create(size));
        // Follows the same key pattern, but stays out of the loop because another class builds
        // this card.
        Resources.Register<SceneObject>($"{CardConstants.CardSize.SmallTactics}PlayerCard", TacticsPlayer.Create);
        // Wraps the tactics card in a holder of the line-up card's size, set in the bottom left
        // corner. Each call makes a new holder and a new card.
        Resources.Register<SceneObject>("UI/PlayerInControlContainer", static () => new Widget
        {
            IgnoresPointer = true, Width = LineUpCard.CardWidth, Height = LineUpCard.CardHeight, Anchor = Anchor.BottomLeft,
            Margin = Look.PageMargin, Content = [TacticsPlayer.Create()],
        });
    }

    /// <summary>
    /// Joins path, name and "Screen": Screen.Tactics gives a key ending in "TacticsScreen". Pages
    /// puts the same string together to test for it, so change both or the page vanishes from the
    /// list.
    /// </summary>
    private static void AddScreen(Screen screen, Func<Widget> make) =>
        Resources.Register<SceneObject>($"{UIConstants.ScreenResourcePath}{screen}Screen", make);

    /// <summary>
    /// The counterpart for dialogs, with the modal path and "Modal" at the end; Dialogs tests for
    /// the same string.
    /// </summary>
    private static void AddModal(Modal modal, Func<Widget> make) =>
        Resources.Register<SceneObject>($"{UIConstants.ModalResourcePath}{modal}Modal", make);
}
