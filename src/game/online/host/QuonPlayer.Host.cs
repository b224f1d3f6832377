namespace VelderSpace;

// Each client's wishes go to the match host, in the name of the line on which they came.
public sealed partial class QuonPlayer
{
    private static ServerSide? Host => ServerSide.instance;

    private NetworkConnection Sender => connectionToClient!;

    partial void HandleInitialPlayerData(
        string? clientUID, string? clientToken, string? clubID, GameType gameType, bool forceBotMatch, float matchTime) =>
        Host?.InitialisePlayerData(Sender, clientUID, clientToken, clubID, gameType, forceBotMatch, groupHomeUid: "");

    partial void HandleInitialClanPlayerData(
        string? clientUID, string? clientToken, string? clubID, GameType gameType, bool forceBotMatch, float matchTime,
        string? clanTicketID) =>
        Host?.InitialisePlayerData(Sender, clientUID, clientToken, clubID, gameType, forceBotMatch, clanTicketID);

    partial void HandleUserMsgCancel() => Host?.UserMsgCancel(Sender);

    partial void HandleRequestFixtureInfo() => Host?.RequestFixtureInfo(Sender);

    partial void HandleFixtureAccepted() => Host?.FixtureAccepted(Sender);

    partial void HandleUserMsgSetupComplete() => Host?.UserMsgSetupComplete(Sender);

    partial void HandleSendEmote(int emote) => Host?.SendEmote(Sender, emote);

    /// <summary>What it says of being forced would let it hold the match up without end.</summary>
    partial void HandleUserMsgTacticsPause(string? randomID, bool tacticsForced) => Host?.UserMsgTacticsPause(Sender);

    partial void HandleUserMsgTactics(cTactics? changed, int[]? swappedPlayers) =>
        Host?.UserMsgTactics(Sender, changed, swappedPlayers);

    partial void HandleUserMsgTacticsCancel() => Host?.UserMsgTacticsCancel(Sender);

    partial void HandleAskServerForLatestStates(bool leftDuringPause, int nextPauseID) =>
        Host?.SendLogToClients($"ServerSide.AskServerForLatestStates() - leftDuringPause = {leftDuringPause}");

    partial void HandleSendMatchInput(object? input) => Host?.RecordMatchInput(Sender, "SendMatchInput", input);

    partial void HandleSendMatchInputShoot(object? input) => Host?.RecordMatchInput(Sender, "SendMatchInputShoot", input);

    partial void HandleSendMatchInputPass(object? input) => Host?.RecordMatchInput(Sender, "SendMatchInputPass", input);

    partial void HandleSendMatchInputLongPass(object? input) => Host?.RecordMatchInput(Sender, "SendMatchInputLongPass", input);

    partial void HandleSendMatchInputDribble(object? input) => Host?.RecordMatchInput(Sender, "", input);

    partial void HandleSendSkippableReplayInput(int skipID, string? playerKey) =>
        Host?.SendSkippableReplayInput(Sender, skipID);

    partial void HandleOnPlayerQuitTutorial() => Host?.PlayerLeavingTutorial();
}
