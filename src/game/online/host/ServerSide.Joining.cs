/*
 * Admits connections to the match: what a client claims is checked with the game server, and it
 * then becomes a returning player, a spectator or a new player on one side. InitialisePlayerData
 * takes these steps in order and hands over to TakeBack or HandlePlayerJoining. The first player
 * settles the kind of match and starts the timers through CreateGame; InitializeMatch asks for the
 * teams once the second has come, or at once in a bot match. Spectators are kept apart from
 * connectedPlayers, whose count decides whether there is room.
 */
using VelderSpace;
using Zavo;
using MatchType = Zavo.ZavoConstants.MatchType;

namespace ME;

// Who may play, and on which side.
public sealed partial class ServerSide
{
    /// <summary>
    /// The length is counted after control characters are dropped: "Red", a line break and "Star"
    /// make 8 characters, of which Clean keeps 7.
    /// </summary>
    private const int playerNumChanges = 2, LongestName = 64;

    private readonly HashSet<NetworkConnection> introduced = [];

    /// <summary>A client says once who it is. What it claims counts only if the game server confirms it.</summary>
    public async void InitialisePlayerData(
        NetworkConnection connection, string? uid, string? token, string? club, GameType type, bool forceBot,
        string? groupHomeUid)
    {
        if (string.IsNullOrEmpty(uid))
        {
            connection.Disconnect();
            return;
        }
        // Entered before the first await, so a second introduction on the same connection is
        // ignored even while the first is still being checked.
        if (!introduced.Add(connection))
            return;
        string name = Clean(club);
        bool isVerified = await VerifyPlayer(connection, uid, token ?? "", name);
        // During the await the line may have closed or the host may have ended, and then nobody
        // may be added.
        if (!connection.IsOpen || !IsAlive)
            return;
        if (!isVerified)
        {
            Logger($"ServerSide.InitializePlayerData(): connection {connection.connectionId} could not prove who it is.");
            connection.Disconnect();
            return;
        }
        // This comes before the question of room. A returning player's place still counts as
        // taken, so the other order would make him a spectator of his own match.
        if (connectedPlayers.TryGetValue(uid, out Player? known))
        {
            TakeBack(known, connection);
            return;
        }
        if (HasNoRoom)
        {
            spectators.Add(new Player { uid = uid, clubID = name, spectator = true, conn = connection });
            clientPlug.SpectatorLimit(connection);
            return;
        }
        HandlePlayerJoining(connection, uid, name, type, forceBot, groupHomeUid ?? "");
    }

    public bool HasIntroducedItself(NetworkConnection connection) => introduced.Contains(connection);

    /// <summary>Before the opponent has come it calls the match off. From a match under way the player leaves for good.</summary>
    public void UserMsgCancel(NetworkConnection connection)
    {
        Player? player = GetPlayerByConnection(connection);
        if (player is { spectator: false } && HasBegun && !IsOver)
        {
            Logger($"{player.clubID} leaves the match.");
            player.disconnected = true;
            EndMatchDueToDisconnect(player);
            return;
        }
        // Only a lone player can call the match off. A second connection forbids it even if nobody
        // has been admitted on it yet.
        if (player == null || connectedPlayers.Count >= 2 || Manager.numConnections >= 2)
            return;
        clientPlug.CancelAccepted();
        End();
    }

    /// <summary>
    /// One player fills a bot match, two fill any other. Once the match is over there is no room at
    /// all, so a newcomer can only watch.
    /// </summary>
    private bool HasNoRoom => IsOver || connectedPlayers.Count >= (isBotMatch ? 1 : 2);

    /// <summary>A match against the game's own club that nobody watches.</summary>
    public void RunMatchWithFakeUser(string uid)
    {
        // No client will report that it is ready, so allClientsReady is set by hand. The ids must
        // stand before CreateGame, which in a Debug game passes homeClubId straight on to
        // InitializeMatch.
        AddPlayer(CreateFakePlayer(uid));
        (HomeUID, homeClubId, allClientsReady) = (uid, uid, true);
        CreateGame(uid, GameType.Debug, forceBot: true);
    }

    private static Player CreateFakePlayer(string uid) =>
        new() { uid = uid, clubID = uid, teamID = TeamID.HOME, numChanges = playerNumChanges };

    private async Task<bool> VerifyPlayer(NetworkConnection connection, string uid, string token, string club)
    {
        Logger($"ServerSide.InitializePlayerData(): FleetServerConnect.instance.isLocal = {Fleet?.isLocal}");
        Logger($"ServerSide.InitializePlayerData(): FleetServerConnect.instance.ForceBotMatch = {Fleet?.ForceBotMatch}");
        FinishedRequest answer = await AjaxRequest.Ask("CheckToken", new() { ["uid"] = uid, ["token"] = token });
        if (answer.HasFailed)
            return false;
        // Whoever returns or will only watch takes no new place, so a valid token is enough, as it
        // is without a fleet. The room is looked at after the await because others may have joined
        // meanwhile.
        if (connectedPlayers.ContainsKey(uid) || HasNoRoom || Fleet is not { } fleet)
            return true;
        // The player may be here before the news that he comes.
        if (!fleet.isLocal && !fleet.Registration.Players.ContainsKey(uid))
            await fleet.Registration.Refresh();
        return fleet.ConnectPlayer(connection, uid, club);
    }

    private void TakeBack(Player player, NetworkConnection connection)
    {
        Logger("ServerSide.InitializePlayerData(): Player exists already, so must be a reconnect.");
        // The old flag and the old line are read before the new values overwrite them. The player
        // already has his new line when the old one is closed.
        bool wasMissed = player.disconnected;
        NetworkConnection? old = player.conn;
        (player.conn, player.disconnected) = (connection, false);
        Fleet?.MovePlayer(player.uid, connection);
        old?.Disconnect();
        // Sends nothing while fixInfo is null; TakeTeams then sends the teams to both sides later.
        SendOpponentTeamToClient(player.teamID);
        // He was quicker than the news that he had gone, so nobody waits for him, and only he has stopped.
        if (!wasMissed && IsPlaying)
        {
            SendScoreToClient(connection);
            clientPlug.StartMatch();
        }
    }

    private void HandlePlayerJoining(
        NetworkConnection connection, string uid, string club, GameType type, bool forceBot, string groupHomeUid)
    {
        // Counted before AddPlayer, or nobody would be the first.
        bool isFirst = connectedPlayers.Count == 0;
        if (isFirst)
        {
            // Must be settled before SetMatchType, which reads isBotMatch to choose the home side.
            isBotMatch = forceBot || Fleet?.ForceBotMatch == true || type is GameType.Tutorial or GameType.Debug;
            SetMatchType(groupHomeUid, uid);
        }
        SetupEnvironment();
        // If the group names B as home and A comes first, A is AWAY and B later HOME. If neither
        // is the one named, the first gets AWAY, and the second finds it taken and gets HOME.
        TeamID side = HomeUID == uid ? TeamID.HOME : TeamID.AWAY;
        if (GetPlayerByTeamID(side) != null)
            side = cSoccerEngine.otherTeam(side);
        // actorNr is the count before this player is added, so the first gets 0 and the second 1.
        AddPlayer(new Player
        {
            uid = uid, clubID = club, teamID = side, numChanges = playerNumChanges, conn = connection,
            actorNr = connectedPlayers.Count,
        });
        (side == TeamID.HOME ? ref homeClubId : ref awayClubId) = uid;
        Logger($"ServerSide.InitializePlayerData(): {(side == TeamID.HOME ? "Home" : "Away")} user joined! {club} - {uid}");
        // Without a bot, CreateGame only starts the timers and the first player waits, since the
        // teams can be asked for only when both ids are known.
        if (isFirst)
            CreateGame(club, Fleet?.ForceBotMatch == true ? GameType.Debug : type, isBotMatch);
        else
            InitializeMatch(homeClubId, awayClubId);
    }

    private void SetupEnvironment()
    {
        clientPlug.ClearSkipsOnNewMatch();
        VornSkip.Instance.OnNewMatch();
    }

    /// <summary>In a friendly the group has said who is at home; else it is who comes first.</summary>
    private void SetMatchType(string groupHomeUid, string uid)
    {
        matchType = groupHomeUid == "" ? MatchType.Division : MatchType.Friendly;
        // A bot match ignores the group's choice. Its lone player has to be at home, because the
        // computer's side is brought in only while awayClubId is blank.
        HomeUID = groupHomeUid == "" || isBotMatch ? uid : groupHomeUid;
    }

    private void AddPlayer(Player player)
    {
        // Add throws if the uid is already there. InitialisePlayerData keeps to this by sending
        // known players to TakeBack first.
        connectedPlayers.Add(player.uid, player);
        Fleet?.Registration.IsTaken = true;
        Logger($"ServerSide.InitializePlayerData(): Connect new player - clubID: {player.clubID} homeAway: {player.homeAway} "
            + $"ActorNrCount: {connectedPlayers.Count} currentPlayerIsHome: {player.teamID == TeamID.HOME}");
    }

    /// <summary>It goes into the log, where one line must not pass for two.</summary>
    private static string Clean(string? name) =>
        new([.. (name ?? "").Where(static letter => !char.IsControl(letter)).Take(LongestName)]);
}
