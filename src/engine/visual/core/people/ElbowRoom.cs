using System.Runtime.InteropServices;
using ME;

namespace VisualEngine;

/// <summary>
/// The simulation lets people run through each other. So that nobody is seen inside somebody else, whoever is not busy with the
/// ball is drawn a step aside.
/// </summary>
internal sealed class ElbowRoom(BallRoom besideBall)
{
    private const float Room = 0.5f, Farthest = 0.5f;

    /// <summary>How long before they meet two people begin to avoid each other, and how quickly they step.</summary>
    private const float AheadSeconds = 0.25f, Haste = 14, FastestStep = 2f;

    /// <summary>How near two pairs of hips may come, and how much of the rest one picture mends.</summary>
    private const float Trunk = 0.27f, FastestNudge = 0.06f;

    /// <summary>More time than this between two frames means another moment of the match.</summary>
    private const float LongestFrame = 0.3f;

    private readonly List<Standing> people = [];
    private float shownTime;

    public void Make(Dictionary<EntityId, AnimationPlayerNode>.ValueCollection nodes, Vector3 ball, float time)
    {
        float passed = MathF.Abs(time - shownTime);
        shownTime = time;
        if (passed == 0)
            return;
        people.Clear();
        foreach (AnimationPlayerNode node in nodes)
        {
            if (node.PlayerTransform.IsActive)
                people.Add(new Standing(node, FreedomOf(node, ball, time)));
        }
        Span<Standing> all = CollectionsMarshal.AsSpan(people);
        for (int i = 1; i < all.Length; i++)
        {
            for (int j = 0; j < i; j++)
                Part(ref all[i], ref all[j]);
        }
        besideBall.LookAhead(time);
        bool isElsewhere = passed > LongestFrame;
        float share = isElsewhere ? 1 : 1 - MathF.Exp(-Haste * passed);
        foreach (Standing person in all)
        {
            Vector3 wanted = Ways.Shorten(person.Push, Farthest) + besideBall.StepAside(person.Node);
            Vector3 step = (wanted - person.Node.Aside) * share;
            person.Node.Aside += isElsewhere ? step : Ways.Shorten(step, FastestStep * passed);
        }
    }

    /// <summary>Once they are posed: whoever is in somebody's or the ball's place all the same gives way at once.</summary>
    public void GiveWay()
    {
        Span<Standing> all = CollectionsMarshal.AsSpan(people);
        for (int i = 0; i < all.Length; i++)
        {
            for (int j = 0; j < i; j++)
            {
                if (Vector3.DistanceSquared(all[i].Place, all[j].Place) < 1)
                    KeepApart(all[i], all[j]);
            }
        }
        foreach (Standing person in all)
            besideBall.GiveWay(person.Node);
    }

    private static void KeepApart(in Standing one, in Standing other)
    {
        float freedom = one.Freedom + other.Freedom;
        Vector3 between = HipsOf(one.Node) - HipsOf(other.Node);
        float missing = MathF.Min(Trunk - between.Length(), FastestNudge);
        if (freedom == 0 || missing <= 0)
            return;
        Vector3 way = Rotations.Normalize(between with { Y = 0 }) * (missing / freedom);
        one.Node.Aside += way * one.Freedom;
        other.Node.Aside -= way * other.Freedom;
    }

    private static Vector3 HipsOf(AnimationPlayerNode node) =>
        node.PlayableGraphController.LegacyAnimatorController.WorldPosition(Bone.Hips);

    /// <summary>None while a clip leads him to the ball, and little close to it.</summary>
    private static float FreedomOf(AnimationPlayerNode node, Vector3 ball, float time)
    {
        (bool isLed, bool isRobbed) = (false, false);
        foreach (OverrideRunTimeline.Run path in node.OverrideRunTimeline.Runs)
        {
            if (path.BlendStart > time + AheadSeconds / 2 || path.BlendEnd < time)
                continue;
            isLed = true;
            if (IsRobbed(node, path, time))
                isRobbed = true;
            else if (path.EventTime >= time)
                return 0;
        }
        return isLed && !isRobbed ? 0 : Math.Clamp(Vector3.Distance(node.PlayerTransform.Position, ball) - 0.8f, 0.05f, 1);
    }

    /// <summary>Whom a tackle has cost the ball still stumbles on his clip's way, often through the man who won it.</summary>
    private static bool IsRobbed(AnimationPlayerNode node, OverrideRunTimeline.Run path, float time) =>
        path.AssociatedActionEvent is TackleActionEvent { TackleLoss: false, Dribbler: { } dribbler } tackle
            && tackle.StartTime <= time && dribbler.EntityID.Equals(node.EntityID);

    private static void Part(ref Standing one, ref Standing other)
    {
        float freedom = one.Freedom + other.Freedom;
        Vector3 between = one.Place - other.Place;
        float distance = between.Length();
        if (freedom == 0 || distance is > 4 or < 0.001f)
            return;
        Vector3 closing = one.Node.DrawnVelocity - other.Node.DrawnVelocity;
        float soonest = -Vector3.Dot(between, closing) / (closing.LengthSquared() + 0.4f);
        float missing = Room - (between + closing * Math.Clamp(soonest, -AheadSeconds, AheadSeconds)).Length();
        if (missing <= 0)
            return;
        // Those who go together part where they are; those who meet pass each other on the side on which they are seen.
        var aside = new Vector3(closing.Z, 0, -closing.X);
        float side = Vector3.Dot(aside, between + (one.Node.Aside - other.Node.Aside) * 0.5f);
        Vector3 way = between / distance + aside * (side < 0 ? -closing.Length() : closing.Length());
        way *= missing / (way.Length() * freedom);
        one.Push += way * one.Freedom;
        other.Push -= way * other.Freedom;
    }

    private record struct Standing(AnimationPlayerNode Node, float Freedom)
    {
        public readonly Vector3 Place = Node.PlayerTransform.Position;
        public Vector3 Push;
    }
}
