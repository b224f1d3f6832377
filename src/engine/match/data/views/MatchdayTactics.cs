namespace ME.Data;

/// <summary>A side's tactics in force and the change being prepared, each by line-up slot and by player id.</summary>
public sealed class MatchdayTactics
{
    public static Func<byte, string>? GetWidthStyleText, GetMentalityStyleText, GetTempoStyleText,
        GetTacklingStyleText, GetBacklineStyleText;
    public static Func<int, string>? GetPressingStyleText, GetCreativeStyleText, GetPassingStyleText, GetAttackingStyleText,
        GetForwardsInstructionText, GetWingersInstructionText, GetMidfieldersInstructionText;

    public cTactics MatchTactics = null!;
    public cTactics MatchPlayerIdTactics = null!;
    public cTactics ModifiedMatchTactics = null!;
    public cTactics ModifiedMatchPlayerIdTactics = null!;
    public cPlayerStats[] MatchPlayerStats = null!;
    public bool TacticsPending;
    public Dictionary<int, int> yellowCardCache = [];
    public Dictionary<int, int> sentOffCache = [];
    public Dictionary<int, int> injuryCache = [];
    public List<int> subbedPlayerIDs = [];

    public bool HasLineupChanges() => !MatchTactics.lineUp.AsSpan().SequenceEqual(ModifiedMatchTactics.lineUp);

    public bool HasInstructionsChanges() => !MatchTactics.inst.equal(ModifiedMatchTactics.inst);

    public bool HasChanges() => HasLineupChanges() || HasInstructionsChanges();

    public void RecordSwappedPlayerIDs()
    {
        for (int slot = 0; slot < 11; slot++)
            if (MatchTactics.lineUp[slot] != ModifiedMatchTactics.lineUp[slot])
                subbedPlayerIDs.Add(ModifiedMatchPlayerIdTactics.lineUp[slot]);
    }

    public List<int> GetSwappedPlayerIDs()
    {
        if (HasChanges())
            RecordSwappedPlayerIDs();
        return subbedPlayerIDs;
    }

    public void RecordYellowCard(int playerID) => yellowCardCache[playerID] = yellowCardCache.GetValueOrDefault(playerID) + 1;

    public bool HasYellowCard(int playerID) => yellowCardCache.ContainsKey(playerID);

    public void RecordSendingOff(int playerID) => sentOffCache[playerID] = 1;

    public bool HasBeenSentOff(int playerID) => sentOffCache.ContainsKey(playerID);

    public void RecordInjury(int playerID) => injuryCache[playerID] = 1;

    public bool HasInjury(int playerID) => injuryCache.ContainsKey(playerID);
}
