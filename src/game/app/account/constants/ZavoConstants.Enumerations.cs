namespace Zavo;

public static partial class ZavoConstants
{
    public enum MatchType { Division, Friendly, FirstTimeUser, Offline, Tournament, Tutorial }

    public enum CosmeticType
    {
        Kit, Badge, Nameplate, Stadium_Seat, Stadium_CornerFlag, Stadium_PitchStyle, Stadium_PitchLine, Stadium_NetColour,
    }

    public enum FastTrackType { packCostper30min, facilityCostPer30min, trainingCostPer30min }

    public enum PackGroup { Bronze, Silver, Gold, Diamond }

    public enum PackTier { Standard, Ultimate, UltimatePlus }

    public enum PlayerBoostType { Injury, Suspension }

    public enum StadiumPosition { North, North_East, East, South_East, South, South_West, West, North_West }

    public enum ChallengeCategory { Seasonal = 1, Account, Promo, Daily }

    public enum AreaToCheck { EndMatch, PlayerExchange, UpgradeFacility }

    public enum MatchResult { Win, Lose, Draw }

    public enum NotificationBlobType
    {
        None, Exchange, Training, Challenges, DailyLogin, ClubLevelUpgrade, Clans, SeasonPass, TacticsUpgrade, ExchangeUpgrade,
        DailyChallenges, SeasonChallenges, ClubChallenges, All, Shop, Friends, OverflowSeasonPass, NewsFeed,
    }

    public enum NotificationID
    {
        CaptainIsReady, UnclaimedSeasonPassRewards, SeasonPassLevelUp, UnclaimedObjectiveReward, UnclaimedDivisionPack,
        NearPromotion, NearChampions, NearRelegation, SquadNeedsYou, SquadCountOver30, CanAffordUpgrade, TimeForMatch,
        HaveYouGot, NoPlayersInTraining, ClubUpgradeComplete, NewPlayerExcange, FreePackAvailable, SpotlightRefresh,
        TrainingComplete, ExchangeChallengeAvailable, TrainPlayerAbilities, CardTypeExchangeAvailable, ShiniesReadyToPlay,
    }

    public enum NotificationGroup { Onboarding, Packs, Rewards, Division, Churn, Content, Urgent, TimeBased }

    public enum PackItemsServer
    {
        FreeCurrency, PremiumCurrency, UnOpenedPack, ContractCard, MatchReadyCard, SelectedPlayer, RandomPlayer, Cosmetic,
        DraftPoints, BattlePassXP, BattlePassLevel, BattlePassPremium,
    }

    public enum PackItemsClient
    {
        None, FreeCurrency, PremiumCurrency, UnOpenedPack, GreyCard, GreenCard, BlueCard, PurpleCard, GoldCard,
    }

    public enum RewardsItemIDsServer
    {
        FreeCurrency, PremiumCurrency, UnopenedPack, ContractCard, MatchReadyCard, SelectedPlayer, RandomPlayer, Cosmetic,
        ClubValue, BattlePassXP, BattlePassLevel, BattlePassPremium,
    }

    // The names of these five go to the server as they are.
    public enum GdprServerCalls { REVOKE_CONSENT, REINSTATE_CONSENT, REQUEST_DATA, REQUEST_DELETION, CANCEL_DELETION }

    public enum GroupAPICalls { JOIN, CREATE, LEAVE, REMOVE, GET_GROUP }

    public enum PackServerCalls
    {
        OPEN_PREORDER, OPEN_PACK, BUY_PACK, GIVE_FREE_PACK, START_TIMED_SLOT, OPEN_TIMED_SLOT, OPEN_LAST_CHANCE,
        BUY_PACK_WITH_STAMINA,
    }

    public enum FacilitesServerCalls { UPGRADE_FACILITY, COMPLETE_FACILITY, START_TRAINING, COMPLETE_TRAINING }

    public enum ClaimRewardServerCalls { DAILYLOGIN, LEADERBOARD, SEASONPASS, REWARDLADDER }

    public enum SlotStatus { Available, InProgress, Locked }

    public enum PackObtainType { Shop, Match }

    public enum ClanType { Open, InviteOnly }

    public enum UserDivision { Division }
}
