/*
 * Lists the closed sets of choices that the menus work with: pages, page groups, dialogs,
 * gestures, sort orders and player attributes. Templates turns Screen and Modal members into
 * resource names by writing them out as text, so renaming a member also changes the name under
 * which its template is registered. No member has an explicit number, so values follow the order
 * of the lists, and inserting one shifts those after it.
 */
namespace Zavo;

// The member names are also the names of the templates and of the objects in them, odd spellings included.
public static partial class UIConstants
{
    public enum Screen
    {
        /// <summary>
        /// None is 0 here, so a Screen that was never set means no page.
        /// </summary>
        None, ClubCreation, Landing, Tactics, TacticsInstructions, Squad, Pack, Coins, Consumables, Spotlight, Promo,
        PlayerExchange, PlayerExchangeOptions, PlayerExchangeReward, Transfers, Manager, ConfirmTactics, PreMatch,
        UpgradeTraining, TrainingCardCollection, PostMatchInfo, PostMatchRewards, SelectStartingSquad, UpgradeScout,
        ScoutDiscovery, Cash, ConsumableCollection, LandingTutorial, DraftPoints, ClubItems, PostMatch, LaunchLoading, ClanHome,
        EndOfSeasonOverview, MaintenanceMode, CreateJoinClan, FacilitiesOverview, ShopHome, Facilities, TemporaryOnboarding,
        EndofSeasonRewardLadder, PlayerExchangeChallenge, OnboardingLanding, OnboardingStartClubLevel,
        OnboardingFinishClubLevel, OnboardingTactics, OnboardingMatchPack, OnboardingShop, ClubUpgrade,
        OnboardingDivisionLanding, OnboardingCompleteLanding,
    }

    /// <summary>
    /// Some names, such as Tactics and PreMatch, also occur in Screen, but the two types don't
    /// convert to each other. UIConstants.ScreenGroupContainers says which pages a group holds.
    /// </summary>
    public enum ScreenGroups
    {
        None, Tactics, PlayerExchange, Shop, PreMatch, Training, PostMatch, ClubCreation, Scout, PackOpening, CardCollection,
    }

    /// <summary><see cref="None"/> is the last one, not the first.</summary>
    public enum Modal
    {
        /// <summary>
        /// ColourSelect has the value 0, so an unset Modal means that dialog and not None; set None
        /// explicitly. Names shared with Screen don't collide as resources: Squad gives
        /// "Modals/SquadModal" here and "Screens/SquadScreen" there.
        /// </summary>
        ColourSelect, DailyLogin, SwapPlayer, BannedWord, PlayerProfile, ApplyConsumable, AdvancedSearch, CountrySelect,
        LeagueSelect, RatingSlider, TutorialHolder, TacticsInvalid, Selector, PlayerConsumable, Settings, EditClub, LoadSpinner,
        Generic, PackOptions, PlayerPositionSearch, UnopenedPacks, TrainingUpgrade, SaveTactics, ChangeName, ServerFail,
        SeasonPass, DraftPoints, RewardPack, RewardPackContents, ClubLandingScreen, TacticsFormation, SelectDraftPlayer,
        DraftPointInfo, FirstLaunch, ConfirmDraftSelection, OpenMatchPack, MatchPacksFull, StadiumCosmetic,
        PlayerExchangePickPlayer, PlayerReveal, PlayerExchangeAutoPickCriteria, SeasonPassUpgrade, TrainingCardCollection,
        ClanMemberProfile, SeasonPassGoldUnlock, DataRequest, AccountDeletion, LanguageSelect, Debug, LocalMatchIPInput,
        ShopSale, TrainingCardInfo, UpgradePlayer, EditClan, Banned, RemoveTrackingConsent, ClanWager, TrainingDrillsSelection,
        GetHelp, PlayerPick, SquadCapSell, CodeOfConduct, ClubLevelUpgrade, Newsfeed, SpeedUp, Squad, EndOfSeason,
        TrainingDrillDone, ClubLevelUpConfirm, ItemReceivedCredits, ItemReceivedCash, InsuficientFunds, NewsFeedPopup,
        LeaderBoard, LeaderBoardClaim, DivisionPyramid, ClubLevelInfo, Objectives, PackWeight, EndOfDivision, Reconnection,
        ConnectionError, PreMatchAd, PackConfirm, PostMatchAd, GameEnjoyment, RateApp, LeaveFeedback, ShopProductAd,
        FriendsHome, GroupMemberProfile, FirstTimeTutorialHolder, NewsfeedPromo, DataPack, DataPackCreate, DataPackInfo,
        ScreenshotTutorial, ShinyExchangeConfirm, Collection, Challenges, TrophyCabinet, TermsAndConditions,
        RewardLadderPurchase, ItemReceived, NextFixturePreview, None,
    }

    public enum ScreenGroupType { Swipe, Tabs }

    public enum ScreenGroupSwipeDirection { None, Vertical, Horizontal }

    public enum SwipeDirection { None, Vertical, Horizontal }

    public enum SwipeBehaviour { None, Normal, WithDelay }

    public enum ModalBehaviour { Static, Scroll }

    /// <summary>
    /// An unset value means ReturnLandingScreen; a button without effect needs NoFunction set
    /// explicitly.
    /// </summary>
    public enum BackBtnType { ReturnLandingScreen, BackHomeScreen, BackPreviousScreen, NoFunction }

    public enum TutorialPosition
    {
        /// <summary>
        /// Runs row by row, three to a row, so the value is row * 3 + column: MiddleRight is 1 * 3
        /// + 2 = 5.
        /// </summary>
        TopLeft, TopCentre, TopRight, MiddleLeft, MiddleCentre, MiddleRight, BottomLeft, BottomCentre, BottomRight,
    }

    public enum PresetOrder
    {
        /// <summary>
        /// None comes last with the value 12, so an unset order sorts by Rating.
        /// </summary>
        Rating, Nationality, Position, Upgrades, Custom, Level, Green, Blue, Purple, Silver, Gold, CaptainCard, None,
    }

    public enum PageDir { Next, Prev }

    public enum PlayerAttributes
    {
        /// <summary>
        /// There is no None, so an unset value reads as Tackling. Translation keys can't be derived
        /// from these names: SavingPenalities goes with "attr-savingPenalties", and Distribution
        /// with "qev-distribution".
        /// </summary>
        Tackling, Shooting, Passing, Dribbling, Strength, Pace, Creativity, Movement, Finishing, Longshots, Crossing, Volleying,
        AerialAbility, Aggression, WorkRate, Stamina, Composure, Flair, Control, Corners, Freekicks, Penalties, Marking,
        Positioning, Concentration, Determination, CommandOfArea, Distribution, Handling, OneOnOnes, ShotStopping,
        SavingPenalities, LongPassing, Leadership,
    }
}
