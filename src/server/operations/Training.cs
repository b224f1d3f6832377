using Newtonsoft.Json.Linq;

namespace Server;

/// <summary>Drills that teach a player an ability for some matches.</summary>
public static class Training
{
    private const int DrillUnderWay = 1;

    public static object Start(Call call)
    {
        Account account = call.Account;
        int player = call.Body.Number("playerId");
        int ability = call.Body.Number("specialAbilityId");
        int slot = call.Body.Number("trainingSlotId");
        List<TrainingSlot> slots = account.Training.TrainingSlots;
        if (slot < 0 || slot >= slots.Count || slots[slot].PlayerID != Account.EmptySlot)
            throw new Refusal("This training place is not free.");
        if (!account.Cards.TryGetValue(player, out Card? card) || slots.Any(other => other.PlayerID == player))
            throw new Refusal("This player can't train now.");
        Footballer footballer = call.World.Footballer(player)!;
        int permanent = footballer.MainAbility == Footballer.NoAbility ? 0 : 1;
        int trained = card.TrainedAbilities.Count(ability => ability.Duration > 0);
        if (permanent + trained >= footballer.CardType.AbilitySlots())
            throw new Refusal("This player can't learn another ability.");
        bool hasItAlready = footballer.MainAbility == ability
            || card.TrainedAbilities.Any(known => known.AbilityID == ability && known.Duration > 0);
        if (hasItAlready || !Positions.Abilities(footballer.Position).Contains(ability))
            throw new Refusal("This player can't learn that ability.");

        call.SpendCash(call.Rules.Training.Cash);
        slots[slot] = new TrainingSlot
        {
            PlayerID = player,
            AbilityID = ability,
            AbilityLevel = 1,
            DrillState = DrillUnderWay,
            DrillCompleteTime = call.After(TimeSpan.FromMinutes(call.Rules.Training.Minutes)),
        };
        JObject reply = Objectives.News(call);
        reply["Zavo_Training"] = Json.From(account.Training);
        reply["updatedCurrency"] = Json.From(account.Money);
        return reply;
    }

    public static object Complete(Call call)
    {
        Account account = call.Account;
        int slot = call.Body.Number("trainingSlotId");
        List<TrainingSlot> slots = account.Training.TrainingSlots;
        if (slot < 0 || slot >= slots.Count || slots[slot].PlayerID == Account.EmptySlot)
            throw new Refusal("Nobody trains there.");
        TrainingSlot drill = slots[slot];
        if (call.Body.Flag("payToFinish"))
            call.SpendCredits(call.CostOfWaiting(drill.DrillCompleteTime, call.Rules.CreditsPerHalfHour.Training));
        else if (drill.DrillCompleteTime > call.Now)
            throw new Refusal("The training is not finished yet.");

        int matches = call.Rules.Training.MatchesByClubLevel[account.ClubLevel];
        Card card = account.Cards[drill.PlayerID];
        card.TrainedAbilities.RemoveAll(trained => trained.Duration == 0 || trained.AbilityID == drill.AbilityID);
        card.TrainedAbilities.Add(new TrainedAbility { AbilityID = drill.AbilityID, Duration = matches, MaxDuration = matches });
        slots[slot] = new TrainingSlot();
        Objectives.Progress(call, ObjectiveTask.Train, 1);
        return new
        {
            Zavo_Training = account.Training,
            Zavo_Players = new Dictionary<int, Card> { [card.PlayerID] = card },
            updatedCurrency = account.Money,
        };
    }

    /// <summary>It is paid and waited for with the club's level, so there is nothing left to pay or to hurry.</summary>
    public static object UpgradeGround(Call call)
    {
        Account account = call.Account;
        if (account.TrainingFacilityLevel >= account.ClubLevel)
            throw new Refusal("Cannot upgrade at this time");
        account.Training.Level = ++account.TrainingFacilityLevel;
        return new
        {
            updatedCredits = account.Credits,
            updatedTrainingFacilityUpgradeTime = 0,
            updatedTrainingFacilityLevel = account.TrainingFacilityLevel,
        };
    }
}
