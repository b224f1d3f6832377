using static ME.Data.PlayerPosition;

namespace Zavo;

public static partial class ZavoConstants
{
    /// <summary>The abilities that can be trained and that a match knows.</summary>
    public static readonly IReadOnlyList<int> ActiveAbilities = [1, 2, 3, 5, 6, 8, 9, 12, 13, 15, 18, 21, 23];

    private static readonly int[] fullBackAbilities = [4, 23, 8, 26, 18, 2, 6, 5, 7, 25, 28];
    private static readonly int[] wingAbilities = [2, 5, 1, 9, 17, 10, 11, 16, 15, 7, 28, 6, 25, 3, 19];
    private static readonly int[] wideForwardAbilities = [2, 1, 9, 11, 16, 15, 14, 28, 6, 25, 3, 19];

    /// <summary>What a card of exactly that position can learn. No match asks for a keeper's 21; who has it keeps it.</summary>
    public static readonly IReadOnlyDictionary<int, IReadOnlyList<int>> AbilitiesByPosition =
        new OrderedDictionary<int, IReadOnlyList<int>>
        {
            [(int)GK] = [13, 20, 24, 22, 27],
            [(int)DC] = [4, 23, 8, 26, 18, 5, 7, 28],
            [(int)DL] = fullBackAbilities,
            [(int)DML] = fullBackAbilities,
            [(int)DMR] = fullBackAbilities,
            [(int)DR] = fullBackAbilities,
            [(int)DMC] = [4, 23, 8, 18, 2, 5, 1, 9, 17, 10, 11, 7, 28],
            [(int)MC] = [18, 2, 5, 1, 9, 17, 10, 11, 12, 7, 28],
            [(int)AMC] = [2, 5, 1, 9, 17, 10, 11, 16, 15, 7, 28, 19],
            [(int)AML] = wingAbilities,
            [(int)AMR] = wingAbilities,
            [(int)FC] = [2, 1, 9, 11, 16, 15, 14, 28, 3, 19],
            [(int)FL] = wideForwardAbilities,
            [(int)FR] = wideForwardAbilities,
        };

    public static readonly IReadOnlyDictionary<NotificationID, Notification> Notifications = new Notification[]
    {
        new(NotificationID.CaptainIsReady, NotificationGroup.Onboarding, 1, 360, "push-onboarding2-title",
            "push-onboarding2-desc"),
        new(NotificationID.UnclaimedSeasonPassRewards, NotificationGroup.Rewards, 1, 1440,
            "push-claimrewards-title", "push-seasonpass-desc"),
        new(NotificationID.SeasonPassLevelUp, NotificationGroup.Rewards, 2, 1440, "push-levelup-title", "push-levelup-desc"),
        new(NotificationID.UnclaimedObjectiveReward, NotificationGroup.Rewards, 4, 1440,
            "push-claimrewards-title", "push-objectiverewads-desc"),
        new(NotificationID.UnclaimedDivisionPack, NotificationGroup.Rewards, 3, 1440, "push-claimrewards-title",
            "push-divisionpack-desc"),
        new(NotificationID.NearPromotion, NotificationGroup.Division, 1, 360, "push-promotion-title", "push-promotion-desc"),
        new(NotificationID.NearChampions, NotificationGroup.Division, 1, 360, "push-champion-title", "push-champion-desc"),
        new(NotificationID.NearRelegation, NotificationGroup.Division, 1, 360, "push-relegation-title", "push-relegation-desc"),
        new(NotificationID.CanAffordUpgrade, NotificationGroup.Content, 1, 2880, "push-upgrade-title", "push-upgrade-desc"),
        new(NotificationID.TimeForMatch, NotificationGroup.Churn, 1, 0, "push-timeforamatch-title", "push-time-for-match-desc"),
        new(NotificationID.HaveYouGot, NotificationGroup.Churn, 1, 0, "push-haveyougotwhatitakes-title",
            "push-have-you-got-desc"),
        new(NotificationID.SquadNeedsYou, NotificationGroup.Churn, 1, 0, "push-squadneedsyou-title", "push-squad-needs-you-desc"),
        new(NotificationID.TrainPlayerAbilities, NotificationGroup.Churn, 1, 0, "push-untrained-title", "push-untrained-desc"),
        new(NotificationID.CardTypeExchangeAvailable, NotificationGroup.Churn, 1, 0, "push-colourexchange-title",
            "push-colourexchange-desc"),
        new(NotificationID.ShiniesReadyToPlay, NotificationGroup.Churn, 1, 0, "push-unusedshiny-title", "push-unusedshiny-desc"),
        new(NotificationID.NoPlayersInTraining, NotificationGroup.Urgent, 2, 5, "push-training-title", "push-training-desc"),
        new(NotificationID.TrainingComplete, NotificationGroup.TimeBased, 1, 0, "push-trainingcomplete-title",
            "push-trainingcomplete-desc"),
        new(NotificationID.ClubUpgradeComplete, NotificationGroup.TimeBased, 1, 0, "push-upgradecomplete-title",
            "push-upgradecomplete-desc"),
        new(NotificationID.NewPlayerExcange, NotificationGroup.TimeBased, 1, 0, "push-exchange-title", "push-exchange-desc"),
        new(NotificationID.FreePackAvailable, NotificationGroup.TimeBased, 1, 0, "push-freepack-title", "push-freepack-desc"),
        new(NotificationID.SpotlightRefresh, NotificationGroup.TimeBased, 1, 0, "players-available",
            "push-spotlight-refresh-desc"),
        new(NotificationID.ExchangeChallengeAvailable, NotificationGroup.TimeBased, 1, 0,
            "push-exchange-title", "push-exchange-desc"),
    }.ToDictionary(static notification => notification.ID);

    /// <summary>By card type, from silver on.</summary>
    public static readonly IReadOnlyList<string> cardColours =
    [
        "9E9793", "35EC00", "00A3FF", "F400FF", "EFFF00",
        "CA1818", "A80926", "11658F", "CC7400", "014155",
        "E4C45A", "6788D7", "F31F5D", "82EAF3", "192021",
        "ED1A2F", "F9F900", "EB5377", "C39DDD", "000015",
        "082E5F", "B11E01", "A16965", "B2D567", "F53F80",
        "009037", "001C31", "ECCD48", "18CEB8", "F79B11",
    ];

    /// <summary>Cash for an exchange that yields a green, blue, purple or gold card.</summary>
    public static readonly IReadOnlyList<double> ExchangeCosts = [2500, 10000, 25000, 50000];

    /// <summary>The substitutes' slots, which the tactics tutorial lets the player swap.</summary>
    public static readonly IReadOnlyList<int> TutorialSwapAllowedIndex = [10, 11, 12, 13, 14, 15];

    public static readonly IReadOnlyList<TranslationObject> AvailableLangs =
    [
        new(61, "en_EN", "English"),
        new(65, "es_ES", "Español"),
        new(71, "fr_FR", "français"),
        new(78, "de_DE", "Deutsch"),
        new(104, "it_IT", "italiano"),
        new(96, "id_ID", "bahasa Indonesia"),
        new(152, "ms_MY", "Melayu"),
        new(179, "pt_BR", "Português"),
        new(214, "th_TH", "Thai"),
        new(222, "tr_TR", "Türkçe"),
    ];

    /// <summary>By ability id, from 1 on.</summary>
    public static readonly IReadOnlyDictionary<int, AbilityInfo> AbilityInfoLists = new[]
    {
        "Power Shot", "Dribble Boost", "Super Sprint", "Header Specialist (Defensive)", "Drilled Pass", "Whipped Cross",
        "Free Kick Specialist", "Crunching Tackle", "Curled Shot", "1-2", "Ball Magnet", "Acrobat Pass", "Far Throw",
        "Aerial Shot", "Acrobat Shot", "Trick Shot", "Tika Taka", "Hollywood Ball", "Dive Specialist", "Keeper Charge",
        "Super Keeper", "Keeper Punch", "Super Tackle", "Set Piece Saving Specialist", "Corner Specialist",
        "Long Throw Specialist", "Super Goal Kick", "Penalty Specialist",
    }.Select(static (name, index) => new AbilityInfo($"qev-ability-{index + 1}", $"qev-ability-{index + 1}-desc", name))
        .Index().ToDictionary(static entry => entry.Index + 1, static entry => entry.Item);
}
