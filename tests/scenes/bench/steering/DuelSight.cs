using System.Numerics;
using ME;
using VisualEngine;

namespace Desktop;

/// <summary>
/// What a defender's figure shows after a press: a slide, a lunge, or that he gets low or plainly sets off for the ball.
/// </summary>
internal sealed class DuelSight
{
    private const float SetsOffFrom = 3, FasterBy = 0.7f, SwervesBy = 3, WideAngle = 0.6f, Near = 1.2f;
    private const float PaceSeconds = 0.1f, LowAfter = 0.12f;

    private readonly AnimationPlayerNode node;
    private readonly Func<float, v3d> target;
    private readonly float start;
    private readonly Vector3 paceBefore;
    private readonly bool wasOnHisWay;
    private readonly Queue<(float Time, Vector3 Place)> trail;

    /// <param name="target">Where the ball or its man is at a time.</param>
    public DuelSight(cPlayer man, Func<float, v3d> target, Queue<(float Time, Vector3 Place)> trail)
    {
        (this.target, this.trail, start) = (target, trail, SeController.instance.time);
        node = FigureOf(man);
        paceBefore = Pace;
        wasOnHisWay = HeadsForBall;
    }

    /// <summary>A clip of his that began since.</summary>
    public string? Deed
    {
        get
        {
            float now = SeController.instance.time;
            foreach (PlayableGraphClipInstruction piece in node.PlayableGraphController.m_ClipInstructions)
            {
                AnimationTagContainer tags = piece.AnimationMetadata.TagContainer;
                if (piece.StartTime > start && piece.StartTime <= now && tags.IsPartialMatch(AnimationLibraryTag.Tackle))
                    return tags.IsPartialMatch(AnimationLibraryTag.Intercept) ? "slide" : "tackle";
            }
            return null;
        }
    }

    /// <summary>His shoulders are down for a tackle that comes with the dribbler's next touch.</summary>
    public bool GetsLow => node.PlayableGraphController.m_UpperTorsoLayer.PlayQueue.Exists(gesture =>
        gesture.Clip!.Name == SignalActionEvent.GettingLow && gesture.StartTime >= start
        && gesture.StartTime + LowAfter <= SeController.instance.time);

    /// <summary>Whoever ran at the ball before must do it faster, or nobody sees that the press did something.</summary>
    public bool SetsOff => HeadsForBall && (!wasOnHisWay || Pace.Length() > paceBefore.Length() + FasterBy);

    /// <summary>He ran elsewhere, and brakes or swings round.</summary>
    public bool TurnsRound
    {
        get
        {
            Vector3 change = Pace - paceBefore;
            return change.Length() > SwervesBy && Vector3.Dot(change, WayTo(start + 1)) > 0;
        }
    }

    private bool HeadsForBall
    {
        get
        {
            float now = SeController.instance.time;
            if (Pace.Length() < SetsOffFrom)
                return false;
            // A good defender runs to where he meets him, not to where he is.
            foreach (float ahead in (ReadOnlySpan<float>)[0, 0.3f, 0.6f, 1])
            {
                Vector3 way = WayTo(now + ahead);
                if (way.Length() < Near || Vector3.Dot(Vector3.Normalize(way), Vector3.Normalize(Pace)) > MathF.Cos(WideAngle))
                    return true;
            }
            return false;
        }
    }

    private Vector3 Pace => trail.Count < 2
        ? default
        : (trail.Last().Place - trail.Peek().Place) / MathF.Max(trail.Last().Time - trail.Peek().Time, 0.001f);

    private Vector3 WayTo(float time) => (target(time).ToScreen() - node.PlayerTransform.Position) with { Y = 0 };

    public static AnimationPlayerNode FigureOf(cPlayer man) =>
        VisualEngineManager.instance!.m_AnimationPlayerNodeRepository.GetPlayerAnimationNode(man.Id)!;

    /// <summary>Keeps the last tenth of a second of a man's way.</summary>
    public static void Follow(cPlayer man, Queue<(float Time, Vector3 Place)> trail)
    {
        float now = SeController.instance.time;
        trail.Enqueue((now, FigureOf(man).PlayerTransform.Position with { Y = 0 }));
        while (trail.Peek().Time < now - PaceSeconds || trail.Peek().Time > now)
            trail.Dequeue();
    }
}
