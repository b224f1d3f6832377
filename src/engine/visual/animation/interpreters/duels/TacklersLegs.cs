namespace VisualEngine;

/// <summary>Where a tackler's legs go: to the ball, which must get away from him, or into the other's.</summary>
internal sealed class TacklersLegs(QueryInformation tackler)
{
    /// <summary>Beyond the leg that he hits, so that his foot is at it and not a ball's width before.</summary>
    private const float ThroughLeg = 0.08f;

    /// <summary>Degrees from his way to the leg, and how long before he has seen where it will be.</summary>
    private const float MostAside = 60, MostAsideSliding = 30, AimSeconds = 0.3f;

    /// <summary>From a shin to where the other stands, and the seconds around the touch in which it can take his legs.</summary>
    private const float SweepMetres = 0.22f, SweepBefore = 0.1f, SweepAfter = 0.2f;

    /// <summary>After the touch: when the ball has left his foot, and when he is up again.</summary>
    private const float BallGone = 0.1f, UpAgain = 0.6f;

    /// <summary>One point of a slide's score is as good as so many metres of room for the ball.</summary>
    private const float MetresPerPoint = 0.002f;

    private readonly Pose hit = new();

    /// <summary>Who fouls meets a leg in place of the ball.</summary>
    public void AimAtLegOf(AnimationPlayerNode fouled, ActionEvent foul, bool isSliding)
    {
        Vector3 leg = LegOf(fouled, foul);
        float mostAside = isSliding ? MostAsideSliding : MostAside;
        Vector3 way = (leg - tackler.CharacterPositionData.GetPositionRelativeToContactTime(-AimSeconds)) with { Y = 0 };
        float towards = Headings.DegreesPerRadian * MathF.Atan2(way.X, way.Z);
        float aside = Headings.Turn(tackler.BaseAnimationRotation, towards);
        tackler.BaseAnimationRotation = towards - Math.Clamp(aside, -mostAside, mostAside);
        leg += Rotations.Normalize(way) * ThroughLeg;
        (tackler.BallPositionData.PositionAtContact, tackler.BallPositionData.PositionAtContactXZ) =
            (leg, leg with { Y = 0 });
    }

    /// <summary>
    /// Of the slides that win the ball, the best past which it gets away: where it goes is up to his next touch, and may be back
    /// past him.
    /// </summary>
    public QueryPotentialResult ChooseFreeing(BallTimeline ball, List<QueryPotentialResult> slides) => slides.MinBy(slide =>
        Lay(slide.m_metadata, slide.m_mirrorResult).InWayOf(ball, tackler.ContactTime, Laid, BallGone)
            - slide.m_weight * MetresPerPoint)!;

    /// <summary>Whether a shin of his, as he slides for the ball, comes to where the other stands.</summary>
    public bool Sweep(VisualEngineScheduledClip slide, AnimationPlayerNode other) =>
        Lay(slide.animationMetaData, slide.mirrorClip).Sweeps(other, tackler.ContactTime, Laid, SweepMetres, SweepAfter);

    private (Vector3 Point, float Degrees) Laid =>
        (tackler.BallPositionData.PositionAtContactXZ, tackler.BaseAnimationRotation);

    private LaidClip Lay(in AnimationMetaData slide, bool isMirrored) =>
        new(slide, isMirrored, tackler.MotionFixedDirection, tackler.PlayerScale, -SweepBefore, UpAgain);

    /// <summary>The ankle that he comes to first, as it is when the falling man is hit.</summary>
    private Vector3 LegOf(AnimationPlayerNode fouled, ActionEvent foul)
    {
        AnimationMetaData fall = foul.AnimationData.GetAnimationData(fouled.EntityID).PlayableGraphClips[0].AnimationMetadata;
        fall.Clip!.Sample(fall.InputContactTime, hit);
        Vector3 from = tackler.CharacterPositionData.GetPositionRelativeToContactTime(-AimSeconds);
        Vector3 left = Place(Bone.LeftFoot), right = Place(Bone.RightFoot);
        return Distance(left) < Distance(right) ? left : right;

        Vector3 Place(Bone foot) => fouled.GetRunPosition(foul.StartTime)
            + Vector3.Transform(hit.PlaceOf(foot).Position * fouled.PlayerHeightScale, fouled.GetRotation(foul.StartTime));

        // A foot in the air is above the one that comes for it.
        float Distance(Vector3 foot) => Vector3.Distance(from, foot with { Y = 0 }) + 2 * foot.Y;
    }
}
