namespace ME;

/// <summary>Who comes on for a tired player of a side that nobody steers.</summary>
internal static class SubstituteChoice
{
    /// <summary>Asks for the change, and gives the newcomer's place in the squad, or -1 when nobody may come on.</summary>
    public static int BringOn(int team, int slot, bool isOtherSide)
    {
        cMatch match = cMatch.instance;
        var side = (TeamID)team;
        cSquad squad = match.squads[side];
        cTactics tactics = match.getTeamTactics(side);
        // Who has come on himself stays, and the next man goes.
        int off = Enumerable.Range(slot, squad.numStart - slot).Select(place => Array.IndexOf(tactics.lineUp, place))
            .FirstOrDefault(man => man >= 0 && squad.isAvailable(man) && squad.starting[man]!.subbedOnTime < 0, -1);
        if (!match.subAllowed(match.engineStateVal) || !squad.isAI || tactics.pending || off < 0)
            return -1;

        int position = squad.teamInfo.players[off + 1].pos;
        IEnumerable<int> bench = Enumerable.Range(0, tactics.lineUp.Length)
            .Where(on => tactics.lineUp[on] >= squad.numStart && squad.teamInfo.players[on + 1] != null)
            .OrderByDescending(on => (squad.teamInfo.players[on + 1].pos & position) != 0)
            .ThenByDescending(on => squad.teamInfo.players[on + 1].rating);
        foreach (int on in bench)
        {
            int[] lineUp = [.. tactics.lineUp];
            (lineUp[off], lineUp[on]) = (lineUp[on], lineUp[off]);
            if (match.setTeamTactics(new cTactics(0, tactics.inst, lineUp, false), side).hasChanges)
                return on;
        }
        return -1;
    }
}
