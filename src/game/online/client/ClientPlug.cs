using ME.MatchdayEvent;
using Zavo;
using MatchType = Zavo.ZavoConstants.MatchType;

namespace VelderSpace;

/// <summary>
/// The match that a host and its clients share. On a client it leads from the search to the result: it introduces the user,
/// takes opponent and fixture, and follows what the host says while both machines play the same match.
/// </summary>
public sealed partial class ClientPlug
{
    public static ClientPlug? instance => QuonNetworkManager.instance?.clientPlug;

    /// <summary>Carries the host's states, and the fixture.</summary>
    public LargeNetworkTransmitter LNTState { get; internal set; } = null!;

    public LargeNetworkTransmitter LNTFixture { get; internal set; } = null!;

    public QuonPlayer? localPlayer { get; private set; }

    public OnlineMatchLoader? matchdayLoader { get; private set; }

    public GameType currentGameType { get; private set; } = GameType.Exhibition;

    public MatchType matchType { get; private set; }

    public TeamData? opponentTeamData { get; private set; }

    public bool spectating { get; private set; }

    public bool rejoining { get; private set; }

    public bool forceBotMatch { get; private set; }

    /// <summary>The host has said nothing for a while.</summary>
    public bool badConnection { get; private set; }

    /// <summary>The match is on the screen, and whoever leaves it loses it.</summary>
    internal bool HasBegun => setupCompleteSent;

    private static MatchdayData Hub => MatchdayData.instance;

    private static QuonNetworkManager Manager => QuonNetworkManager.instance!;

    private static bool IsInMatchScene => ZavoController.Instance.IsMatchScene();

    /// <summary>Whether this process plays, or is about to play, against another one.</summary>
    private bool IsPlaying => matchdayLoader != null;

    /// <summary>Looks for an opponent, or goes straight to the host that was entered.</summary>
    public void StartOnlineMatch(MatchType type, string ticket)
    {
        Prepare(GameType.Exhibition, type, ticket, isAgainstBot: false);
        if (forceLANGame)
            Manager.ConnectToServer(use_matchmaking: false);
        else
            Manager.ConnectThroughMatchmaking(type);
    }

    /// <summary>A match at the address that was entered last.</summary>
    public void StartLANGame(bool isAgainstBot, bool isDebugGame)
    {
        Prepare(isDebugGame ? GameType.Debug : GameType.Exhibition, MatchType.Division, "", isAgainstBot);
        Manager.ConnectToServer(use_matchmaking: false);
    }

    public void StartTutorialLANGame()
    {
        Prepare(GameType.Tutorial, MatchType.Division, "", isAgainstBot: true);
        Manager.ConnectToServer(use_matchmaking: false);
    }

    public void StartTutorialOnlineGame()
    {
        Prepare(GameType.Tutorial, MatchType.Division, "", isAgainstBot: true);
        Manager.ConnectThroughMatchmaking(MatchType.Division);
    }

    public static void ChangeScene(string sceneName) => Scenes.Load(sceneName);

    public void PlayerLeavingTutorial() => localPlayer?.OnPlayerQuitTutorial();

    /// <summary>Once the match has begun, there is nothing left to cancel.</summary>
    public void CancelFindingGame()
    {
        if (!IsInMatchScene)
            LeaveHost();
    }

    /// <summary>Of its own accord. Nothing of that match may reach into the next one.</summary>
    public void LeaveHost()
    {
        Manager.DisconnectThisClient();
        Clear();
    }

    /// <summary>The next match goes to this address and not through matchmaking; an empty one turns that off.</summary>
    public void SetForceLANGame(bool force, string networkAddress)
    {
        (forceLANGame, enteredAddress) = (force, networkAddress);
        if (force)
            Manager.SetNetworkAddress(networkAddress);
    }

    public string GetIPAddress() => forceLANGame ? enteredAddress : "";

    public void SendEmote(int id) => localPlayer?.SendEmote(id);

    /// <summary>Introduces the user to the host.</summary>
    public async void SetLocalPlayer(QuonPlayer player)
    {
        localPlayer = player;
        string club = ClubNames.Shown(ZavoController.Zavoaccount.Club), user = CustomerDataController.Instance.GetCurUserID();
        // Renews both when they have grown old.
        await SignInController.Instance.GetIdToken();
        if (localPlayer != player)
            return;
        string token = SignInService.Instance.HostToken;
        float minutes = OfflineMatchLoader.instance.Minutes;
        if (matchType == MatchType.Friendly)
            player.InitialClanPlayerData(user, token, club, currentGameType, false, minutes, clanHomeUID);
        else
            player.InitialPlayerData(user, token, club, currentGameType, forceBotMatch, minutes);
    }

    /// <summary>The page before the match asks for it; the fixture may still be on its way.</summary>
    public void LoadMatchScene()
    {
        isSceneWanted = true;
        if (!hasFixture || IsInMatchScene)
            return;
        isSceneWanted = false;
        NoteMatch(isRunning: true);
        UIController.Instance.MainScreenEnabled(false, false);
        ResourceController.LeaveMenus();
        matchdayLoader!.RegisterMatchdayEvents();
        matchdayLoader.LoadMatchScene();
    }

    /// <summary>Leaves the match for the menus. An empty reason needs no words.</summary>
    public void EndMatchAbrupt(string reason)
    {
        if (!IsPlaying)
            return;
        Manager.DisconnectThisClient();
        if (IsInMatchScene)
            Hub.events.Emit(new MatchFailed(reason));
        else
            OfflineMatchLoader.GiveUpOnlineMatch(reason);
        Clear();
    }

    /// <summary>Drops the match; the next one brings its own.</summary>
    public void Clear()
    {
        (localPlayer, matchdayLoader, opponentTeamData) = (null, null, null);
        NoteMatch(isRunning: false);
        ResetState();
    }

    internal void InitializeInstance()
    {
        LNTState.OnDataCompletelyReceived += TakeState;
        LNTFixture.OnDataCompletelyReceived += TakeFixture;
    }

    internal void OnNoHost()
    {
        if (IsPlaying)
            GiveUpJoining();
    }

    private void GiveUpJoining()
    {
        EndMatchAbrupt("");
        UIController.Instance.ShowToast(forceLANGame
            ? Writing.Fill(Translation.GetText("online-no-match-there"), "address", enteredAddress)
            : Translation.GetText("zavo-failed-to-join"));
    }

    private void Prepare(GameType gameType, MatchType type, string ticket, bool isAgainstBot)
    {
        bool wasPlaying = IsAwaitedByHost;
        Clear();
        isReturning = wasPlaying;
        MatchmakingClient.Reset();
        (currentGameType, matchType, clanHomeUID, forceBotMatch) = (gameType, type, ticket, isAgainstBot);
        matchdayLoader = OfflineMatchLoader.instance.PrepareOnlineMatch();
        ListenToMatch();
    }

    private void ListenToMatch()
    {
        Hub.events.AddListener<MatchStarted>(_ => MatchReadyToStart = true);
        Hub.events.AddListener<VornSkipInputEvent>(vote => localPlayer?.SendSkippableReplayInput(vote.skipID, vote.playerID));
    }

    private void ResetState()
    {
        waiting?.Stop();
        (waiting, lostSince) = (null, null);
        waitingStates.Clear();
        received = new StreamedStateInbox();
        (MatchReadyToStart, spectating, rejoining, setupCompleteSent, badConnection) = (false, false, false, false, false);
        (isSceneWanted, hasFixture, hasAccepted, hasResult, isReturning) = (false, false, false, false, false);
        (hostsTime, intervalEnd, hostsScore, isHostNew) = (0, 0, null, false);
        (stateId, matchType, clanHomeUID) = (1, MatchType.Division, "");
        DisconnectionUI.disconnectionState = CurrentDisconnectionState.None;
    }
}
