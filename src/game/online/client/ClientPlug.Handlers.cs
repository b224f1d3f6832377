/*
 * Moves a client through a match as the host calls: opponent, scene, start, interruptions, skips
 * and end. HandleFoundOpp stores the opponent and asks for the fixture, LoadMatchScene waits until
 * that is there, and HandleStartMatch lifts any hold. The handlers share their flags with the
 * frame updates and the reconnecting code, and Clear resets most of them between matches.
 * IsPlaying and hasResult decide whether several of the late calls still count.
 */
using ME.MatchdayEvent;
using Zavo;
using Debug = Zavo.Debug;
using PlayerData = Zavo.PlayerData;

namespace VelderSpace;

// What a client does when the host calls.
public sealed partial class ClientPlug
{
    /// <summary>The result is known; what remains is to show it.</summary>
    private bool hasResult;

    /// <summary>
    /// OnUpdate compares this time with Now. If the last call came at 100.0 s and it is 104.5 s,
    /// the silence is 4500 ms, which is over the limit of 4000.
    /// </summary>
    partial void HandleKeepAlive() => lastKeepAliveReceived = Now;

    partial void HandleFoundOpp(TeamData? opponent)
    {
        // Only now, since a host whose first player leaves takes no second one, who would then look for it in vain.
        if (isHostNew)
        {
            EndMatchAbrupt(Translation.GetText("online-connection-lost"));
            return;
        }
        // A host that can compare them has refused the match itself.
        if (connectionToServer?.Version != Manager.Version)
        {
            EndMatchAbrupt(ServerSide.DifferentVersions);
            return;
        }
        // A host that takes a player back tells him again.
        if (opponent == null || !IsPlaying || IsInMatchScene)
            return;
        opponentTeamData = opponent;
        matchdayLoader!.SetOppTeamData(opponent);
        // Done before the fixture is requested, since OnlineFixture.Complete looks up the players'
        // names in StaticData by their id. A missing list or empty entries are passed over.
        foreach (PlayerData record in opponent.PlayerData?.OfType<PlayerData>() ?? [])
            StaticData.AddPlayerData(record);
        Hub.events.Emit(new OpponentFoundEvent(opponent));
        localPlayer?.RequestFixtureInfo();
    }

    partial void HandleOpponentFound() => LoadMatchScene();

    partial void HandleSpectatorReady() => LoadMatchScene();

    partial void HandleStartMatch()
    {
        // GoOn also serves the first start: with nothing waiting, it only resets the disconnection
        // state.
        Hub.SetMultiplayerMatchReady(true);
        GoOn();
    }

    partial void HandleOpponentLeft()
    {
        if (!IsPlaying || hasResult || !IsInMatchScene)
            return;
        (DisconnectionUI.disconnectionState, isOpponentBack) = (CurrentDisconnectionState.WaitingForReconnection, false);
        // Hold stops a routine that is already waiting, so another loss counts from zero again.
        Hold(WaitForOpponent());
    }

    partial void HandleOpponentReconnected()
    {
        // The match still stands. This only changes what WaitForOpponent shows; HandleStartMatch
        // lets play go on.
        isOpponentBack = true;
        DisconnectionUI.SetPlayerReconnected();
    }

    partial void HandleMatchResumePostDisconnect() => DisconnectionUI.OnMatchResumed();

    partial void HandleScoreSync(int home, int away) => hostsScore = (home, away);

    partial void HandleMinorityReport(byte[]? bytes)
    {
        if (bytes != null && cMatch.instance != null)
            received.UnsquishMinorityReport(bytes);
    }

    partial void HandleReceiveEmote(TeamID sender, int emote) =>
        Hub.uiEvents.Emit(new MatchDayEmoteRecievedEvent(emote, sender));

    partial void HandleTacticsPauseFlag()
    {
        // Now counts seconds and the pause is in milliseconds: 30000 would set the end 30 s ahead.
        // Until then FollowHost keeps to normal speed.
        intervalEnd = Now + ME.ServerSide.pauseTimeHalfTime / 1000.0;
        Hub.events.Emit(new TacticsOpen());
    }

    partial void HandleTacticsChangeCount(int count) => Hub.events.Emit(new TacticsChangeCount(count));

    partial void HandleOnMatchReplaySkipEvent(VornSkipEvent? skip)
    {
        if (skip != null)
            VornSkip.Instance.AddSkipFromServer(skip.ID, skip.StartTime, skip.EndTime);
    }

    partial void HandleOnOtherPlayerWantsToSkip(VornSkipUpdateEvent? vote)
    {
        if (vote?.playerID == null)
            return;
        VornSkip.Instance.OnSkipInput(vote.playerID, vote.skipID, isLocalUser: false);
        VornSkipUI.Instance?.UpdateSkipUI();
    }

    partial void HandleClearSkipsOnNewMatch()
    {
        // A host that begins a new match while this client is in the middle of one no longer knows
        // the old one. The next HandleFoundOpp then ends it here.
        isHostNew = IsPlaying && IsInMatchScene && !hasResult;
        VornSkip.Instance.OnNewMatch();
    }

    partial void HandleRejoinMatch(GameType gameType, bool spectating)
    {
        (rejoining, currentGameType, this.spectating) = (true, gameType, spectating);
        DisconnectionUI.disconnectionState = CurrentDisconnectionState.SyncingWithMatch;
        DisconnectionUI.SetPlayerReconnected();
        // Afterwards justRejoinedStates lets TakeState adopt the next number it gets. If 57
        // arrives while 12 was expected, 57 is applied and 58 is next.
        if (!IsInMatchScene)
            LoadMatchScene();
        (justRejoinedStates, rejoining) = (true, false);
    }

    partial void HandleRejoinedMatch(GameType gameType)
    {
        if (!rejoining)
            return;
        currentGameType = gameType;
        if (IsInMatchScene)
            rejoining = false;
        else
            LoadMatchScene();
    }

    partial void HandleDisallowJoin(GameType gameType)
    {
        if (gameType != GameType.Exhibition)
            EndMatchAbrupt("Your not allowed to join his match.");
    }

    partial void HandleSpectatorLimit() => EndMatchAbrupt("Spectactor limit has been reached for this match.");

    partial void HandleSetMatchAsTutorial() => ZavoController.launchTutorial = true;

    partial void HandleCancelAccepted() => Manager.DisconnectThisClient();

    partial void HandleMatchErrorReported(string? errorBasic, string? errorDetails)
    {
        Debug.LogError($"ClientPlug: MatchErrorReported() - errorBasic: {errorBasic} - errorDetails: {errorDetails}");
        EndMatchAbrupt(errorBasic ?? "");
    }

    /// <summary>This machine may still be showing the last seconds. Then the result waits for them.</summary>
    partial void HandleMatchEnd(ResultData? result)
    {
        if (!IsPlaying || hasResult)
            return;
        // From here on a lost line or a leaving opponent no longer holds the match, and a second
        // result is ignored.
        hasResult = true;
        NoteMatch(isRunning: false);
        matchdayLoader!.TakeResult(result ?? new ResultData());
    }

    partial void HandleEndMatchDueToReconnectTimeout()
    {
        if (!hasResult || matchdayLoader == null)
        {
            EndMatchAbrupt(Translation.GetText("online-opponent-gone-early"));
            return;
        }
        // The host's score has to be in the match statistics before EndEarly closes the match.
        waiting?.Stop();
        DisconnectionUI.Hide();
        TakeHostsScore();
        matchdayLoader.EndEarly(Translation.GetText("online-opponent-gone"));
    }

    partial void HandleEndMatchDueToTutorialQuit() => EndMatchAbrupt("");
}
