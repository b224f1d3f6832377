using System.Buffers.Binary;
using System.IO.Compression;
using Zavo;

namespace VelderSpace;

// What a client does from frame to frame, and with what arrives in pieces.
public sealed partial class ClientPlug
{
    private const double LongestSilenceMilliseconds = 4000;
    private const int LargestState = 16 << 20;
    private const float LongestLagSeconds = 12, CatchUpSpeed = 6;
    private const float SmallLagSeconds = 2, GentleChange = 0.25f, LongestStateSeconds = 3;

    /// <summary>Seconds as the host counts them. The frames' own clock falls behind on a slow machine.</summary>
    private static double Now => Environment.TickCount64 / 1000.0;

    /// <summary>States that arrived before their turn.</summary>
    private readonly SortedDictionary<int, byte[]> waitingStates = [];

    private StreamedStateInbox received = new();
    private string clanHomeUID = "", enteredAddress = "";
    private bool forceLANGame, isSceneWanted, hasFixture, hasAccepted, setupCompleteSent, MatchReadyToStart, justRejoinedStates;
    private int stateId = 1;
    private double lastKeepAliveReceived;

    /// <summary>Until then the host stands, because it is half-time there.</summary>
    private double intervalEnd;

    /// <summary>Where the host's match was when it last said so.</summary>
    private float hostsTime;
    private double hostsTimeSince;

    /// <summary>Only for a match that the host ends early. This machine counts the goals that it shows by itself.</summary>
    private (int Home, int Away)? hostsScore;

    private bool isOpponentBack;

    protected override void OnUpdate()
    {
        if (!IsPlaying || localPlayer == null || !IsInMatchScene || SeController.instance is not { } scene)
            return;
        // Only now, since the host lets both begin when both have accepted.
        if (!hasAccepted)
        {
            localPlayer.FixtureAccepted();
            hasAccepted = true;
        }
        if (!scene.MatchLoadersComplete)
            return;
        if (currentGameType != GameType.Replay && !setupCompleteSent && (rejoining || MatchReadyToStart))
        {
            localPlayer.UserMsgSetupComplete();
            (setupCompleteSent, lastKeepAliveReceived) = (true, Now);
        }
        double silence = (Now - lastKeepAliveReceived) * 1000;
        badConnection = setupCompleteSent && !scene.matchFinished && MatchReadyToStart && silence > LongestSilenceMilliseconds;
        FollowHost(scene);
        OfferSkip(scene);
    }

    protected override void OnLateUpdate()
    {
        while (waitingStates.Remove(stateId, out byte[]? state))
            Apply(state);
    }

    /// <summary>
    /// Both players see the same at about the same time. A slow machine falls behind bit by bit, and is led back the faster
    /// the further it has to go; whoever was away runs after the match.
    /// </summary>
    private void FollowHost(SeController scene)
    {
        float lag = hostsTime + MathF.Min((float)(Now - hostsTimeSince), LongestStateSeconds) - scene.time;
        // Whoever comes back has seen the sides line up.
        if (isReturning && lag > LongestLagSeconds && scene.currentSkip == SeController.SkipReason.PREMATCH_LINEUP
            && CutScenesController.instance is { SkipTimer: <= 0 })
        {
            // What is only watched offers no button, but without one nothing is passed over.
            (isReturning, scene.skipButtonShown) = (false, true);
            scene.SkipButtonPressed();
        }
        // The walk to the tunnel lasts as long as the host's interval, so for once it is shown and not passed over.
        bool isInterval = Now < intervalEnd;
        scene.debugDeadballSpeedup = !isInterval;
        scene.debugGameSpeed = hostsTime == 0 || scene.IsInReplay || isInterval ? 1
            : lag > LongestLagSeconds ? CatchUpSpeed
            : lag > SmallLagSeconds ? 1 + GentleChange * lag / SmallLagSeconds
            : lag < -SmallLagSeconds ? 1 - GentleChange
            : 1;
    }

    private void TakeHostsScore()
    {
        if (hostsScore is not var (home, away) || cMatch.instance is not { } match)
            return;
        hostsScore = null;
        (match.matchStats.teams[TeamID.HOME].score, match.matchStats.teams[TeamID.AWAY].score) = ((byte)home, (byte)away);
        Hub.uiEvents.Emit(new MatchDayReconnectScoreSyncEvent(home, away));
    }

    /// <summary>A replay can be passed over if both want to; then it ends on both machines.</summary>
    private static void OfferSkip(SeController scene)
    {
        if (!scene.IsInReplay || VornSkip.Instance.GetCurrentSkip(scene.time, checkFwdsOverride: false) is not { } skip)
            return;
        VornSkipUI.Instance?.EnableSkipUI(skip);
        if (skip.HasBeenSkipped())
            scene.SkipButtonPressed();
    }

    private void TakeFixture(int id, byte[] payload)
    {
        if (!AssertClient(nameof(TakeFixture), typeof(int), typeof(byte[])) || !IsPlaying || hasFixture)
            return;
        if (FixtureMessage.Read(payload).fixture is not { } fixture || opponentTeamData == null)
            return;
        matchdayLoader!.TakeFixture(fixture, opponentTeamData);
        hasFixture = true;
        if (isSceneWanted)
            LoadMatchScene();
    }

    private void TakeState(int id, byte[] payload)
    {
        if (!AssertClient(nameof(TakeState), typeof(int), typeof(byte[])) || rejoining)
            return;
        if (justRejoinedStates)
        {
            if (cMatch.instance == null)
                return;
            (justRejoinedStates, stateId) = (false, id);
            waitingStates.Clear();
        }
        if (id == stateId)
            Apply(payload);
        else if (id > stateId)
            waitingStates[id] = payload;
    }

    private void Apply(byte[] payload)
    {
        stateId++;
        if (rejoining || cMatch.instance == null)
            return;
        using var unpacked = new MemoryStream();
        using (var packed = new DeflateStream(new MemoryStream(payload), CompressionMode.Decompress))
            Unpack(packed, unpacked);
        byte[] state = unpacked.ToArray();
        if (received.InsertNewlyReceivedState(state))
            (hostsTime, hostsTimeSince) = (BinaryPrimitives.ReadSingleLittleEndian(state), Now);
    }

    private static void Unpack(Stream packed, MemoryStream unpacked)
    {
        byte[] piece = new byte[8192];
        for (int count; (count = packed.Read(piece)) > 0;)
        {
            if (unpacked.Length + count > LargestState)
                throw new InvalidDataException("A state of the host is too large.");
            unpacked.Write(piece, 0, count);
        }
    }
}
