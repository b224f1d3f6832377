namespace Server;

/// <summary>Every operation by its path and, where several share one, its method.</summary>
public static class Operations
{
    /// <summary>For a signed-in player.</summary>
    public static readonly Dictionary<string, Func<Call, object>> OfPlayers = new()
    {
        ["RetrieveUserData"] = Accounts.Download,
        ["InitialiseUserZavo"] = Accounts.FoundClub,
        ["UpdateGameStageClient"] = Accounts.SaveStage,
        ["SaveUserZavo"] = Accounts.SaveProfile,
        ["GdprAPI REVOKE_CONSENT"] = Accounts.SaveConsent,
        ["GdprAPI REINSTATE_CONSENT"] = Accounts.SaveConsent,
        ["GdprAPI REQUEST_DATA"] = Privacy.CopyData,
        ["GdprAPI REQUEST_DELETION"] = Privacy.RequestDeletion,
        ["GdprAPI CANCEL_DELETION"] = Privacy.CancelDeletion,

        ["RetrievePlayerData"] = Squad.Records,
        ["v1/RetrieveDatapackList"] = DataPacks.List,
        ["v1/SearchDatapacks"] = DataPacks.Search,
        ["SaveDatapackUrl"] = DataPacks.Enter,
        ["SellPlayersZavo"] = Squad.Sell,
        ["ExchangePlayers"] = Squad.Exchange,
        ["GetSpotlightPlayers"] = Spotlight.Get,
        ["PurchasePlayerZavo"] = Spotlight.Buy,

        ["PacksAPI OPEN_PACK"] = Packs.Open,
        ["PacksAPI BUY_PACK"] = Packs.Buy,
        ["PacksAPI GIVE_FREE_PACK"] = Packs.OpenFree,
        ["PacksAPI OPEN_LAST_CHANCE"] = Packs.OpenLastChance,
        ["ZavoBuyNonIapItems"] = Shop.Buy,

        ["ClaimReward DAILYLOGIN"] = Claims.DailyLogin,
        ["ClaimReward LEADERBOARD"] = Claims.Leaderboard,
        ["ClaimReward SEASONPASS"] = SeasonPass.Claim,
        ["ClaimReward REWARDLADDER"] = RewardLadder.Claim,
        ["ClaimCompletedObjective"] = Claims.Objective,

        ["FacilitiesAPI START_TRAINING"] = Training.Start,
        ["FacilitiesAPI COMPLETE_TRAINING"] = Training.Complete,
        // The training ground's upgrade is posted to the bare address.
        [""] = Training.UpgradeGround,
        ["FacilitiesAPI UPGRADE_FACILITY"] = ClubLevel.StartUpgrade,
        ["FacilitiesAPI COMPLETE_FACILITY"] = ClubLevel.CompleteUpgrade,

        ["OpenEOSRewardPack"] = SeasonEnd.OpenReward,
        ["PurchaseNextEOSPack"] = SeasonEnd.RaiseReward,
        ["AddPlayerPick"] = SeasonEnd.Pick,
        ["GetEndOfSeasonPlayerPicks"] = SeasonEnd.Picks,

        ["ZavoGetMatchReadyData"] = Matches.Ready,
        ["GetLeaderboard"] = Leaderboard.Get,

        ["SeasonResetNuvraTempTest"] = Developers.EndSeason,
        ["DevModifyUserAccount"] = Developers.SetClubLevel,

        ["ReportUser"] = Reports.Take,
        // Without the word of an offer wall, of which there is none, nothing has been earned.
        ["IronSourceCallback"] = static _ => new { },
        ["GetSpecificUserData"] = Accounts.Part,

        ["GroupAPI CREATE"] = Groups.Create,
        ["GroupAPI GET_GROUP"] = Groups.Get,
        ["GroupAPI JOIN"] = Groups.Join,
        ["GroupAPI LEAVE"] = Groups.Leave,
        ["GroupAPI REMOVE"] = Groups.RemoveMember,
    };

    /// <summary>Those of the above that can be done twice without harm, so their long replies are not kept.</summary>
    private static readonly HashSet<string> Repeatable =
    [
        "RetrieveUserData", "RetrievePlayerData", "GetSpecificUserData", "ZavoGetMatchReadyData", "GetLeaderboard",
        "GroupAPI GET_GROUP", "UpdateGameStageClient",
    ];

    /// <summary>Each start of the game looks at who is on offer, and a full disk has no room for the reply.</summary>
    public static bool IsRepeatable(string operation, Fields body) =>
        Repeatable.Contains(operation) || (operation == "GetSpotlightPlayers" && !body.Has("type"));

    /// <summary>For a client that proves itself with a match token.</summary>
    public static readonly Dictionary<string, Func<Call, object>> OfMatches = new()
    {
        ["ZavoPreMatch"] = Matches.Begin,
        ["ZavoMatchEnd"] = Matches.End,
    };

    /// <summary>For a match host, about the home player and, unless a club of the game plays, the away one.</summary>
    public static readonly Dictionary<string, Func<Call, Call?, object>> OfHosts = new()
    {
        ["ZavoPreMatch"] = HostedMatches.Begin,
        ["ZavoMatchSubstitute"] = static (player, _) => HostedMatches.Substitute(player),
        ["ZavoMatchEnd"] = HostedMatches.End,
        ["ZavoMatchFailure"] = HostedMatches.Fail,
    };

    /// <summary>For anybody.</summary>
    public static readonly Dictionary<string, Func<Catalogue, object>> Public = new()
    {
        ["Echo"] = _ => new { },
        ["RemoteConfig"] = catalogue => catalogue.Switches(),
        ["GetUpdatedPacks"] = catalogue => catalogue.Packs(),
        ["GetUpdatedCosmetics"] = catalogue => catalogue.Cosmetics(),
        ["GetUpdatedShopProducts"] = catalogue => catalogue.Products(),
        ["GetShopMetaData"] = catalogue => catalogue.Times(),
    };
}
