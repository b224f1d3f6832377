/*
 * Declares the calls that carry match events from the host to its clients. Each call is a pair: a
 * static NetworkCall, which fixes the kind of receiver, the name, the argument types and the
 * lambda to run on arrival, and a public method, which hands that descriptor and the arguments to
 * SendToAll or SendToOne. On arrival the lambda gets the plug and the arguments and passes them to
 * a partial Handle method, or drops them if it is empty. Argument types and order therefore have
 * to agree in the type list, the lambda and the sending method.
 */
using Zavo;

namespace VelderSpace;

/// <summary>
/// The match as host and clients share it. Here stands what the host can tell its clients; what a client does about it
/// stands in the methods that begin with "Handle".
/// </summary>
public sealed partial class ClientPlug : NetworkBehaviour
{
    /// <summary>
    /// The descriptor is static and so belongs to no single plug; the static lambda can capture
    /// nothing, which is why the receiving plug comes in as its first argument. Taking the name
    /// with nameof keeps it equal to the sending method's name when that is renamed.
    /// </summary>
    private static readonly NetworkCall onMatchReplaySkipEvent =
        NetworkCall.Of<ClientPlug, VornSkipEvent?>(
            CallKind.ToAll, nameof(OnMatchReplaySkipEvent), static (plug, skip) => plug.HandleOnMatchReplaySkipEvent(skip));

    /// <summary>
    /// A null skip is sent on as it is, so HandleOnMatchReplaySkipEvent has to be ready for null.
    /// </summary>
    public void OnMatchReplaySkipEvent(VornSkipEvent? skip) => SendToAll(onMatchReplaySkipEvent, skip);

    private static readonly NetworkCall onOtherPlayerWantsToSkip =
        NetworkCall.Of<ClientPlug, VornSkipUpdateEvent?>(
            CallKind.ToAll, nameof(OnOtherPlayerWantsToSkip), static (plug, vote) => plug.HandleOnOtherPlayerWantsToSkip(vote));

    public void OnOtherPlayerWantsToSkip(VornSkipUpdateEvent? vote) => SendToAll(onOtherPlayerWantsToSkip, vote);

    /// <summary>
    /// A call without arguments names only the plug type, and its lambda takes the plug alone; the
    /// arrival itself is the whole message.
    /// </summary>
    private static readonly NetworkCall keepAlive =
        NetworkCall.Of<ClientPlug>(CallKind.ToAll, nameof(KeepAlive), static plug => plug.HandleKeepAlive());

    public void KeepAlive() => SendToAll(keepAlive);

    private static readonly NetworkCall opponentFound =
        NetworkCall.Of<ClientPlug>(CallKind.ToAll, nameof(OpponentFound), static plug => plug.HandleOpponentFound());

    public void OpponentFound() => SendToAll(opponentFound);

    private static readonly NetworkCall startMatch =
        NetworkCall.Of<ClientPlug>(CallKind.ToAll, nameof(StartMatch), static plug => plug.HandleStartMatch());

    public void StartMatch() => SendToAll(startMatch);

    private static readonly NetworkCall cancelAccepted =
        NetworkCall.Of<ClientPlug>(CallKind.ToAll, nameof(CancelAccepted), static plug => plug.HandleCancelAccepted());

    public void CancelAccepted() => SendToAll(cancelAccepted);

    /// <summary>
    /// The lambda drops the time, so the arrival of this call changes nothing on the client. The
    /// float must stay in the type list all the same, because ServerLiveTime sends one. A reaction
    /// would need a lambda that names both parameters and passes the time on.
    /// </summary>
    private static readonly NetworkCall serverLiveTime =
        NetworkCall.Of<ClientPlug, float>(CallKind.ToAll, nameof(ServerLiveTime), static (_, _) => { });

    public void ServerLiveTime(float matchTime) => SendToAll(serverLiveTime, matchTime);

    /// <summary>
    /// Among the calls that carry a byte array, this is the one whose lambda passes it to a
    /// handler. Nothing here reads the bytes, so their layout is a matter between the caller and
    /// HandleMinorityReport.
    /// </summary>
    private static readonly NetworkCall minorityReport =
        NetworkCall.Of<ClientPlug, byte[]?>(
            CallKind.ToAll, nameof(MinorityReport), static (plug, bytes) => plug.HandleMinorityReport(bytes));

    public void MinorityReport(byte[]? bytes) => SendToAll(minorityReport, bytes);

    /// <summary>
    /// This call and the three after it go to all clients, and each has a twin ending in _Target
    /// for a single connection. The twins are separate descriptors with lambdas of their own, so a
    /// reaction given to one does not come with the other.
    /// </summary>
    private static readonly NetworkCall interactionChain =
        NetworkCall.Of<ClientPlug, byte[]?>(CallKind.ToAll, nameof(InteractionChain), static (_, _) => { });

    public void InteractionChain(byte[]? bytes) => SendToAll(interactionChain, bytes);

    private static readonly NetworkCall interactionPhase =
        NetworkCall.Of<ClientPlug, byte[]?>(CallKind.ToAll, nameof(InteractionPhase), static (_, _) => { });

    public void InteractionPhase(byte[]? bytes) => SendToAll(interactionPhase, bytes);

    private static readonly NetworkCall interactionPause =
        NetworkCall.Of<ClientPlug, byte[]?>(CallKind.ToAll, nameof(InteractionPause), static (_, _) => { });

    public void InteractionPause(byte[]? bytes) => SendToAll(interactionPause, bytes);

    private static readonly NetworkCall interactionPauseResult =
        NetworkCall.Of<ClientPlug, byte[]?>(CallKind.ToAll, nameof(InteractionPauseResult), static (_, _) => { });

    public void InteractionPauseResult(byte[]? bytes) => SendToAll(interactionPauseResult, bytes);

    /// <summary>
    /// TeamID comes before int because ReceiveEmote sends them in that order and the lambda takes
    /// them so. As the call goes to all, the sender travels along to tell the handler whose emote
    /// it is.
    /// </summary>
    private static readonly NetworkCall receiveEmote =
        NetworkCall.Of<ClientPlug, TeamID, int>(
            CallKind.ToAll, nameof(ReceiveEmote), static (plug, sender, emote) => plug.HandleReceiveEmote(sender, emote));

    public void ReceiveEmote(TeamID sender, int emote) => SendToAll(receiveEmote, sender, emote);

    private static readonly NetworkCall goalScoredData =
        NetworkCall.Of<ClientPlug, byte[]?>(CallKind.ToAll, nameof(GoalScoredData), static (_, _) => { });

    public void GoalScoredData(byte[]? bytes) => SendToAll(goalScoredData, bytes);

    /// <summary>
    /// The three debug calls, for points, lines and logs, are sent like any other call but are
    /// dropped on arrival by their empty lambdas.
    /// </summary>
    private static readonly NetworkCall serverDebugPoints =
        NetworkCall.Of<ClientPlug, byte[]?>(CallKind.ToAll, nameof(ServerDebugPoints), static (_, _) => { });

    public void ServerDebugPoints(byte[]? bytes) => SendToAll(serverDebugPoints, bytes);

    private static readonly NetworkCall serverDebugLines =
        NetworkCall.Of<ClientPlug, byte[]?>(CallKind.ToAll, nameof(ServerDebugLines), static (_, _) => { });

    public void ServerDebugLines(byte[]? bytes) => SendToAll(serverDebugLines, bytes);

    private static readonly NetworkCall serverDebugLogs =
        NetworkCall.Of<ClientPlug, byte[]?>(CallKind.ToAll, nameof(ServerDebugLogs), static (_, _) => { });

    public void ServerDebugLogs(byte[]? bytes) => SendToAll(serverDebugLogs, bytes);

    /// <summary>
    /// The single discard is the plug, since no argument follows; the empty lambdas of calls with
    /// one argument need two discards.
    /// </summary>
    private static readonly NetworkCall showTaunt =
        NetworkCall.Of<ClientPlug>(CallKind.ToAll, nameof(ShowTaunt), static _ => { });

    public void ShowTaunt() => SendToAll(showTaunt);

    private static readonly NetworkCall spectatorReady =
        NetworkCall.Of<ClientPlug>(CallKind.ToAll, nameof(SpectatorReady), static plug => plug.HandleSpectatorReady());

    public void SpectatorReady() => SendToAll(spectatorReady);

    /// <summary>
    /// The departure is told to all clients, whereas OpponentReconnected, the news of the return,
    /// goes to the owner alone.
    /// </summary>
    private static readonly NetworkCall opponentLeft =
        NetworkCall.Of<ClientPlug>(CallKind.ToAll, nameof(OpponentLeft), static plug => plug.HandleOpponentLeft());

    public void OpponentLeft() => SendToAll(opponentLeft);

    private static readonly NetworkCall endMatchDueToReconnectTimeout =
        NetworkCall.Of<ClientPlug>(
            CallKind.ToAll, nameof(EndMatchDueToReconnectTimeout), static plug => plug.HandleEndMatchDueToReconnectTimeout());

    public void EndMatchDueToReconnectTimeout() => SendToAll(endMatchDueToReconnectTimeout);

    private static readonly NetworkCall endMatchDueToTutorialQuit =
        NetworkCall.Of<ClientPlug>(
            CallKind.ToAll, nameof(EndMatchDueToTutorialQuit), static plug => plug.HandleEndMatchDueToTutorialQuit());

    public void EndMatchDueToTutorialQuit() => SendToAll(endMatchDueToTutorialQuit);

    /// <summary>
    /// Both texts are nullable strings, so the compiler would not notice if they were swapped. Keep
    /// errorBasic before errorDetails in the lambda and in the sending method, and expect null for
    /// either in the handler.
    /// </summary>
    private static readonly NetworkCall matchErrorReported =
        NetworkCall.Of<ClientPlug, string?, string?>(
            CallKind.ToAll, nameof(MatchErrorReported),
            static (plug, errorBasic, errorDetails) => plug.HandleMatchErrorReported(errorBasic, errorDetails));

    public void MatchErrorReported(string? errorBasic, string? errorDetails) =>
        SendToAll(matchErrorReported, errorBasic, errorDetails);

    private static readonly NetworkCall tacticsPauseFlag =
        NetworkCall.Of<ClientPlug>(CallKind.ToAll, nameof(TacticsPauseFlag), static plug => plug.HandleTacticsPauseFlag());

    public void TacticsPauseFlag() => SendToAll(tacticsPauseFlag);

    /// <summary>
    /// The stage is sent to all but dropped on arrival. SetMatchAsTutorial is a different call: it
    /// goes to one connection, carries no stage and does reach a handler.
    /// </summary>
    private static readonly NetworkCall setTutorial =
        NetworkCall.Of<ClientPlug, int>(CallKind.ToAll, nameof(SetTutorial), static (_, _) => { });

    public void SetTutorial(int stage) => SendToAll(setTutorial, stage);

    private static readonly NetworkCall pingAllTest =
        NetworkCall.Of<ClientPlug, string?>(CallKind.ToAll, nameof(PingAllTest), static (_, _) => { });

    public void PingAllTest(string? text) => SendToAll(pingAllTest, text);

    private static readonly NetworkCall clearSkipsOnNewMatch =
        NetworkCall.Of<ClientPlug>(
            CallKind.ToAll, nameof(ClearSkipsOnNewMatch), static plug => plug.HandleClearSkipsOnNewMatch());

    public void ClearSkipsOnNewMatch() => SendToAll(clearSkipsOnNewMatch);

    /// <summary>
    /// With the kind ToOne, the sending method takes a connection that picks the receiver. The
    /// connection is no argument of the call, so neither the type list nor the lambda mentions it:
    /// FoundOpp takes two parameters, but only the opponent, which may be null, reaches
    /// HandleFoundOpp.
    /// </summary>
    private static readonly NetworkCall foundOpp =
        NetworkCall.Of<ClientPlug, TeamData?>(
            CallKind.ToOne, nameof(FoundOpp), static (plug, opponent) => plug.HandleFoundOpp(opponent));

    public void FoundOpp(NetworkConnection connection, TeamData? opponent) => SendToOne(foundOpp, connection, opponent);

    private static readonly NetworkCall sendLog =
        NetworkCall.Of<ClientPlug, string?>(CallKind.ToOne, nameof(SendLog), static (_, _) => { });

    public void SendLog(NetworkConnection connection, string? line) => SendToOne(sendLog, connection, line);

    private static readonly NetworkCall setMatchAsTutorial =
        NetworkCall.Of<ClientPlug>(
            CallKind.ToOne, nameof(SetMatchAsTutorial), static plug => plug.HandleSetMatchAsTutorial());

    public void SetMatchAsTutorial(NetworkConnection connection) => SendToOne(setMatchAsTutorial, connection);

    /// <summary>
    /// With the kind ToOwner, the receiver follows from who owns this object, so the sending method
    /// asks for no connection and passes null in its place. Kind and null belong together: if the
    /// kind became ToOne, the method would need a connection from its caller, as FoundOpp does.
    /// MatchResumePostDisconnect is built the same way.
    /// </summary>
    private static readonly NetworkCall opponentReconnected =
        NetworkCall.Of<ClientPlug>(
            CallKind.ToOwner, nameof(OpponentReconnected), static plug => plug.HandleOpponentReconnected());

    public void OpponentReconnected() => SendToOne(opponentReconnected, null);

    private static readonly NetworkCall matchResumePostDisconnect =
        NetworkCall.Of<ClientPlug>(
            CallKind.ToOwner, nameof(MatchResumePostDisconnect), static plug => plug.HandleMatchResumePostDisconnect());

    public void MatchResumePostDisconnect() => SendToOne(matchResumePostDisconnect, null);

    /// <summary>
    /// Easily confused with rejoinedMatch below, which differs by two letters. This one also
    /// carries the spectating flag, while that one sends the game type alone, and each has its own
    /// handler.
    /// </summary>
    private static readonly NetworkCall rejoinMatch =
        NetworkCall.Of<ClientPlug, GameType, bool>(
            CallKind.ToOne, nameof(RejoinMatch),
            static (plug, gameType, spectating) => plug.HandleRejoinMatch(gameType, spectating));

    public void RejoinMatch(NetworkConnection connection, GameType gameType, bool spectating) =>
        SendToOne(rejoinMatch, connection, gameType, spectating);

    private static readonly NetworkCall rejoinedMatch =
        NetworkCall.Of<ClientPlug, GameType>(
            CallKind.ToOne, nameof(RejoinedMatch), static (plug, gameType) => plug.HandleRejoinedMatch(gameType));

    public void RejoinedMatch(NetworkConnection connection, GameType gameType) =>
        SendToOne(rejoinedMatch, connection, gameType);

    /// <summary>
    /// The name differs from that of the call to all because the two are told apart by name and
    /// descriptor, not by overload. The same holds for the other calls ending in _Target, and their
    /// empty lambdas drop the bytes too.
    /// </summary>
    private static readonly NetworkCall interactionChain_Target =
        NetworkCall.Of<ClientPlug, byte[]?>(CallKind.ToOne, nameof(InteractionChain_Target), static (_, _) => { });

    public void InteractionChain_Target(NetworkConnection connection, byte[]? bytes) =>
        SendToOne(interactionChain_Target, connection, bytes);

    private static readonly NetworkCall interactionPhase_Target =
        NetworkCall.Of<ClientPlug, byte[]?>(CallKind.ToOne, nameof(InteractionPhase_Target), static (_, _) => { });

    public void InteractionPhase_Target(NetworkConnection connection, byte[]? bytes) =>
        SendToOne(interactionPhase_Target, connection, bytes);

    private static readonly NetworkCall interactionPause_Target =
        NetworkCall.Of<ClientPlug, byte[]?>(CallKind.ToOne, nameof(InteractionPause_Target), static (_, _) => { });

    public void InteractionPause_Target(NetworkConnection connection, byte[]? bytes) =>
        SendToOne(interactionPause_Target, connection, bytes);

    private static readonly NetworkCall interactionPauseResult_Target =
        NetworkCall.Of<ClientPlug, byte[]?>(CallKind.ToOne, nameof(InteractionPauseResult_Target), static (_, _) => { });

    public void InteractionPauseResult_Target(NetworkConnection connection, byte[]? bytes) =>
        SendToOne(interactionPauseResult_Target, connection, bytes);

    private static readonly NetworkCall goalScoredData_Target =
        NetworkCall.Of<ClientPlug, byte[]?>(CallKind.ToOne, nameof(GoalScoredData_Target), static (_, _) => { });

    public void GoalScoredData_Target(NetworkConnection connection, byte[]? bytes) =>
        SendToOne(goalScoredData_Target, connection, bytes);

    /// <summary>
    /// Both numbers are int, so a swap would compile and turn the score round. At 2 to 1 for the
    /// home side, ScoreSync(connection, 2, 1) has to arrive as HandleScoreSync(2, 1).
    /// </summary>
    private static readonly NetworkCall scoreSync =
        NetworkCall.Of<ClientPlug, int, int>(
            CallKind.ToOne, nameof(ScoreSync), static (plug, home, away) => plug.HandleScoreSync(home, away));

    public void ScoreSync(NetworkConnection connection, int home, int away) => SendToOne(scoreSync, connection, home, away);

    /// <summary>
    /// The refusal names the game type, so the handler can tell which kind of match was meant;
    /// SpectatorLimit below carries nothing.
    /// </summary>
    private static readonly NetworkCall disallowJoin =
        NetworkCall.Of<ClientPlug, GameType>(
            CallKind.ToOne, nameof(DisallowJoin), static (plug, gameType) => plug.HandleDisallowJoin(gameType));

    public void DisallowJoin(NetworkConnection connection, GameType gameType) =>
        SendToOne(disallowJoin, connection, gameType);

    private static readonly NetworkCall spectatorLimit =
        NetworkCall.Of<ClientPlug>(CallKind.ToOne, nameof(SpectatorLimit), static plug => plug.HandleSpectatorLimit());

    public void SpectatorLimit(NetworkConnection connection) => SendToOne(spectatorLimit, connection);

    /// <summary>
    /// The result goes to one connection per call, so two clients take two calls, and each may be
    /// given a result of its own. A null result is passed on to HandleMatchEnd.
    /// </summary>
    private static readonly NetworkCall matchEnd =
        NetworkCall.Of<ClientPlug, ResultData?>(
            CallKind.ToOne, nameof(MatchEnd), static (plug, result) => plug.HandleMatchEnd(result));

    public void MatchEnd(NetworkConnection connection, ResultData? result) => SendToOne(matchEnd, connection, result);

    /// <summary>
    /// The count is sent as it is, without a range check, so zero reaches the handler like any
    /// other number.
    /// </summary>
    private static readonly NetworkCall tacticsChangeCount =
        NetworkCall.Of<ClientPlug, int>(
            CallKind.ToOne, nameof(TacticsChangeCount), static (plug, count) => plug.HandleTacticsChangeCount(count));

    public void TacticsChangeCount(NetworkConnection connection, int count) =>
        SendToOne(tacticsChangeCount, connection, count);

    private static readonly NetworkCall pingTest =
        NetworkCall.Of<ClientPlug, string?>(CallKind.ToOne, nameof(PingTest), static (_, _) => { });

    public void PingTest(NetworkConnection connection, string? text) => SendToOne(pingTest, connection, text);

    /// <summary>
    /// Each lambda above that is not empty calls one of these. As partial void methods without an
    /// access modifier they may stay without a body; the compiler then removes the call, and the
    /// lambda does nothing. A body must repeat the parameter types given here, and a new call that
    /// needs a reaction needs its declaration in this list.
    /// </summary>
    partial void HandleOnMatchReplaySkipEvent(VornSkipEvent? skip);
    partial void HandleOnOtherPlayerWantsToSkip(VornSkipUpdateEvent? vote);
    partial void HandleKeepAlive();
    partial void HandleOpponentFound();
    partial void HandleStartMatch();
    partial void HandleCancelAccepted();
    partial void HandleMinorityReport(byte[]? bytes);
    partial void HandleReceiveEmote(TeamID sender, int emote);
    partial void HandleSpectatorReady();
    partial void HandleOpponentLeft();
    partial void HandleEndMatchDueToReconnectTimeout();
    partial void HandleEndMatchDueToTutorialQuit();
    partial void HandleMatchErrorReported(string? errorBasic, string? errorDetails);
    partial void HandleTacticsPauseFlag();
    partial void HandleClearSkipsOnNewMatch();
    partial void HandleFoundOpp(TeamData? opponent);
    partial void HandleSetMatchAsTutorial();
    partial void HandleOpponentReconnected();
    partial void HandleMatchResumePostDisconnect();
    partial void HandleRejoinMatch(GameType gameType, bool spectating);
    partial void HandleRejoinedMatch(GameType gameType);
    partial void HandleScoreSync(int home, int away);
    partial void HandleDisallowJoin(GameType gameType);
    partial void HandleSpectatorLimit();
    partial void HandleMatchEnd(ResultData? result);
    partial void HandleTacticsChangeCount(int count);
}
