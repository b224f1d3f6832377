using static Zavo.ZavoConstants;

namespace Zavo;

// What the server's replies change. It has decided already, so nothing is checked here, and amounts are new totals.
public sealed partial class ZavoAccount
{
    public void UpdateFreeCurrency(long amount, string placement)
    {
        long change = ZavoCash - amount;
        LogCurrency(change, "cash", "amount", placement);
        ZavoCash = amount;
        ZavoController.Instance.Events.Emit(new CurrencyValueChanged(0, change));
    }

    public void UpdatePremiumCurrency(long amount, string placement)
    {
        long change = ZavoCredits - amount;
        LogCurrency(change, "credits", "value", placement);
        ZavoCredits = amount;
        ZavoController.Instance.Events.Emit(new CurrencyValueChanged(change, 0));
    }

    public void UpdateClubValue(long amount) => Club_Value = amount;

    public void SetNewClubLevel(int newLevel)
    {
        ClubLevel = newLevel;
        ZavoController.Instance.Events.Emit(new ClubLevelChangedEvent());
        ZavoController.Instance.Events.Emit(new UpdateClubLevelPanel());
    }

    public void AddPack(string packType) => Packs[packType] = Packs.GetValueOrDefault(packType) + 1;

    public void AddDivisionReward(string packId) => AddPack(packId);

    public void UpdatePacks(IEnumerable<KeyValuePair<string, int>> packs)
    {
        foreach ((string key, int count) in packs)
            Packs[key] = count;
    }

    public void UpdateTimedPacks(IReadOnlyDictionary<int, TimedPack> packs)
    {
        foreach ((int slot, TimedPack pack) in packs)
            TimedPacks[slot] = pack;
    }

    public void AddBadges(List<int> badges) => AddMissing(Cosmetics_Badges, badges);
    public void AddBanners(List<int> banners) => AddMissing(Cosmetics_Banners, banners);
    public void AddKits(List<int> kits) => AddMissing(Cosmetics_Kits, kits);
    public void AddBundles(List<int> bundles) => AddMissing(Cosmetics_Bundles, bundles);
    public void AddSeats(List<int> seats) => AddMissing(Cosmetics_Stadium_Seats, seats);
    public void AddPitchStyles(List<int> pitchStyles) => AddMissing(Cosmetics_Stadium_Pitch, pitchStyles);
    public void AddCornerFlags(List<int> cornerFlags) => AddMissing(Cosmetics_Stadium_CornerFlags, cornerFlags);

    /// <summary>New cards join the others; one that is owned already is replaced by its newer state.</summary>
    public void AddPlayers(IEnumerable<Player> playerList)
    {
        foreach (Player card in playerList)
        {
            bool isNew = !HasPlayer(card.PlayerID);
            Players[card.PlayerID] = card;
            if (isNew && IsCollectable(card.PlayerID))
                StickerBook.Add(card.PlayerID);
        }
    }

    public void UpdateUsersPlayers(IReadOnlyDictionary<int, Player> playerDic) => AddPlayers(playerDic.Values);

    /// <summary>A footballer of whom nothing is known can't join; the next download brings him.</summary>
    public void AddPlayerByID(int playerID)
    {
        if (HasPlayer(playerID))
            return;
        if (GetPlayerData(playerID) is { } record)
            Players[playerID] = new Player(record);
        else
            Debug.LogError($"Player {playerID} is not known yet; his card appears with the next download.");
    }

    public void RemovePlayersWithID(IEnumerable<int> playerList)
    {
        foreach (int playerID in playerList)
        {
            Players.Remove(playerID);
            Training.ForceRemovePlayerFromSlot(playerID);
        }
    }

    /// <summary>Takes newer records of owned footballers; those not known before are marked as new for the user.</summary>
    public void PopulateUsersPlayerData(IEnumerable<PlayerData> playerData, bool isUserSetup)
    {
        foreach (PlayerData record in playerData.Where(record => HasPlayer(record.PlayerID)))
        {
            if (!isUserSetup && !StaticData.PlayerDataDict.ContainsKey(record.PlayerID))
                newPlayersIDsList.Add(record.PlayerID);
            StaticData.AddPlayerData(record);
        }
    }

    /// <summary>Adds season-pass points. The level follows only when the match raised it.</summary>
    public void UpdateLevel(int xpAdded, bool levelup)
    {
        battlePassData.XP += xpAdded;
        if (!levelup)
            return;
        List<BattlePassLevel> levels = StaticData.BattlePassData ?? [];
        while (battlePassData.Level + 1 < levels.Count && battlePassData.XP >= levels[battlePassData.Level + 1].XPAccumlated)
            battlePassData.Level++;
    }

    public void UpdateAccountAfterMatch(PostMatchRewardsData rewardsData)
    {
        if (rewardsData.ResultRewards is { } result)
            ApplyResult(result);
        if (rewardsData.BattlePassRewards is { } seasonPass)
            ApplySeasonPassItems(seasonPass);
        ZavoController.Instance.Events.Emit(new UpdateSeasonPass());
        ZavoController.Instance.Events.Emit(new UpdateDivisionInfo());
        ZavoController.Instance.Events.Emit(new UpdateMatchPacks());
    }

    public void ClearPostMatchData() => postMatchData = null;

    /// <summary>Takes newer states of objectives that the user has and has not collected.</summary>
    public void UpdateObjectives(List<Challenge> listToUpdateFrom, ChallengeCategory objectiveType)
    {
        List<Challenge> stored = GetObjectivesList(objectiveType);
        foreach (Challenge newer in listToUpdateFrom)
        {
            int index = stored.FindIndex(challenge => challenge.ID == newer.ID && !challenge.claimed);
            if (index < 0)
                continue;
            if (!stored[index].complete)
                newer.updated = true;
            stored[index] = newer;
        }
    }

    /// <summary>The user has seen the newest exchange challenge.</summary>
    public void SetExchangePlayerPrefs()
    {
        if (StaticData.PlayerExchangeChallengeData is [var newest, ..] && UserHasNewChallengeExchange())
            Settings.Set(PlayerPrefsNewChallengeExchange, newest.PlayerID);
    }

    public void ResetGroupID() => GroupID = "";

    private void ApplyResult(ResultData result)
    {
        if (result.battlePassData is { BPXPAdded: > 0 } points)
            UpdateLevel(points.BPXPAdded, battlePassData.Level < MaxSeasonPassLevel && result.HasLeveledUp());
        if (result.HasDivisionReward())
            AddDivisionReward(result.divisionUpdate!.reward);
        if (result.cashAmount > 0)
            UpdateFreeCurrency(ZavoCash + result.cashAmount, "postMatch");
        if (result.creditsAmount > 0)
            UpdatePremiumCurrency(ZavoCredits + result.creditsAmount, "postMatch");
    }

    private void ApplySeasonPassItems(AfterMatchBattlePassData items)
    {
        const string placement = "battlepassPostMatch";
        AddKits(items.Kits);
        UpdatePacks(items.Packs);
        UpdateUsersPlayers(items.UpdatedOrNewPlayers);
        AddBadges(items.Badges);
        AddBanners(items.Banners);
        if (items.HasFreeCurrency())
            UpdateFreeCurrency(items.FreeCurrency, placement);
        if (items.HasPremiumCurrency())
            UpdatePremiumCurrency(items.PremiumCurrency, placement);
        Settings.Set("SEASON_PASS_REWARDS_WAITING", battlePassData.Level);
        Settings.Save();
    }

    private static void AddMissing(List<int> owned, List<int> given)
    {
        foreach (int id in given)
        {
            if (!owned.Contains(id))
                owned.Add(id);
        }
    }

    private static bool IsCollectable(int playerID) =>
        ZavoMetaData.MetaData.AllStickerBook?.Values.Any(page => page.Contains(playerID)) ?? false;

    private static void LogCurrency(long change, string currency, string amountKey, string placement)
    {
        if (change == 0)
            return;
        AnalyticsEventLogger.LogEvent(
            currency + (change < 0 ? "In" : "Out"),
            new Dictionary<string, string> { ["placement"] = placement, [amountKey] = $"{Math.Abs(change)}" },
            false);
    }
}
