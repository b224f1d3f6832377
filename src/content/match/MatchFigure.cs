/*
 * Animates one person from the spots that a match film gives, one call of Show for each frame. Run
 * derives a smoothed speed from the change of place, blends the standing, walking, jogging and
 * sprinting clips by it and advances their common phase. Act then lays a deed's clip over the
 * legs, and only after that is the pose graph evaluated. Place, speed and phase carry over from
 * call to call, so frames have to come in order.
 */
using System.Numerics;
using ME;
using Platform;

namespace Content;

/// <summary>One person of a match: follows his place and facing, and moves his legs as fast as he goes.</summary>
internal sealed class MatchFigure
{
    private const float FadeInSeconds = 0.1f, FadeOutSeconds = 0.25f;

    /// <summary>A place further away than anybody runs in a frame was jumped to.</summary>
    private const float JumpMetres = 1.5f;

    /// <summary>
    /// These must stand in order of rising ground speed, with the standing clip first: the blend
    /// and the step rate both divide by the difference between neighbours. The index is also the
    /// clip's input in the legs mixer.
    /// </summary>
    private static readonly Clip[] gaits = [Movements.Idle, Movements.Walk, Movements.Jog, Movements.Sprint];

    private readonly SceneObject root;
    private readonly SceneObject pivot;
    private readonly PoseGraph graph = new("Match figure");
    private readonly Mixer legs = new();
    private readonly LayerMixer body = new();
    private readonly ClipPlayer[] players;
    private readonly Dictionary<Clip, int> deeds = [];
    private Vector3 place;
    private float speed, phase;

    public MatchFigure(SceneObject figure)
    {
        root = figure;
        // The root carries the place and its first child the facing, so a figure needs at least
        // one child.
        pivot = figure.Children[0];
        players = [.. gaits.Select(clip => new ClipPlayer(clip))];
        foreach (ClipPlayer player in players)
            legs.AddInput(player);
        body.AddInput(legs, 1);
        graph.AddOutput(figure.Name, figure.GetInChildren<Skeleton>()!).Source = body;
    }

    /// <summary>A deed is a movement with the seconds since it began.</summary>
    public void Show(MatchFilm.Spot spot, float seconds, (Clip Clip, float Seconds)? deed)
    {
        // Off the pitch nothing is updated, so on his return the way is measured from where he was
        // last shown.
        root.SetActive(spot.IsOnPitch);
        if (!spot.IsOnPitch)
            return;
        Run(spot, seconds);
        root.LocalPosition = spot.Place;
        pivot.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitY, spot.Facing);
        Act(deed);
        graph.Evaluate();
    }

    private void Run(MatchFilm.Spot spot, float seconds)
    {
        Vector3 way = spot.Place - place;
        place = spot.Place;
        // The guard avoids dividing by zero, and a jump leaves the speed as it was. Otherwise a
        // tenfold rate closes part of the gap: a frame of 0.02 s takes 20 % of it, and one of 0.1
        // s or more all of it.
        if (seconds > 0 && way.Length() < JumpMetres)
            speed += (way.Length() / seconds - speed) * MathF.Min(1, seconds * 10);

        float least = 0;
        for (int i = 0; i < gaits.Length; i++)
        {
            float own = i == 0 ? 0 : gaits[i].GroundSpeed;
            float next = i + 1 < gaits.Length ? gaits[i + 1].GroundSpeed : float.PositiveInfinity;
            float weight = speed < own ? (speed - least) / (own - least) : float.IsInfinity(next) ? 1
                : 1 - (speed - own) / (next - own);
            // Only the two gaits around the speed keep a weight, and the two add up to 1. If
            // walking were 1.5 m/s and jogging 3, a speed of 2 would give 0.67 and 0.33, and the
            // rest fall below 0 and are clamped.
            legs.SetInputWeight(i, Math.Clamp(weight, 0, 1));
            least = own;
        }

        // A man who goes backwards takes the same steps the other way round.
        bool isBackwards =
            Vector3.Dot(way, new Vector3(MathF.Sin(spot.Facing), 0, MathF.Cos(spot.Facing))) < -0.3f * way.Length();
        // Walk, jog and sprint share this phase, so their steps stay together while they blend. It
        // may go below zero; taking off the floor turns -0.25 into 0.75.
        phase += seconds * StepsASecond() * (isBackwards ? -1 : 1);
        players[0].SetTime(players[0].Time + seconds);
        for (int i = 1; i < players.Length; i++)
            players[i].SetTime((phase - MathF.Floor(phase)) * gaits[i].Length);
    }

    private float StepsASecond()
    {
        for (int i = 2; i < gaits.Length; i++)
        {
            (Clip slow, Clip fast) = (gaits[i - 1], gaits[i]);
            if (speed > fast.GroundSpeed && i < gaits.Length - 1)
                continue;
            // Below walking speed the share is 0 and the walk's rate holds. Above sprinting it may
            // reach 1.2, so the legs go somewhat faster than the clip: lengths of 1 s and 0.6 s
            // then give -0.2 + 2 = 1.8 cycles a second.
            float share = Math.Clamp((speed - slow.GroundSpeed) / (fast.GroundSpeed - slow.GroundSpeed), 0, 1.2f);
            return (1 - share) / slow.Length + share / fast.Length;
        }
        return 1;
    }

    private void Act((Clip Clip, float Seconds)? deed)
    {
        // All deeds are silenced first, so at most one shows, and a deed that is no longer passed
        // vanishes at once.
        foreach (int input in deeds.Values)
            body.SetInputWeight(input, 0);
        if (deed is not { } now)
            return;
        // A clip gets its input at first use and keeps it, so repeated deeds don't add more
        // layers.
        if (!deeds.TryGetValue(now.Clip, out int acting))
            deeds[now.Clip] = acting = body.AddInput(new ClipPlayer(now.Clip));
        body.GetInput(acting)!.SetTime(now.Seconds);
        float left = now.Clip.Length - now.Seconds;
        // At 0.05 s the weight is 0.5, and 0.1 s before the end it is 0.4. Past the end it is
        // clamped to 0.
        body.SetInputWeight(acting, Math.Clamp(MathF.Min(now.Seconds / FadeInSeconds, left / FadeOutSeconds), 0, 1));
    }
}
