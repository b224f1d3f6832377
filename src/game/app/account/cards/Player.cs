namespace Zavo;

/// <summary>
/// A card that the user owns. Who he is stands in the shared <see cref="Zavo.PlayerData"/> of the same id and is
/// looked up each time, because that record can be replaced.
/// </summary>
public sealed class Player
{
    public int PlayerID = -1;
    public int GamesPlayed, GoalsScored, CleanSheets, Assists, ManOfTheMatch;
    public float LastMatchRating;

    /// <summary>In the order of training.</summary>
    public List<TrainedAbility> TrainedAbilities = [];

    /// <summary>One point more for the next match.</summary>
    public bool PreMatchBoost;

    /// <summary>Games left on a shiny card.</summary>
    public int Duration;

    public Player() { }

    public Player(PlayerData data) => PlayerID = data.PlayerID;

    [JsonIgnore]
    public PlayerData PlayerData => StaticData.PlayerDataDict.GetValueOrDefault(PlayerID) ?? new MockPlayerData(PlayerID);

    [JsonIgnore]
    public CardConstants.PlayerCardType CardType =>
        (CardConstants.PlayerCardType)(StaticData.PlayerDataDict.GetValueOrDefault(PlayerID)?.CardType ?? 0);

    [JsonIgnore]
    public int PlayerDataID => PlayerData.PlayerDataID;

    public int GetAdjustedRatingWithTraining() => PlayerData.AdjustedRating + (PreMatchBoost ? 1 : 0);

    public bool IsFromCountry(int countryID) => PlayerData.CountryDataID == countryID;

    public bool IsTrainingApplied() => TrainedAbilities?.Any(static ability => ability.Duration > 0) ?? false;

    public bool AreAbilitySlotsFull() =>
        CardType != CardConstants.PlayerCardType.Silver && TrainedAbilities.Count == 2
        && TrainedAbilities.All(static ability => ability.Duration > 0);

    /// <summary>Whether there is room for another ability, or a used-up one to replace.</summary>
    public bool CanTrainSlot(CardConstants.PlayerCardType cardType)
    {
        if (CardData.IsShinyCard(cardType))
            return false;
        int slots = CardData.GetTrainingSlots(CardType);
        if (slots == 0)
            return false;
        return TrainedAbilities.Count + PlayerData.GetPermanentAbilities().Count < slots
            || TrainedAbilities.Any(static ability => ability.Duration == 0);
    }

    /// <summary>The line whose drills suit him: 0 keeper, 1 defence, 2 midfield, 3 attack.</summary>
    public int GetTrainingDrillPositionBasedOnPlayerPosition()
    {
        int position = PlayerData.Position;
        if (position == (int)ME.Data.PlayerPosition.GK)
            return 0;
        if (FormationData.FallbackDefender.Contains(position))
            return 1;
        return FormationData.FallbackMidfielder.Contains(position) ? 2 : 3;
    }

    /// <summary>What he plays with: at most two abilities, those of his record first. Trained ones run out.</summary>
    public List<TrainedAbility> GetActiveAbilitiesList()
    {
        List<TrainedAbility> active = PlayerData.GetPermanentAbilities();
        active.AddRange(TrainedAbilities.Where(static ability => ability.Duration != 0).Take(2 - active.Count));
        return active;
    }

    public List<int> GetActiveAbilitiesIDs() => [.. GetActiveAbilitiesList().Select(static ability => ability.AbilityID)];
}
