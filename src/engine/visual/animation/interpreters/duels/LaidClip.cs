namespace VisualEngine;

/// <summary>
/// Where a man's limbs will be in a clip that he doesn't play yet, seen from above: by the seconds since its contact, around the
/// point that it is laid on.
/// </summary>
internal sealed class LaidClip
{
    private const float Step = 0.05f;

    /// <summary>Between a limb and a ball that passes it.</summary>
    private const float Air = 0.04f;

    private readonly float from, size;
    private readonly (Vector3 From, Vector3 To)[][] limbs;

    /// <summary>Where he is at the contact, and which way he faces.</summary>
    private readonly Vector3 place;
    private readonly float heading;

    public LaidClip(in AnimationMetaData record, bool isMirrored, QueryInformation.FixedDirection fixedDirection, float size,
        float from, float until)
    {
        (this.from, this.size) = (from, size);
        limbs = new (Vector3, Vector3)[(int)MathF.Round((until - from) / Step) + 1][];
        (AnimationMetaData laid, float contact) = (record, record.InputContactTime);
        (place, Quaternion facing) = RootAt(0);
        heading = Headings.Of(facing);
        Clip clip = isMirrored && record.MirroredClip is { } mirrored ? mirrored : record.Clip!;
        var pose = new Pose();
        var joints = new Vector3[Pose.BoneCount];
        var turns = new Quaternion[Pose.BoneCount];
        for (int i = 0; i < limbs.Length; i++)
        {
            (Vector3 root, facing) = RootAt(from + i * Step);
            clip.Sample(contact + from + i * Step, pose);
            pose.PlaceAll(joints, turns);
            limbs[i] = [.. Limb.All.Select(limb => (End(limb.Bone, limb.From), End(limb.Bone, limb.To)))];

            Vector3 End(Bone bone, Vector3 end)
            {
                Vector3 inBody = joints[(int)bone] + Vector3.Transform(end, turns[(int)bone]);
                return (root + Vector3.Transform(inBody * size, facing)) with { Y = 0 };
            }
        }

        (Vector3, Quaternion) RootAt(float after) => BallContactData.GetWorldRootMotionPositionAtTime(
            contact, after, isMirrored, default, 0, laid, size, fixedDirection);
    }

    /// <summary>How to lay it for him to be at a place at the contact, and to face so.</summary>
    public (Vector3 Point, float Degrees) LayFor(Vector3 man, float facing) =>
        ((man - Vector3.Transform(place, Headings.Facing(facing - heading))) with { Y = 0 }, facing - heading);

    /// <summary>Which way he faces at the contact when it is laid so.</summary>
    public float FacingWhenLaid(float degrees) => degrees + heading;

    /// <summary>Metres by which the ball is too near to him, on the mean of all moments from one on.</summary>
    public float InWayOf(BallTimeline ball, float contactTime, (Vector3 Point, float Degrees) laid, float since)
    {
        Quaternion back = Headings.Facing(-laid.Degrees);
        int first = (int)MathF.Round((since - from) / Step);
        float sum = 0;
        Vector3 before = BallAt(first - 1);
        for (int i = first; i < limbs.Length; i++)
        {
            (Vector3 now, float most) = (BallAt(i), 0);
            for (int j = 0; j < Limb.All.Length; j++)
            {
                float needed = Limb.All[j].Radius * size + MatchConst.k_BallRadius + Air;
                most = MathF.Max(most, needed - Limb.Between(limbs[i][j], (before, now)).Length());
            }
            sum += most;
            before = now;
        }
        return sum / (limbs.Length - first);

        Vector3 BallAt(int moment) => Vector3.Transform(
            (ball.GetPosition(contactTime + from + moment * Step, considerHolding: false) - laid.Point) with { Y = 0 }, back);
    }

    /// <summary>Whether a shin of his comes that near to where somebody stands, up to a moment.</summary>
    public bool Sweeps(AnimationPlayerNode other, float contactTime, (Vector3 Point, float Degrees) laid, float metres,
        float until)
    {
        Quaternion back = Headings.Facing(-laid.Degrees);
        for (int i = 0; from + i * Step < until + Step / 2; i++)
        {
            Vector3 man = Vector3.Transform(
                (other.GetRunPosition(contactTime + from + i * Step) - laid.Point) with { Y = 0 }, back);
            for (int j = 0; j < Limb.All.Length; j++)
            {
                if (Limb.All[j].Bone is Bone.LeftLowerLeg or Bone.RightLowerLeg
                    && Limb.Between(limbs[i][j], (man, man)).Length() < metres)
                    return true;
            }
        }
        return false;
    }
}
