namespace VisualEngine;

/// <summary>The turns that actions lay over one person's natural facing.</summary>
public sealed partial class OverrideRotationTimeline
{
    /// <summary>In the order of adding, not of time.</summary>
    public readonly List<Rotation> Rotations = [];

    private readonly OverrideMix<Rotation, RotationBlend> mix = new();
    private PreservedRotation? preservedRotation;

    /// <summary>Raised by the writers to the end of each turn they add.</summary>
    public float Stop { get; set; }

    public Rotation AddRotation(float startTime, float endTime, float eventTime, PlayerMovementLogicSourceType sourceType) =>
        Hold(new Rotation(startTime, endTime, eventTime, sourceType), eventTime);

    public Rotation AddRotation(Rotation rotationToAdd) => Hold(rotationToAdd, rotationToAdd.EventTime);

    public Rotation? GetRotationAtTime(float time) => OverrideMix<Rotation, RotationBlend>.FirstAt(Rotations, time);

    public bool HasRotationAtTime(float time) => GetRotationAtTime(time) != null;

    /// <param name="node">Whose facing it is; without him the way round a blend may change in its middle.</param>
    public Quaternion GetRotationAtTime(float time, Quaternion basePlayerRotation, AnimationPlayerNode? node = null)
    {
        mix.Weigh(Rotations, time);
        if (mix.Bridge is var (from, to, progress))
            return Headings.Facing(Headings.Blend(from.HeadingAt(from.LeavesFor(to)), to.HeadingAt(to.StartTime), progress));
        if (mix.Shares.Count == 0)
            return basePlayerRotation;

        float natural = Headings.Of(basePlayerRotation), heading = natural;
        for (int i = 0; i < mix.Shares.Count; i++)
        {
            (Rotation turn, float weight) = mix.Shares[i];
            heading = Headings.Blend(heading, turn.HeadingAt(time), turn.GetCurvedPercentage(time, i == 0 ? 1 : weight));
        }
        if (mix.Shares.Count == 1)
            heading += WayToNatural(mix.Shares[0].Override, heading, natural, time, node) * Spans.Clamp01(1 - mix.Sum);
        return Headings.Facing(heading);
    }

    public void RemoveRotation(Rotation? rotationToRemove) => Rotations.RemoveAll(held => held == rotationToRemove);

    public void ChopEnd(float time) => Rotations.RemoveAll(turn => turn.StartTime >= time);

    public void AddPreservedRotation(Quaternion rotation, float time) => preservedRotation = new(rotation, time);

    public Quaternion GetBlendedPreservedRotation(float time, Quaternion rotationToBlendWith, AnimationPlayerNode animNode) =>
        ApplyPreservedRotation(time, rotationToBlendWith, animNode);

    public Quaternion ApplyPreservedRotation(float time, Quaternion baseRotation, AnimationPlayerNode animNode)
    {
        if (preservedRotation is not { } seen)
            return baseRotation;
        if (seen.HasExpired)
            preservedRotation = null;
        if (!seen.Covers(time))
            return baseRotation;
        // As a correction of the new facing, which goes on turning; held still, he would catch up with it within a frame.
        float planned = Headings.Of(animNode.GetRotation(seen.Time, usePreserved: false));
        float error = Headings.Turn(planned, Headings.Of(seen.Rotation));
        return Headings.Facing(Headings.Of(baseRotation) + error * seen.Nearness(time));
    }

    /// <summary>
    /// The shorter way where the blend meets the turn, and the same way round from there on: his natural facing goes on
    /// turning, and where it passes the opposite of the turn's, he would flip over.
    /// </summary>
    private static float WayToNatural(Rotation turn, float heading, float natural, float time, AnimationPlayerNode? node)
    {
        float joint = Math.Clamp(time, turn.StartTime, turn.EndTime);
        if (node == null || joint == time)
            return Headings.Turn(heading, natural);
        float headingThen = turn.HeadingAt(joint);
        float naturalThen = Headings.Of(node.RotationTimeline.GetRotationAtTime(node, joint));
        return Headings.Turn(headingThen, naturalThen) + Headings.Turn(naturalThen, natural)
            - Headings.Turn(headingThen, heading);
    }

    /// <summary>A second turn for the same moment is handed back to be filled, but never takes effect.</summary>
    private Rotation Hold(Rotation turn, float eventTime)
    {
        if (!Rotations.Exists(held => held.EventTime == eventTime))
            Rotations.Add(turn);
        return turn;
    }

    public sealed class PreservedRotation(Quaternion rotation, float time) : PreservedMoment(time)
    {
        public readonly Quaternion Rotation = rotation;
    }
}
