/*
 * Subscribes to a VisualEngineManager and measures on every update how far the drawn players and
 * ball stray from the simulated ones. Look decides whether the update directly follows the
 * previous one, then hands each player to LookAt and the ball to LookAtBall. These compare both
 * kinds of place, in screen space, with those stored at the last update and pass the differences
 * to Worst, which keeps the largest. All figures accumulate from construction on and are never
 * reset.
 */
using System.Numerics;
using ME;
using VisualEngine;

namespace Desktop;

/// <summary>Compares every frame of a shown match with the one before it and with the simulation.</summary>
public sealed class PlaybackWatch
{
    private readonly VisualEngineManager manager;
    private readonly Dictionary<cPlayer, (Vector3 Drawn, Vector3 Simulated)> lastPlaces = [];
    /// <summary>
    /// A set, because the one-second window in Look overlaps from update to update and would
    /// otherwise add the same event many times.
    /// </summary>
    private readonly HashSet<ActionEvent> late = [];
    private (Vector3 Drawn, Vector3 Simulated) lastBall;
    private float lastTime;

    public PlaybackWatch(VisualEngineManager manager)
    {
        this.manager = manager;
        manager.OnVEUpdate += Look;
        manager.OnRollback += _ => Rollbacks++;
    }

    public int Rollbacks { get; private set; }

    /// <summary>In seconds; how many events that is depends on what is played.</summary>
    public float OldestEvent { get; private set; }

    public IReadOnlyCollection<ActionEvent> LateEvents => late;

    /// <summary>How much further than in the simulation something moved in one frame.</summary>
    public Worst FigureJump { get; } = new();
    public Worst BallJump { get; } = new();

    /// <summary>From the simulated place, while no clip moves him and nobody holds it.</summary>
    public Worst FigureGap { get; } = new();
    public Worst BallGap { get; } = new();

    private static cMatch Match => cMatch.instance;

    private void Look(float time)
    {
        // Skips and replays move the time at a stroke.
        bool followsOn = time - lastTime is > 0 and < 0.04f && !SeController.instance.IsInReplay;
        // Set even after a jump, so that the next update is measured from the new time. A step of
        // 0.03 s follows on; a standing clock or a step of 0.04 s does not.
        lastTime = time;
        foreach (cTeam team in Match.teams)
        {
            foreach ((_, cPlayer player) in team.players)
                LookAt(player, time, followsOn);
        }
        LookAtBall(time, followsOn);
        // The places were stored above in any case; only the figures about events are left out
        // after a jump.
        if (!followsOn)
            return;
        // Takes the event at index 0 as the oldest. With an empty timeline the age is time - time
        // = 0, which changes nothing.
        OldestEvent = MathF.Max(OldestEvent, time - (manager.ActionEventTimeline.GetEvent(0)?.StartTime ?? time));
        late.UnionWith(manager.ActionEventTimeline.GetEventsWithinTimeRange(time - 1, time).Where(due => !due.Interpreted));
    }

    private void LookAt(cPlayer player, float time, bool followsOn)
    {
        AnimationPlayerNode node = manager.AnimationPlayer.GetNode(player.Id)!;
        Vector3 drawn = node.PlayerTransform.Position, simulated = player.GetPositionAbs(time).ToScreen();
        if (followsOn && node.PlayerTransform.IsActive && lastPlaces.TryGetValue(player, out var last))
        {
            // Only the extra way counts: 0.30 m drawn against 0.25 m simulated gives 0.05 m, so a
            // fast run is no jump.
            FigureJump.Note(Vector3.Distance(drawn, last.Drawn) - Vector3.Distance(simulated, last.Simulated), time);
            FigureGap.Note(Vector3.Distance(node.GetRunPosition(time, allowOverride: false, usePreserved: false), simulated),
                time);
        }
        // Stored also when nothing was compared, or the first update after a skip would be
        // measured against a place from before it.
        lastPlaces[player] = (drawn, simulated);
    }

    private void LookAtBall(float time, bool followsOn)
    {
        Vector3 drawn = manager.GetBallTimeline().GetPosition(time), simulated = Match.ball.getPositionAbs(time).ToScreen(true);
        if (followsOn)
        {
            BallJump.Note(Vector3.Distance(drawn, lastBall.Drawn) - Vector3.Distance(simulated, lastBall.Simulated), time);
            // A held ball follows the holder's hand in the picture, so its distance from the
            // simulated ball says nothing then.
            if (!manager.m_HoldBallManager.IsAnyoneHoldingBall(time))
                BallGap.Note(Vector3.Distance(drawn, simulated), time);
        }
        lastBall = (drawn, simulated);
    }

    /// <summary>
    /// Keeps the largest value noted and the moment it occurred. It starts at 0, so a figure that
    /// moved less than the simulated one leaves it alone.
    /// </summary>
    public sealed class Worst
    {
        public float Metres { get; private set; }
        public float Time { get; private set; }

        public void Note(float metres, float time)
        {
            // Negated so that NaN gets through: every comparison with NaN is false, and a plain
            // "greater than" would drop it silently.
            if (!(metres <= Metres))
                (Metres, Time) = (metres, time);
        }

        public override string ToString() => $"{Metres:0.00} m at {Time:0.0} s";
    }
}
