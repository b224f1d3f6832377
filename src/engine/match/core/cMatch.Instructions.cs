/*
 * Carries squad changes from request to stoppage. setTeamTactics hands a request to the squad,
 * where it stays pending; triggerInstructionState later tests each squad's pending changes, picks
 * one side and moves the engine into the matching state with the details in an info object.
 * getTeamTactics reads the same pending data back, or the current data where there is none. The
 * small state checks at the end work on plain state numbers.
 */
namespace ME;

public partial class cMatch
{
    public int tacticsChangeSuggested;

    /// <summary>Stops play to carry out one side's pending changes.</summary>
    public void triggerInstructionState()
    {
        var candidates = new List<(TeamID side, cSquad.cPendingRes changes)>();
        foreach (var squad in squads)
        {
            if (!squad.hasPendingInstructions()) continue;
            var tested = squad.testPendingInstructions();
            // Changes that fail the test, or that would alter nothing, are cleared at once and so
            // do not come up again at the next call.
            if (tested is { success: true, hasChanges: true }) candidates.Add((squad.homeAway, tested));
            else squad.clearPendingChanges();
        }
        if (candidates.Count == 0) return;

        // The pick must not move the match's chance.
        var seed = soccerEngine.rand.seed;
        var (side, changes) = soccerEngine.rand.list(candidates);
        setSeed(seed);

        // While halfStart is set, play is not stopped: the drawn side is ignored, only the managed
        // team's changes are carried out, and the method returns before the ball or the engine
        // state is touched.
        if (halfStart)
        {
            foreach (var (candidate, tested) in candidates)
                if (candidate == managedTeam) teams[candidate].halftimeInstructions(tested);
            return;
        }

        var info = newInfo("inst");
        info.Set("team", side);
        info.Set("doneTeam", side);
        info.Set("playersOff", changes.subs[0]);
        info.Set("playersOn", changes.subs[1]);
        info.Set("idsOff", idsOf(teams[side], changes.subs[0]));
        info.Set("idsOn", idsOf(teams[side], changes.subs[1]));
        info.Set("swapsOff", changes.swaps[0]);
        info.Set("swapsOn", changes.swaps[1]);
        info.Set("instChanges", changes.instChanges);
        // The state and info of the interrupted play must be stored before both are overwritten
        // below, or they would be lost.
        info.Set("preInstEs", engineStateVal);
        info.Set("preInstEsi", engineStateInfo);
        info.Set("lineUp", changes.lineUp);

        ball.stop();
        engineStateVal = engineStates.TACTICS_PREPARE;
        engineStateInfo = info;
        // Substitutions and swaps come first: with one player off and instChanges at -1 the next
        // state is still SUB_START. TACTICS_FAIL needs a negative instChanges and nobody leaving
        // or swapping.
        var next = changes.subs[0].Count > 0 || changes.swaps[0].Count > 0 ? engineStates.SUB_START
            : changes.instChanges < 0 ? engineStates.TACTICS_FAIL : engineStates.INST_START;
        goOn(next, 2f, info);
        foreach (var team in teams)
            foreach (var (_, player) in team.players)
            {
                player.removeRun();
                player.runStandStill(0.1f);
            }
    }

    /// <summary>
    /// Ids come out in the order of playerCache, not of numbers, and a number that is not in the
    /// cache adds nothing, so the two lists need not match by index.
    /// </summary>
    static List<int> idsOf(cTeam team, List<int> numbers)
    {
        var ids = new List<int>();
        foreach (var (number, player) in team.playerCache)
            if (numbers.Contains(number)) ids.Add(player.attributes.id);
        return ids;
    }

    public cTactics getTeamTactics(TeamID side, bool ignorePending = false)
    {
        var squad = squads[side];
        // A null here, by request or because nothing is pending, makes both the line-up and the
        // instructions below fall back to the current ones.
        var pending = ignorePending ? null : squad.getPendingChangesStringKeys();
        var lineUp = (pending?.lineUp ?? squad.currentLineUp).Take(squad.totalPlayers).ToArray();
        return new cTactics(0f, pending?.inst ?? squad.getCurrentInstStringKeys(), lineUp, pending != null);
    }

    /// <summary>A side of NONE stands for the user's.</summary>
    public cSquad.cChanges setTeamTactics(cTactics tactics, TeamID side = TeamID.NONE)
    {
        var squad = squads[side == TeamID.NONE ? managedTeam : side];
        // Instructions with a captain value of 0 go on as they came; others are replaced by what
        // createInstructionData returns before the request is made.
        if (tactics.inst != null && tactics.inst.captain.value != 0) tactics.inst = squad.createInstructionData(tactics.inst);
        return squad.requestChanges(tactics, liveMatchTime, false);
    }

    public void clearPendingTactics(TeamID side) => squads[side].clearPendingChanges();

    public bool subAllowed(int state) => MatchFeaturePlaceholder.UseTactics;
    /// <summary>
    /// Both ends count, and the test relies on the numeric order of the constants. TACTICS_PREPARE,
    /// set by triggerInstructionState, is therefore already inside.
    /// </summary>
    public bool isSubState(int state) => state is >= engineStates.TACTICS_PREPARE and <= engineStates.INST_END;
    /// <summary>
    /// "and" binds tighter than "or", so the exception for 304 touches only the range: 303 and 217
    /// are allowed, 304 is not.
    /// </summary>
    public bool isTacticsAllowed(int state) => state is 11 or 57 or 106 or 217 or >= 301 and <= 307 and not 304;
    public string isTacticsChangeSuggested() => "";
    public void clearSuggestedTacticsChange() => tacticsChangeSuggested = 0;
    public bool IsInReplay() => IsShowingReplay && seController.shownTransitionAnimation;
    public void enableCommentary(bool enabled) => commentaryEnabled = enabled;
}
