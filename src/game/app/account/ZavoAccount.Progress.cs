using static Zavo.ZavoConstants;

namespace Zavo;

// Questions about objectives, rewards, timers and training.
public sealed partial class ZavoAccount
{
    public List<Challenge> GetObjectivesList(ChallengeCategory objectiveType) => objectiveType switch
    {
        ChallengeCategory.Seasonal => SeasonalObjectives,
        ChallengeCategory.Account => AccountObjectives,
        _ => DailyObjectives,
    };

    public bool HasUnclaimedDailyObjectiveRewards() => DailyObjectives.Any(IsUnclaimed);

    public bool HasUnclaimedSeasonObjectiveRewards() => SeasonalObjectives.Any(IsUnclaimed);

    public bool HasUnclaimedClubObjectiveRewards() => AccountObjectives.Any(IsUnclaimed);

    public bool UserHasUnclaimedObjectiveRewards() =>
        HasUnclaimedDailyObjectiveRewards() || HasUnclaimedSeasonObjectiveRewards() || HasUnclaimedClubObjectiveRewards();

    public int GetNumberOfUnclaimedObjectives() =>
        DailyObjectives.Count(IsUnclaimed) + SeasonalObjectives.Count(IsUnclaimed) + AccountObjectives.Count(IsUnclaimed);

    /// <summary>How many rewards the user can take now, the one before level 1 included.</summary>
    public int UserHasUnclaimedSeasonPassRewards() =>
        CountUnclaimedFree(from: 0) + (battlePassData.IsPremium ? CountUnclaimedPremium(from: 0) : 0);

    public int GetNumberOfUnclaimedFreeSeasonPassRewards() => CountUnclaimedFree(from: 1);

    /// <summary>Counts what a premium pass would give, even for a user without one.</summary>
    public int GetNumberOfUnclaimedPremiumSeasonPassRewards() => CountUnclaimedPremium(from: 1);

    public bool HasUnclaimedOverflowReward() =>
        battlePassData.IsPremium && battlePassData.Level == MaxSeasonPassLevel && battlePassData.XP >= MaxOverflowXP;

    public bool HasRewardLadderStep() => RewardLadderIndex + 1 < StaticData.RewardLadderData?.Count;

    public bool IsNextRewardLadderFree() =>
        StaticData.RewardLadderData?.ElementAtOrDefault(RewardLadderIndex + 1)?.FreeReward != null;

    public bool CanOpenFreePack() => IsReached(FreePackNextAvailable);

    /// <summary>Negative while the free pack is still waiting.</summary>
    public TimeSpan GetFreePackTime() => Now - CustomerDataController.ToTime(FreePackNextAvailable);

    public bool CanRunTrainingFacilityUpgrade() => IsReached(TrainingFacilityTimer);

    public bool UserHasCompletedTrainingDrill() =>
        Training.TrainingSlots.Any(static slot => slot.DrillState == 1 && IsReached(slot.DrillCompleteTime));

    public int GetFirstAvailableTrainingSlotIndex() => Training.TrainingSlots.FindIndex(static slot => slot.DrillState == 0);

    public bool UserHasAvailableTrainingSlot() => GetFirstAvailableTrainingSlotIndex() >= 0;

    public bool IsPlayerInTraining(int playerID) =>
        Training.TrainingSlots.Any(slot => slot.PlayerID == playerID && slot.DrillState != 0);

    /// <summary>The abilities that an owned player can learn; none for a position without drills.</summary>
    public List<int> GetTrainingDrillPositionBasedOnPlayerPosition(int playerID) =>
        GetPlayer(playerID) is { } card
            && AbilitiesByPosition.TryGetValue(card.PlayerData.Position, out IReadOnlyList<int>? abilities)
            ? [.. abilities]
            : [];

    /// <summary>The drills that bring a card something new.</summary>
    public List<int> GetDrillsLeft(Player card) =>
    [
        .. GetTrainingDrillPositionBasedOnPlayerPosition(card.PlayerID).Intersect(ActiveAbilities)
            .Except(card.GetActiveAbilitiesIDs()),
    ];

    /// <summary>The server's reckoning, as of the last look at the leaderboard.</summary>
    public int GetLeaderBoardScore() => Download.OwnScore;

    public bool UserHasUnclaimedDailyLoginRewards() => (DailyLogin.ClaimedDayRewards?.Length ?? 0) < DailyLogin.LoggedInDays;

    /// <summary>The same captains come again, and those whom the user has signed by then are no news.</summary>
    public bool UserHasNewChallengeExchange() =>
        StaticData.PlayerExchangeChallengeData is [var newest, ..] challenges
            && newest.PlayerID != Settings.GetInt(PlayerPrefsNewChallengeExchange)
            && challenges.Exists(challenge => !CompletedExchangeChallenges.Contains(challenge.PK));

    public bool UserHasGroup() => !string.IsNullOrEmpty(GroupID);

    public bool CheckIfFreePlayerIsAvailable() =>
        SpotlightPlayer.LastOrDefault() is { Purchased: false } last && !HasPlayer(last.PlayerID);

    /// <summary>The lowest rated of the spotlight is free. The list is left in order of rating.</summary>
    public SpotlightPlayer? GetFreeSpotlightPlayer()
    {
        SpotlightPlayer = [.. SpotlightPlayer.OrderByDescending(static offer => offer.PlayerData?.AdjustedRating ?? 0)];
        return SpotlightPlayer.LastOrDefault();
    }

    /// <summary>Whether the stadium changes its look at a club level.</summary>
    public bool NewStadiumLevel(int clubLevel) => clubLevel % 2 != 0;

    private static bool IsUnclaimed(Challenge challenge) => challenge is { complete: true, claimed: false };

    private int CountUnclaimedFree(int from) =>
        LevelsReached(from).Count(entry => entry.Level.FreeReward != null && !battlePassData.ClaimedFree.Contains(entry.Index));

    private int CountUnclaimedPremium(int from) =>
        LevelsReached(from)
            .Count(entry => entry.Level.PremiumReward != null && !battlePassData.ClaimedPrem.Contains(entry.Index));

    private IEnumerable<(int Index, BattlePassLevel Level)> LevelsReached(int from) =>
        (StaticData.BattlePassData ?? []).Index().Take(battlePassData.Level + 1).Skip(from);
}
