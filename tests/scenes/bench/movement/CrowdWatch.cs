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
                float gap = Limb.Between(SpineOf(one), SpineOf(other)).Length();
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

    private static (Vector3 Hips, Vector3 Neck) SpineOf(AnimationPlayerNode node)
    {
        Skeleton body = node.PlayableGraphController.LegacyAnimatorController;
        return (body.WorldPosition(Bone.Hips), body.WorldPosition(Bone.Neck));
    }
}
