using static Zavo.TacticsConstants;

namespace Zavo;

public static partial class AutoPick
{
    /// <summary>Puts an opponent's records, and his cards if he has any, into the order of the slots.</summary>
    public static TeamData AutoPickBotTeam(TeamData team)
    {
        (TeamTacticsData tactics, PlayerData?[] slots) = (team.Tactics!, team.PlayerData!);
        int[] required = GetPositionsRequired(FormationHelperFactory.GetFormationHelper((byte)tactics.FormationID));
        List<PlayerData> candidates = BestFirst(slots.OfType<PlayerData>(), [.. (tactics.Lineup ?? []).OfType<Player>()]);
        // The candidates are a copy by now; clearing the array sooner would lose the records.
        Array.Clear(slots);
        for (int slot = 0; slot < Math.Min(OnThePitch, slots.Length); slot++)
            slots[slot] = TakeFirst(candidates, required[slot]);
        for (int slot = 0; slot < Math.Min(required.Length, slots.Length); slot++)
            slots[slot] ??= TakeStandIn(candidates, FallbacksFor(slot, required), required[slot]);
        // Comes last, because SlotOf looks the cards up in the filled slots.
        if (tactics.Lineup != null)
            tactics.Lineup = [.. tactics.Lineup.OrderBy(SlotOf)];
        return team;

        int SlotOf(Player? card) => Array.FindIndex(slots, record => record != null && record.PlayerID == card?.PlayerID);
    }

    /// <summary>Whom an opponent sends out, by slot, before the server has sent his team.</summary>
    public static PlayerData?[] PickBotEleven(NextOpponentData opponent, IEnumerable<PlayerData> squad)
    {
        // The squad is copied into a new array, so the caller's collection keeps its order.
        var team = new TeamData { PlayerData = [.. squad], Tactics = new TeamTacticsData { FormationID = opponent.formationID } };
        return [.. AutoPickBotTeam(team).PlayerData!.Take(OnThePitch)];
    }

    private static List<PlayerData> BestFirst(IEnumerable<PlayerData> records, Player[] cards)
    {
        if (cards.Length == 0)
            return [.. records.OrderByDescending(static record => record.AdjustedRating)];
        int[] ids =
            [.. cards.OrderByDescending(static card => card.PlayerData.AdjustedRating).Select(static card => card.PlayerID)];
        // Cards 7 at 80 and 9 at 85 give ids [9, 7], so record 9 sorts ahead of record 7.
        return [.. records.OrderBy(record => Array.IndexOf(ids, record.PlayerID))];
    }

    private static PlayerData? TakeStandIn(List<PlayerData> candidates, int[] positions, int required)
    {
        // An empty fallback list still gives one round, for the outfield at large.
        foreach (int position in positions.DefaultIfEmpty(FormationData.AnyOutfieldPosition))
        {
            if ((TakeFirst(candidates, position) ?? TakeFirst(candidates, FormationData.AnyOutfieldPosition)) is { } found)
                return found;
            Debug.LogError($"No available player for position {required} and any position failed");
        }
        return null;
    }

    private static PlayerData? TakeFirst(List<PlayerData> candidates, int position)
    {
        PlayerData? found = candidates.Find(record => record.Plays(position));
        if (found != null)
            candidates.Remove(found);
        return found;
    }
}
