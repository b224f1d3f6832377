/*
 * Takes a request for a new line-up, new instructions or both through test, wait and application.
 * requestChanges hands a copy to _requestChangesInternal, which tests both parts and stores the
 * request in pendingChanges; when forced, Apply tests again and writes the timeline.
 * doPendingInstructions forces the waiting request through and remembers it in lastApplied. A
 * line-up is indexed by squad index and holds slots: those below numStart are on the pitch, and
 * slot 0 is the goalkeeper's. Player numbers are the squad index plus one.
 */
namespace ME;

/// <summary>Changes asked for during a match: tested here, kept waiting, and applied when play allows.</summary>
public partial class cSquad
{
    private const string NoChanges = "no-changes";

    public class cTestRes(bool success, string reason)
    {
        public readonly bool success = success;

        /// <summary>Why not, or a note such as "no-changes".</summary>
        public readonly string reason = reason;

        /// <summary>
        /// A refusal has another reason, so it does not count as changing nothing.
        /// </summary>
        public bool ChangesNothing => reason is NoChanges or "no-swaps" or "no-inst";
    }

    public class cChanges
    {
        public bool success;
        /// <summary>
        /// The defaults stand for a part that was not asked for, so a request for the other part
        /// alone can succeed.
        /// </summary>
        public cTestRes swapResult = new(true, "no-swaps");
        public cTestRes instResult = new(true, "no-inst");
        public bool hasChanges;
    }

    public class cPendingRes
    {
        public bool success;
        public cTestRes swapResult = new(true, "no-swaps");
        public cTestRes instResult = new(true, "no-inst");

        /// <summary>Player numbers coming off, and player numbers coming on.</summary>
        public List<int>[] subs = [[], []];

        /// <summary>Squad indices that change their slot on the pitch, and whose slots they take.</summary>
        public List<int>[] swaps = [[], []];
        public List<int> lineUp = [];

        /// <summary>The formation id to use, or -1 when the instructions do not change.</summary>
        public int instChanges = -1;
        public bool hasChanges;
    }

    /// <summary>Tests a request and keeps it waiting, or applies it at once when forced.</summary>
    public cChanges requestChanges(cTactics? changes, float time, bool force)
    {
        // The instructions are copied here, while lineUp stays the caller's array until _doSwaps
        // copies it. A null part stays null, which means leave it as it is.
        cTactics? request = changes == null ? null : new cTactics
        {
            lineUp = changes.lineUp,
            inst = changes.inst == null ? null! : instructionDataFromStringKeys(changes.inst),
        };
        return _requestChangesInternal(request, time, force);
    }

    public cPendingRes testPendingInstructions()
    {
        var result = new cPendingRes { success = true };
        if (pendingChanges is not { } pending)
            return result;
        if (pending.lineUp != null)
        {
            result.swapResult = _testSwaps(pending.lineUp);
            // After a refusal the three lists stay empty.
            if (result.swapResult.success)
            {
                result.subs = getSubsFromSwapData(currentLineUp, pending.lineUp);
                result.swaps = getOnPitchSwaps(currentLineUp, pending.lineUp);
                // Stays in squad order without the goalkeeper's slot 0: [0, 3, 1] gives [3, 1].
                result.lineUp = [.. pending.lineUp.Where(slot => slot >= 1)];
            }
        }
        if (pending.inst != null)
        {
            result.instResult = _testInst(pending.inst);
            result.instChanges = getChangesFromInstructionData(currentInst, pending.inst);
        }
        result.success = result.swapResult.success && result.instResult.success;
        // Also true when a test fails, so read it together with success.
        result.hasChanges = !result.swapResult.ChangesNothing || !result.instResult.ChangesNothing;
        return result;
    }

    /// <summary>Applies the waiting request, or an earlier one that play has already stopped for.</summary>
    public cChanges doPendingInstructions(float time, cTactics? announced = null)
    {
        // Read before the call, because _requestChangesInternal overwrites pendingChanges with the
        // announced request.
        cTactics? waiting = pendingChanges;
        announced ??= waiting;
        cChanges result = _requestChangesInternal(announced, time, true);
        // Only the request that was carried out is dropped. If A was announced and B came in
        // since, A is applied and B goes on waiting; after a refusal the waiting one stays too.
        pendingChanges = result.success && waiting == announced ? null : waiting;
        if (result.success)
            (lastApplied, lastAppliedTime) = (announced, time);
        return result;
    }

    /// <summary>As if it were carried out: if a rollback undoes the state that drops it, the request waits again.</summary>
    internal void DropPendingChanges(float time)
    {
        // The right side is read before anything is assigned, so lastApplied gets the request that
        // is being cleared.
        if (pendingChanges != null)
            (lastApplied, lastAppliedTime, pendingChanges) = (pendingChanges, time, null);
    }

    public void clearPendingChanges()
    {
        pendingChanges = null;
        // Otherwise getPendingChangesStringKeys could still report the applied request while its
        // time lies ahead.
        lastApplied = null;
    }

    /// <summary>A request that was carried out in a state not yet reached still counts as waiting.</summary>
    public cTactics? getPendingChangesStringKeys()
    {
        // A request applied for time 120 is still reported at 100, and no longer once time reaches
        // 120.
        cTactics? waiting = pendingChanges ?? (lastAppliedTime > time ? lastApplied : null);
        return waiting == null ? null : new cTactics
        {
            lineUp = waiting.lineUp,
            inst = waiting.inst == null ? null! : instructionDataToStringKeys(waiting.inst),
        };
    }

    public cTactics.Instructions getCurrentInstStringKeys() => instructionDataToStringKeys(currentInst);

    /// <summary>A copy with player roles of its own, or the instructions a side starts with.</summary>
    public cTactics.Instructions createInstructionData(cTactics.Instructions? source = null)
    {
        if (source != null)
            return CopyOf(source);
        return new cTactics.Instructions { penaltytaker = new cTactics.TacticsOption(9) };
    }

    /// <summary>What comes from the host game, as a copy of the sheet's own.</summary>
    public cTactics.Instructions instructionDataFromStringKeys(cTactics.Instructions? inst) => CopyOf(inst);

    /// <summary>What goes to the host game; it may change that without touching the sheet.</summary>
    public cTactics.Instructions instructionDataToStringKeys(cTactics.Instructions? inst) => CopyOf(inst);

    /// <summary>
    /// Null gives fresh default instructions, not null, so callers for whom null means no change
    /// must test for it first.
    /// </summary>
    private static cTactics.Instructions CopyOf(cTactics.Instructions? source)
    {
        var copy = new cTactics.Instructions();
        if (source != null)
            copy.copy(source);
        return copy;
    }

    /// <summary>Player numbers coming off, and player numbers coming on.</summary>
    public List<int>[] getSubsFromSwapData(int[] currentLineUp, int[] swapData)
    {
        // With numStart 11, squad index 10 going from slot 10 to 12 and index 12 from 12 to 10
        // give [[11], [13]].
        List<int>[] subs = [[], []];
        for (int i = 0; i < swapData.Length && i < totalPlayers; i++)
        {
            bool wasOnBench = currentLineUp[i] >= numStart;
            bool goesToBench = swapData[i] >= numStart;
            if (goesToBench && !wasOnBench)
                subs[0].Add(i + 1);
            else if (wasOnBench && !goesToBench)
                subs[1].Add(i + 1);
        }
        return subs;
    }

    public List<int>[] getOnPitchSwaps(int[] currentLineUp, int[] swapData)
    {
        List<int>[] swaps = [[], []];
        for (int i = 0; i < swapData.Length && i < totalPlayers; i++)
        {
            // Moves from or to the bench are substitutions and belong to getSubsFromSwapData.
            if (currentLineUp[i] == swapData[i] || currentLineUp[i] >= numStart || swapData[i] >= numStart)
                continue;
            swaps[0].Add(i);
            // The present holder of the wanted slot, who may himself be coming off. Indices 3 and
            // 4 trading slots give [[3, 4], [4, 3]].
            swaps[1].Add(Array.IndexOf(currentLineUp, swapData[i]));
        }
        return swaps;
    }

    /// <summary>The formation id to use, or -1 when the instructions do not change.</summary>
    public int getChangesFromInstructionData(cTactics.Instructions current, cTactics.Instructions req)
    {
        // The requested id comes back even if only other instructions differ, so an id equal to
        // the current one still means a change.
        bool same = current.formationid == req.formationid && current.equalWithoutFormationCheck(req);
        return same ? -1 : req.formationid;
    }

    private cChanges _requestChangesInternal(cTactics? changes, float time, bool force)
    {
        var result = new cChanges();
        if (changes != null)
        {
            if (changes.lineUp != null)
                result.swapResult = _testSwaps(changes.lineUp);
            if (changes.inst != null)
                result.instResult = _testInst(changes.inst);
            // One refused part holds back the whole request. One that changes nothing succeeds but
            // is not stored, so an earlier waiting request survives it.
            if (result.swapResult.success && result.instResult.success
                && !(result.swapResult.ChangesNothing && result.instResult.ChangesNothing))
            {
                pendingChanges = changes;
                result.hasChanges = true;
                if (force)
                    Apply(changes, time, result);
            }
        }
        // Worked out last, since Apply replaces the test results with its own.
        result.success = result.swapResult.success && result.instResult.success;
        return result;
    }

    private void Apply(cTactics changes, float time, cChanges result)
    {
        if (changes.lineUp != null)
            result.swapResult = _doSwaps(changes.lineUp, time);
        if (changes.inst != null)
            result.instResult = _doInst(changes.inst, time);
        soccerEngine.match.teams[homeAway].teamSetupChanged = true;
    }

    private cTestRes _doSwaps(int[] swapData, float time)
    {
        cTestRes result = _testSwaps(swapData);
        if (!result.success)
            return result;
        // Compares with currentLineUp, so it comes before the new line-up is written.
        List<int>[] subs = getSubsFromSwapData(currentLineUp, swapData);
        foreach (int number in subs[1])
            starting[number - 1]!.subbedOnTime = time;
        foreach (int number in subs[0])
            starting[number - 1]!.subbedOffTime = time;
        // A copy, so that later edits to the request's array do not reach the timeline.
        createTimelineData(time).lineUp = [.. swapData];
        return result;
    }

    private cTestRes _doInst(cTactics.Instructions inst, float time)
    {
        cTestRes result = _testInst(inst);
        if (result.success)
            createTimelineData(time).inst = createInstructionData(inst);
        return result;
    }

    private cTestRes _testInst(cTactics.Instructions inst)
    {
        // Never refuses; the reason alone tells whether anything would change.
        return new cTestRes(true, getChangesFromInstructionData(currentInst, inst) == -1 ? NoChanges : "");
    }

    private cTestRes _testSwaps(int[] swapData)
    {
        // Starts from the substitutions already made: with 2 made and 3 permitted, one more player
        // coming on passes, while two make 4 and give "used-subs".
        int subs = numSubsMade;
        bool changed = false;
        Span<bool> taken = stackalloc bool[totalPlayers];
        for (int i = 0; i < totalPlayers; i++)
        {
            if (FixturePlayer(i) is not { } player)
                continue;
            // Must precede the use of the slot as an index into taken.
            if (i >= swapData.Length || swapData[i] < 0 || swapData[i] >= totalPlayers)
                return new cTestRes(false, "missing-pos");

            int current = currentLineUp[i];
            int wanted = swapData[i];
            if (taken[wanted])
                return new cTestRes(false, "duplicate-pos");
            taken[wanted] = true;
            if (ReasonAgainst(i, player, current, wanted) is { } reason)
                return new cTestRes(false, reason);
            if (current >= numStart && wanted < numStart)
                subs++;
            changed |= current != wanted;
        }
        // Returns before the last two checks, so keeping the present line-up passes even with a
        // pitch slot empty.
        if (!changed)
            return new cTestRes(true, NoChanges);
        if (subs > subsPermitted)
            return new cTestRes(false, "used-subs");
        // Each pitch slot needs a player.
        return taken[..numStart].Contains(false) ? new cTestRes(false, "missing-pos") : new cTestRes(true, "");
    }

    /// <summary>
    /// Gives the first rule that the move breaks, or null if there is none; the order decides which
    /// reason is reported.
    /// </summary>
    private string? ReasonAgainst(int i, PlayerData player, int current, int wanted)
    {
        bool onPitch = wanted < numStart;
        if (player.pos == Goalkeeper && onPitch && wanted != 0)
            return "keeper-outfield";
        if (player.pos != Goalkeeper && wanted == 0)
            return "outfield-in-goal";
        // A player sent off keeps a pitch slot, so the check for empty slots can still pass.
        if (isSentOff(i) && !onPitch)
            return "sent-off-player-off-pitch ";
        if (teamInfo.isAI && current != wanted && isGoingToBeSentOff(i))
            return "sent-off-player-in-swap ";
        if (isSubbedOff(i) && onPitch)
            return "subbed-off-player-on-pitch ";
        // Injury bars only coming on from the bench; someone already on the pitch may stay or
        // change slot.
        return current >= numStart && onPitch && isOffInjured(i) ? "injured-player-on-pitch" : null;
    }
}
