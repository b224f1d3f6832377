using System.Numerics;
using ME;
using Platform;
using VisualEngine;

namespace Desktop;

/// <summary>Looks in each shown frame for people who stand in one another, by whose trunks these are.</summary>
internal sealed class CrowdWatch(MovementTable table, int seed)
{
    /// <summary>Between the middles of two trunks. Shoulders are 0.45 m wide, a chest is 0.25 m deep.</summary>
    private const float OnePlace = 0.35f;

    /// <summary>Who is so near to the ball fights for it; whose neck is no higher lies on the ground.</summary>
    private const float AtBall = 2, Lying = 0.75f, Near = 4;

    private readonly List<cPerson> shown = [];

    public void Watch(float time)
    {
        shown.Clear();
        shown.AddRange(SeController.instance.match.persons.Where(person => NodeOf(person) is { PlayerTransform.IsActive: true }));
        for (int i = 1; i < shown.Count; i++)
        {
            for (int j = 0; j < i; j++)
            {
                (AnimationPlayerNode one, AnimationPlayerNode other) = (NodeOf(shown[i])!, NodeOf(shown[j])!);
                if (Vector3.DistanceSquared(one.PlayerTransform.Position, other.PlayerTransform.Position) > Near * Near)
                    continue;
                float gap = GapBetween(one, other);
                if (gap < OnePlace)
                    table.Crowded.Add(OnePlace - gap, new Sighting(seed, time, KindOf(shown[i], shown[j], time),
                        $"with person {shown[j].Id}", shown[i].Id.GetIDVal()));
            }
        }
    }

    private static AnimationPlayerNode? NodeOf(cPerson person) =>
        VisualEngineManager.instance!.m_AnimationPlayerNodeRepository.GetPlayerAnimationNode(person.Id);

    private static string KindOf(cPerson one, cPerson other, float time)
    {
        Vector3 ball = VisualEngineManager.instance!.GetBallTimeline().GetPosition(time);
        if (one is not cPlayer || other is not cPlayer)
            return "with an official";
        if (IsLying(one) || IsLying(other))
            return "with a lying man";
        if (one.getTeam() == other.getTeam())
            return "team-mates";
        bool isAtBall = Vector3.Distance(NodeOf(one)!.PlayerTransform.Position, ball) < AtBall;
        return isAtBall ? "opponents at the ball" : "opponents elsewhere";
    }

    private static bool IsLying(cPerson person) =>
        NodeOf(person)!.PlayableGraphController.LegacyAnimatorController.WorldPosition(Bone.Neck).Y < Lying;

    /// <summary>Between two lines from the hips to the neck, where they are nearest.</summary>
    private static float GapBetween(AnimationPlayerNode one, AnimationPlayerNode other)
    {
        (Vector3 from, Vector3 spine) = SpineOf(one);
        (Vector3 otherFrom, Vector3 otherSpine) = SpineOf(other);
        float share = 0.5f, otherShare = 0.5f;
        for (int i = 0; i < 4; i++)
        {
            otherShare = ShareTo(from + spine * share - otherFrom, otherSpine);
            share = ShareTo(otherFrom + otherSpine * otherShare - from, spine);
        }
        return Vector3.Distance(from + spine * share, otherFrom + otherSpine * otherShare);
    }

    private static (Vector3 From, Vector3 Way) SpineOf(AnimationPlayerNode node)
    {
        Skeleton body = node.PlayableGraphController.LegacyAnimatorController;
        Vector3 hips = body.WorldPosition(Bone.Hips);
        return (hips, body.WorldPosition(Bone.Neck) - hips);
    }

    private static float ShareTo(Vector3 point, Vector3 way) =>
        Math.Clamp(Vector3.Dot(point, way) / (way.LengthSquared() + 1e-9f), 0, 1);
}
