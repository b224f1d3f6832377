using Newtonsoft.Json.Linq;

namespace Server;

/// <summary>The account download: the account, and all the numbers the client shows and reckons with.</summary>
public static class Configuration
{
    private static readonly int[] NoIds = [];

    public static object For(Call call)
    {
        Account account = call.Account;
        var haul = new Haul(call);
        JObject reply = Json.From(new
        {
            userdata = account,
            metaData = MetaData(call),
            nextOpponent = Opponents.Show(call),
            newsFeed = call.World.Announcements.NewsAt(call.Calendar.Now),
            advertsLeft = Adverts.Left(call),
            leaderboard = Leaderboard.Rank(call),
            dailyLoginRewards = Shapes.Of(call.World.Rewards.DailyLogin, call),
            BattlePassRewards = call.World.SeasonPass.Select(level => new
            {
                level.Level,
                XPRequired = level.Xp,
                XPAccumlated = level.Total,
                FreeReward = level.Free == null ? null : Shapes.Of(level.Free, call),
                // A claimed kit is the club's by that claim, and still shows as what came.
                PremiumReward = level.Premium == null ? null : Shapes.Of(
                    account.SeasonPass.ClaimedPrem.Contains(level.Level) ? level.Premium : haul.InPlaceOf(level.Premium), call),
            }),
            endOfSeasonPackData = call.World.Rewards.SeasonEnd.Select(tier => SeasonEnd(tier, call.World)),
            playerExchangeChallenges = Challenges.Current(call.World, call.Calendar),
            playerExchangePlayerData = Challenges.Captains(call.World, call.Calendar),
            shopMetaData = new Catalogue(call.World, call.Calendar).ShopTimes(),
            AccountDeletionRequested = call.Ledger.DeleteAt != null,
            GDPRDataRequested = Privacy.HasFreshCopy(call),
            GDPRejectedDate = account.GDPRRejectedDate,
        });
        if (account.GameStage.State == GameStage.MajorSeasonEnded)
            reply["seasonResetData"] = call.Ledger.MajorSeasonRecap ?? call.Ledger.SeasonRecap;
        else if (account.GameStage.State == GameStage.MinorSeasonEnded)
            reply["seasonResetData"] = call.Ledger.SeasonRecap;
        return reply;
    }

    private static object MetaData(Call call)
    {
        World world = call.World;
        Rules rules = call.Rules;
        return new
        {
            // The server comes with the game, so it takes the version that asks.
            Version = new { Android = new[] { call.Body.OptionalText("version") ?? "" } },
            ServerTime = call.Now,
            ErrorSettings = new { },
            InGameItems = new
            {
                PreOrderRewards = new
                {
                    Kits = NoIds, Badges = NoIds, Nameplates = NoIds, Cash = world.Announcements.PreOrder?.Cash ?? 0,
                    Packs = world.Announcements.PreOrder is { } gift ? [world.Pack(gift.Pack.Name)!.ID] : NoIds,
                },
            },
            DivisionData = new
            {
                DivisionData = world.Divisions.Select(division => new
                {
                    DivisionID = division.ID,
                    MidTableCriteria = division.Stay,
                    PromoCriteria = division.Promotion,
                    ChampionCriteria = division.Champions,
                    TotalGames = division.Games,
                }),
                DivisionRewards = world.Divisions.Select(division => new Dictionary<int, object[]>
                {
                    [1] = Shapes.Of(division.StayRewards, call),
                    [2] = Shapes.Of(division.PromotionRewards, call),
                    [3] = Shapes.Of(division.ChampionsRewards, call),
                }),
            },
            PlayerData = new
            {
                CardTypeCriteria = Enum.GetValues<CardType>().ToDictionary(
                    type => (int)type,
                    type => new { MaxLevel = rules.CardLevels[type.Colour()], TotalPlayerCount = world.Count(type) }),
            },
            CardCashValues = rules.CardValues.ToDictionary(entry => (int)entry.Key, entry => entry.Value),
            SeasonData = SeasonData(call),
            PackOpenEarlyCostPer30Mins = rules.CreditsPerHalfHour.Pack,
            TrainingDrillCostPer30Mins = rules.CreditsPerHalfHour.Training,
            FacilityCompleteCostPer30Mins = rules.CreditsPerHalfHour.Facility,
            ClubLevelUpgradeTimes = rules.ClubLevels.ToDictionary(level => level.Level, level => level.Minutes),
            ClubLevelCosts = rules.ClubLevels.ToDictionary(level => level.Level, level => level.Cash),
            CreateGroupCashCost = rules.GroupCash,
            AllStickerBook = Enumerable.Range(1, call.Calendar.MajorSeason).ToDictionary(season => season, world.StickerPage),
            OpenGroupCodes = world.OpenGroups.Select(group => group.Code),
            BattlePassRewards = new
            {
                OverflowRewards = world.Rewards.Overflow.Select(reward => new { PremiumReward = Shapes.Of(reward, call) }),
            },
            LeaderboardRewards = new { Rewards = world.Rewards.Leaderboard.Select(tier => Shapes.Of(tier, call)) },
            RewardLadderRewards = new { RewardLadderRewards = RewardLadder.Steps(call) },
            TrainingSlotsPerCardType = Enum.GetValues<CardType>().ToDictionary(type => (int)type, type => type.AbilitySlots()),
            DevData = new { DevUIDs = call.Developer is { } developer ? new[] { developer } : [] },
        };
    }

    private static object SeasonData(Call call)
    {
        Calendar calendar = call.Calendar;
        return new
        {
            hasFinished = false,
            minorResetFrequencyDays = call.Rules.Season.Days,
            minorSeasonNumber = calendar.MinorSeason,
            minorSeasonFinishDate = calendar.MinorSeasonEnd,
            minorSeasonEndDate = calendar.MinorSeasonEnd,
            minorSeasonType = calendar.MinorSeason % call.Rules.Season.MinorsInMajor,
            seasonNumber = calendar.MajorSeason,
            finishDate = calendar.MajorSeasonEnd,
            endDate = calendar.MajorSeasonEnd,
            resetFrequencyDays = call.Rules.Season.Days * call.Rules.Season.MinorsInMajor,
            seasonEndDownTimeHours = 0f,
        };
    }

    private static object SeasonEnd(Rewards.SeasonEndTier tier, World world) => new
    {
        PK = tier.Name,
        SK = tier.Name,
        PackName = tier.Name,
        tier.ClubValue,
        CashAmount = tier.Cash,
        Description = "",
        // Gems are paid for what is listed, so no card may turn out worse.
        PackContent = world.Pack(tier.Pack)!.Cards.Select(
            chances => new { CardType = chances.Keys.Min(), AmountOfCardType = 1 }),
        PlayerPicks = tier.Picks.Select(type => new { CardType = type, AmountofPlayerPicks = 1 }),
        createdAt = DateTime.UnixEpoch,
        updatedAt = DateTime.UnixEpoch,
    };
}
