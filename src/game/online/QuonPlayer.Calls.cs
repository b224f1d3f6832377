/*
 * Carries a client's requests to the host as network commands. Each request is a pair: a static
 * NetworkCall, which ties a name and argument types to a lambda, and a public method that gives
 * this call and its arguments to SendCommand. When a command is carried out, the lambda hands the
 * arguments to the matching Handle method of the player. ClientPlug sends the main ones in a fixed
 * order: the introduction, the fixture request once an opponent is known, the acceptance in the
 * match scene, and the completed setup when the loaders are done.
 */
namespace VelderSpace;

/// <summary>One client of a match. Here stands what a client can ask of the host.</summary>
public sealed partial class QuonPlayer : NetworkBehaviour
{
    /// <summary>
    /// The static lambda captures nothing and gets its player as an argument, so this one field
    /// serves every QuonPlayer. The name comes from the public method through nameof, so renaming
    /// that method also changes the name under which the call is created.
    /// </summary>
    private static readonly NetworkCall userMsgCancel =
        NetworkCall.Of<QuonPlayer>(CallKind.Command, nameof(UserMsgCancel), static player => player.HandleUserMsgCancel());

    /// <summary>
    /// Sending this doesn't close the line. The client disconnects in
    /// ClientPlug.HandleCancelAccepted, when the host calls that.
    /// </summary>
    public void UserMsgCancel() => SendCommand(userMsgCancel);

    private static readonly NetworkCall userMsgGetFixture =
        NetworkCall.Of<QuonPlayer>(
            CallKind.Command, nameof(UserMsgGetFixture), static player => player.HandleUserMsgGetFixture());

    public void UserMsgGetFixture() => SendCommand(userMsgGetFixture);

    /// <summary>
    /// The types after QuonPlayer are those of the lambda's other parameters, in order: string? is
    /// randomID and bool is tacticsForced. A new argument has to be added in the same place here,
    /// in the lambda, in SendCommand and in the handler.
    /// </summary>
    private static readonly NetworkCall userMsgTacticsPause =
        NetworkCall.Of<QuonPlayer, string?, bool>(
            CallKind.Command, nameof(UserMsgTacticsPause),
            static (player, randomID, tacticsForced) => player.HandleUserMsgTacticsPause(randomID, tacticsForced));

    public void UserMsgTacticsPause(string? randomID, bool tacticsForced) =>
        SendCommand(userMsgTacticsPause, randomID, tacticsForced);

    /// <summary>
    /// Both arguments may be null, so a request can carry changed tactics, swapped players, both or
    /// neither.
    /// </summary>
    private static readonly NetworkCall userMsgTactics =
        NetworkCall.Of<QuonPlayer, cTactics?, int[]?>(
            CallKind.Command, nameof(UserMsgTactics),
            static (player, changed, swappedPlayers) => player.HandleUserMsgTactics(changed, swappedPlayers));

    public void UserMsgTactics(cTactics? changed, int[]? swappedPlayers) =>
        SendCommand(userMsgTactics, changed, swappedPlayers);

    private static readonly NetworkCall userMsgTacticsCancel =
        NetworkCall.Of<QuonPlayer>(
            CallKind.Command, nameof(UserMsgTacticsCancel), static player => player.HandleUserMsgTacticsCancel());

    public void UserMsgTacticsCancel() => SendCommand(userMsgTacticsCancel);

    private static readonly NetworkCall userMsgSetupComplete =
        NetworkCall.Of<QuonPlayer>(
            CallKind.Command, nameof(UserMsgSetupComplete), static player => player.HandleUserMsgSetupComplete());

    /// <summary>
    /// ClientPlug.OnUpdate sends this once per match, when the loaders are complete and the match
    /// is ready or being rejoined, but not for a replay. From then on it also measures how long the
    /// host has been silent.
    /// </summary>
    public void UserMsgSetupComplete() => SendCommand(userMsgSetupComplete);

    private static readonly NetworkCall userMsgKeepAlive =
        NetworkCall.Of<QuonPlayer>(
            CallKind.Command, nameof(UserMsgKeepAlive), static player => player.HandleUserMsgKeepAlive());

    /// <summary>
    /// Goes from client to host only. ClientPlug judges its own connection by what the host sends,
    /// so sending this doesn't clear badConnection.
    /// </summary>
    public void UserMsgKeepAlive() => SendCommand(userMsgKeepAlive);

    private static readonly NetworkCall sendEmote =
        NetworkCall.Of<QuonPlayer, int>(
            CallKind.Command, nameof(SendEmote), static (player, emote) => player.HandleSendEmote(emote));

    public void SendEmote(int emote) => SendCommand(sendEmote, emote);

    /// <summary>
    /// The first three arguments share the type string?, so a swap among them would still build.
    /// Check their order by eye in the lambda, the sender and the handler.
    /// </summary>
    private static readonly NetworkCall initialPlayerData =
        NetworkCall.Of<QuonPlayer, string?, string?, string?, GameType, bool, float>(
            CallKind.Command, nameof(InitialPlayerData),
            static (player, clientUID, clientToken, clubID, gameType, forceBotMatch, matchTime) =>
                player.HandleInitialPlayerData(clientUID, clientToken, clubID, gameType, forceBotMatch, matchTime));

    /// <summary>
    /// SetLocalPlayer sends this for all but friendly matches, after it has waited for the sign-in
    /// to be renewed, and only if the player is still the local one. It fills clubID with the club
    /// name that ClubNames.Shown returns, and matchTime with the match length in minutes.
    /// </summary>
    public void InitialPlayerData(
        string? clientUID, string? clientToken, string? clubID, GameType gameType, bool forceBotMatch, float matchTime) =>
        SendCommand(initialPlayerData, clientUID, clientToken, clubID, gameType, forceBotMatch, matchTime);

    private static readonly NetworkCall initialClanPlayerData =
        NetworkCall.Of<QuonPlayer, string?, string?, string?, GameType, bool, float, string?>(
            CallKind.Command, nameof(InitialClanPlayerData),
            static (player, clientUID, clientToken, clubID, gameType, forceBotMatch, matchTime, clanTicketID) =>
                player.HandleInitialClanPlayerData(
                    clientUID, clientToken, clubID, gameType, forceBotMatch, matchTime, clanTicketID));

    /// <summary>
    /// The introduction for a friendly match. Here clanTicketID is the ticket that was given to
    /// StartOnlineMatch, and SetLocalPlayer passes false for forceBotMatch whatever was prepared.
    /// </summary>
    public void InitialClanPlayerData(
        string? clientUID, string? clientToken, string? clubID, GameType gameType, bool forceBotMatch, float matchTime,
        string? clanTicketID) =>
        SendCommand(initialClanPlayerData, clientUID, clientToken, clubID, gameType, forceBotMatch, matchTime, clanTicketID);

    private static readonly NetworkCall requestFixtureInfo =
        NetworkCall.Of<QuonPlayer>(
            CallKind.Command, nameof(RequestFixtureInfo), static player => player.HandleRequestFixtureInfo());

    /// <summary>
    /// Asked only after HandleFoundOpp has stored the opponent, because TakeFixture drops a fixture
    /// that arrives while opponentTeamData is null.
    /// </summary>
    public void RequestFixtureInfo() => SendCommand(requestFixtureInfo);

    private static readonly NetworkCall fixtureAccepted =
        NetworkCall.Of<QuonPlayer>(
            CallKind.Command, nameof(FixtureAccepted), static player => player.HandleFixtureAccepted());

    /// <summary>
    /// OnUpdate sends this on the first frame in which the match scene and its SeController exist.
    /// Its hasAccepted flag keeps the next frames from sending it again until the state is reset.
    /// </summary>
    public void FixtureAccepted() => SendCommand(fixtureAccepted);

    private static readonly NetworkCall askServerForLatestStates =
        NetworkCall.Of<QuonPlayer, bool, int>(
            CallKind.Command, nameof(AskServerForLatestStates),
            static (player, leftDuringPause, nextPauseID) => player.HandleAskServerForLatestStates(leftDuringPause, nextPauseID));

    public void AskServerForLatestStates(bool leftDuringPause, int nextPauseID) =>
        SendCommand(askServerForLatestStates, leftDuringPause, nextPauseID);

    /// <summary>
    /// With object? as the argument type, the build can't check what is sent. Sender and handler
    /// have to agree on the run-time type themselves.
    /// </summary>
    private static readonly NetworkCall sendMatchInput =
        NetworkCall.Of<QuonPlayer, object?>(
            CallKind.Command, nameof(SendMatchInput), static (player, input) => player.HandleSendMatchInput(input));

    public void SendMatchInput(object? input) => SendCommand(sendMatchInput, input);

    /// <summary>
    /// Shots, passes, long passes and dribbles each have a call of their own, so the kind of input
    /// is known from the handler that runs and needn't be read from the object.
    /// </summary>
    private static readonly NetworkCall sendMatchInputShoot =
        NetworkCall.Of<QuonPlayer, object?>(
            CallKind.Command, nameof(SendMatchInputShoot), static (player, input) => player.HandleSendMatchInputShoot(input));

    public void SendMatchInputShoot(object? input) => SendCommand(sendMatchInputShoot, input);

    private static readonly NetworkCall sendMatchInputPass =
        NetworkCall.Of<QuonPlayer, object?>(
            CallKind.Command, nameof(SendMatchInputPass), static (player, input) => player.HandleSendMatchInputPass(input));

    public void SendMatchInputPass(object? input) => SendCommand(sendMatchInputPass, input);

    private static readonly NetworkCall sendMatchInputLongPass =
        NetworkCall.Of<QuonPlayer, object?>(
            CallKind.Command, nameof(SendMatchInputLongPass),
            static (player, input) => player.HandleSendMatchInputLongPass(input));

    public void SendMatchInputLongPass(object? input) => SendCommand(sendMatchInputLongPass, input);

    private static readonly NetworkCall sendMatchInputDribble =
        NetworkCall.Of<QuonPlayer, object?>(
            CallKind.Command, nameof(SendMatchInputDribble), static (player, input) => player.HandleSendMatchInputDribble(input));

    public void SendMatchInputDribble(object? input) => SendCommand(sendMatchInputDribble, input);

    private static readonly NetworkCall sendTutorialInfo =
        NetworkCall.Of<QuonPlayer, int>(
            CallKind.Command, nameof(SendTutorialInfo), static (player, stage) => player.HandleSendTutorialInfo(stage));

    public void SendTutorialInfo(int stage) => SendCommand(sendTutorialInfo, stage);

    private static readonly NetworkCall sendSkippableReplayInput =
        NetworkCall.Of<QuonPlayer, int, string?>(
            CallKind.Command, nameof(SendSkippableReplayInput),
            static (player, skipID, playerKey) => player.HandleSendSkippableReplayInput(skipID, playerKey));

    /// <summary>
    /// Sent by the listener that ClientPlug.ListenToMatch adds, with the vote's playerID as
    /// playerKey. A vote doesn't end the replay by itself: OfferSkip does so once HasBeenSkipped is
    /// true for the current skip.
    /// </summary>
    public void SendSkippableReplayInput(int skipID, string? playerKey) =>
        SendCommand(sendSkippableReplayInput, skipID, playerKey);

    private static readonly NetworkCall onPlayerQuitTutorial =
        NetworkCall.Of<QuonPlayer>(
            CallKind.Command, nameof(OnPlayerQuitTutorial), static player => player.HandleOnPlayerQuitTutorial());

    /// <summary>
    /// Only tells the host. The client's match is ended by HandleEndMatchDueToTutorialQuit, not by
    /// this call.
    /// </summary>
    public void OnPlayerQuitTutorial() => SendCommand(onPlayerQuitTutorial);

    /// <summary>
    /// The lambdas above call these. A partial method without a return value may go without a body,
    /// and then the language drops the call to it, so such a command would have no effect.
    /// </summary>
    partial void HandleUserMsgCancel();
    partial void HandleUserMsgGetFixture();
    partial void HandleUserMsgTacticsPause(string? randomID, bool tacticsForced);
    partial void HandleUserMsgTactics(cTactics? changed, int[]? swappedPlayers);
    partial void HandleUserMsgTacticsCancel();
    partial void HandleUserMsgSetupComplete();
    partial void HandleUserMsgKeepAlive();
    partial void HandleSendEmote(int emote);
    partial void HandleInitialPlayerData(
        string? clientUID, string? clientToken, string? clubID, GameType gameType, bool forceBotMatch, float matchTime);
    partial void HandleInitialClanPlayerData(
        string? clientUID, string? clientToken, string? clubID, GameType gameType, bool forceBotMatch, float matchTime,
        string? clanTicketID);
    partial void HandleRequestFixtureInfo();
    partial void HandleFixtureAccepted();
    partial void HandleAskServerForLatestStates(bool leftDuringPause, int nextPauseID);
    /// <summary>
    /// This and the next four handlers take object?, so null is a value that the signature allows,
    /// and the real type has to be tested before use.
    /// </summary>
    partial void HandleSendMatchInput(object? input);
    partial void HandleSendMatchInputShoot(object? input);
    partial void HandleSendMatchInputPass(object? input);
    partial void HandleSendMatchInputLongPass(object? input);
    partial void HandleSendMatchInputDribble(object? input);
    partial void HandleSendTutorialInfo(int stage);
    partial void HandleSendSkippableReplayInput(int skipID, string? playerKey);
    partial void HandleOnPlayerQuitTutorial();
}
