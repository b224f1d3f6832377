/*
 * Stops and resumes the match for breaks and carries changed tactics into the engine. pauseGame
 * holds the kind of the present break, or 0: PauseEngine sets it, Tick compares pauseStopwatch
 * with pauseTime, and UnpauseEngine clears it and lets the match clock run on. In a tactics break
 * a side's doingTactics flag falls when it sends or cancels, and once both are down the match
 * resumes after a short wait. Tactics sent during such a break stay in their slots until it ends.
 */
using VelderSpace;
using Zavo;
using DataTitles = Zavo.AjaxRequest.DataTitles;

namespace ME;

// Breaks: the interval, tactics, replays, and the wait for a lost player.
public sealed partial class ServerSide
{
    public const int PAUSE_TACTICS = 1, PAUSE_REPLAY = 2, PAUSE_DISCONNECT = 3;

    /// <summary>
    /// In milliseconds, as Tick compares it with the stopwatch: 15.3 seconds.
    /// </summary>
    public const int pauseTimeHalfTime = 15300;

    private const int LINEUP_COUNT = 16, pauseTimeTactics = 15300;
    private const float UNPAUSE_WAIT = 3;

    private readonly cTactics?[] tactics = [null, null];
    private readonly bool[] doingTactics = [false, false];
    private int pauseGame, pauseTime = 2500;
    /// <summary>
    /// UnpauseEngine clears CurrentlyInHalfTime but leaves halfTimePaused set, or Play would take
    /// the interval again while the engine is still in its half-end state.
    /// </summary>
    private bool halfTimePause, halfTimePaused, CurrentlyInHalfTime, pauseAttempted, botPausing;
    private Player? pausingPlayer;
    private TeamID pausingTeam;

    /// <summary>How often the computer's side may still ask for a break.</summary>
    public int botNumChanges { get; set; }

    public bool AreWeAtHalfTimeTactics => CurrentlyInHalfTime;

    /// <summary>
    /// Tick has no case for this kind, so the 0 is no time limit; the break lasts until
    /// UnpauseEngine is called.
    /// </summary>
    public void PauseOnDisconnect() => PauseEngine(0, PAUSE_DISCONNECT, halfTime: false);

    public void UnpauseEngine()
    {
        if (pauseGame == 0)
            return;
        // The player was lost during the interval, so the break goes on instead of ending. Start
        // resumes the stopwatch without resetting it: if 6000 of 15300 ms had passed, 9300 remain.
        // The flag is cleared first, so the next call ends the break.
        if (Manager.DidPlayerDisconnectAtHalfTime)
        {
            Manager.DidPlayerDisconnectAtHalfTime = false;
            pauseGame = PAUSE_TACTICS;
            pauseStopwatch.Start();
            clientPlug.TacticsPauseFlag();
            return;
        }
        if (pauseGame == PAUSE_TACTICS)
        {
            ApplyTacticalChanges();
            (CurrentlyInHalfTime, doingTactics[0], doingTactics[1]) = (false, false, false);
        }
        // Read before pauseGame is cleared. IsInReplay also catches a replay whose break the
        // branch above has turned into a tactics break.
        bool wasReplay = pauseGame == PAUSE_REPLAY || IsInReplay;
        pauseStopwatch.Reset();
        stopwatch.Start();
        (halfTimePause, pauseGame) = (false, 0);
        if (wasReplay && IsPlaying)
            AdvanceTo(EndReplay());
    }

    public void UserMsgTacticsPause(NetworkConnection connection)
    {
        if (GetPlayerByConnection(connection) is { spectator: false } player && IsPlaying)
            PauseForTactics(player.teamID, isBot: false, player);
    }

    /// <param name="player">None for the computer's side.</param>
    public void PauseForTactics(TeamID side, bool isBot, Player? player)
    {
        // A missing player gives null, which fails the test like 0 does.
        if ((isBot ? botNumChanges : player?.numChanges) is not >= 1)
        {
            Logger("PauseForTactics(): CANNOT PAUSE - Player has reached his tactics pause limit!");
            return;
        }
        (pausingPlayer, pausingTeam, botPausing, pauseAttempted) = (player, side, isBot, true);
        // Nothing is charged yet, because PauseEngine ignores the request if another break is on.
        // Tick charges it through RequestedPauseSuccessful when it finds a tactics break, and
        // drops it when it finds none.
        PauseEngine(pauseTimeTactics, PAUSE_TACTICS, halfTime: false);
    }

    /// <summary>The game server looks at the substitutes first; only what it allows reaches the match.</summary>
    public async void UserMsgTactics(NetworkConnection connection, cTactics? changed, int[]? swappedPlayers)
    {
        if (GetPlayerByConnection(connection) is not { spectator: false } player || !IsPlaying
            || changed is not { inst: not null, lineUp.Length: >= LINEUP_COUNT })
            return;
        int[] swapped = swappedPlayers ?? [];
        // The match may have ended while the server was asked, so IsPlaying is tested again.
        if (!await ValidateSubs(player, swapped) || !IsPlaying)
            return;
        UpdateTeamTactics(player.teamID, changed);
        RecordSubsMade(player.teamID, swapped);
    }

    public void UserMsgTacticsCancel(NetworkConnection connection)
    {
        // The flag is indexed by side, and a spectator has none: his teamID stays UNDEFINED.
        if (GetPlayerByConnection(connection) is not { spectator: false } player)
            return;
        doingTactics[player.homeAway] = false;
        CheckTeamsFinishedTactics();
    }

    /// <summary>A refusal must end the match for nobody, or either player could throw the other one out.</summary>
    private Task<bool> ValidateSubs(Player player, int[] swapped) =>
        Call(DataTitles.fleetSub, () => MatchKey.SignToken(player.uid, awayUID: null),
            new() { ["playerIDs"] = swapped }, static _ => { }, failMatch: false, refusedWords: null,
            "Server error when validating subs.");

    private void PauseEngine(int time, int kind, bool halfTime)
    {
        if (pauseGame != 0)
        {
            // The break stands still until the lost player is back.
            if (kind == PAUSE_DISCONNECT)
                pauseStopwatch.Stop();
            return;
        }
        (pauseTime, pauseGame, halfTimePause) = (time, kind, halfTime);
        // The match clock runs on here, but Tick doesn't play while pauseGame is set. Afterwards
        // Play sees a step above LongestStep and takes StepAfterStall instead, so the match
        // doesn't leap.
        if (kind == PAUSE_DISCONNECT)
            return;
        stopwatch.Stop();
        pauseStopwatch.Restart();
        if (kind != PAUSE_TACTICS)
            return;
        (tactics[0], tactics[1]) = (null, null);
        clientPlug.TacticsPauseFlag();
    }

    private void RequestedPauseSuccessful()
    {
        pauseAttempted = false;
        int side = (int)pausingTeam;
        doingTactics[side] = true;
        // The other side gets the same chance to change, except in a Debug game, where only the
        // asking side is waited for.
        doingTactics[1 - side] |= gameType != GameType.Debug;
        if (botPausing)
            botNumChanges--;
        if (botPausing || pausingPlayer is not { } player)
            return;
        player.numChanges--;
        if (player.conn is { } connection)
            clientPlug.TacticsChangeCount(connection, player.numChanges);
    }

    private void UpdateTeamTactics(TeamID side, cTactics changed)
    {
        doingTactics[(int)side] = false;
        // Entries beyond the first 16 are cut off. ready marks the slot as filled for
        // ApplyTacticalChanges.
        tactics[(int)side] = new cTactics { inst = changed.inst, lineUp = changed.lineUp[..LINEUP_COUNT], ready = true };
        if (pauseGame == PAUSE_TACTICS)
            CheckTeamsFinishedTactics();
        else
            ApplyTacticalChanges();
    }

    private void RecordSubsMade(TeamID side, int[] players) => subsMade[side].AddRange(players);

    private void ApplyTacticalChanges()
    {
        for (int side = 0; side < tactics.Length; side++)
        {
            if (tactics[side] is { ready: true } wanted && !match!.setTeamTactics(wanted, (TeamID)side).success)
                Logger($"The engine refuses the tactics of side {side}.");
            // Emptied even after a refusal, so that the same tactics aren't tried again at the
            // next break.
            tactics[side] = null;
        }
    }

    private void CheckTeamsFinishedTactics()
    {
        if (pauseGame == PAUSE_TACTICS && !doingTactics[0] && !doingTactics[1])
            StartRoutine(UnpauseAfterWait());
    }

    private IEnumerable<Wait> UnpauseAfterWait()
    {
        yield return Wait.RealSeconds(UNPAUSE_WAIT);
        // During the wait the break may have run out or a player may have been lost, so both are
        // tested again.
        if (pauseGame == PAUSE_TACTICS && !IsSomebodyAway)
            UnpauseEngine();
    }

    /// <summary>Nobody here opens a page for it, so the engine helps itself.</summary>
    private void CheckForcedTactics()
    {
        if (match!.tacticsChangeSuggested == 0)
            return;
        match.forceSub = true;
        // Without clearing it, the next tick would force another substitution for the same
        // suggestion.
        match.clearSuggestedTacticsChange();
    }
}
