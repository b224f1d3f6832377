using Assets.Character;
using ME;

namespace VisualEngine;

/// <summary>One person: where he is, which way he faces and what he plays, at any time.</summary>
public sealed partial class AnimationPlayerNode
{
    private const float SpeedSampleSeconds = 0.05f;
    private const int FootSamples = 20;

    public static bool AllowTimelineOverrides = true;

    public readonly PlayableGraphController PlayableGraphController;
    public EntityId EntityID;

    /// <summary>Has the position. Its first child has the facing, and that one's first child the body's size.</summary>
    public readonly SceneObject PlayerTransform;
    public readonly BoneReferences? PlayerBones;
    public RunTimeline RunTimeline = new();
    public readonly OverrideRunTimeline OverrideRunTimeline;
    public RotationTimeline RotationTimeline = new(float.NegativeInfinity, 0, 0, 0);
    public readonly OverrideRotationTimeline OverrideRotationTimeline = new();

    private readonly TurnLeanTimeline m_LeanTimeline;
    private readonly Pace pace;
    private RotationTimeline? m_stashedRotationTimeline;
    private RunTimeline? m_stashedRunTimeline;

    public AnimationPlayerNode(SceneObject transform, Skeleton animator, string name, PoseGraph? playableGraphToUse)
    {
        PlayerTransform = transform;
        pace = new Pace(this);
        PlayerBones = animator.Get<BoneReferences>();
        OverrideRunTimeline = new OverrideRunTimeline(this);
        m_LeanTimeline = new TurnLeanTimeline(RunTimeline, OverrideRunTimeline, OverrideSegments);
        PlayableGraphController = new PlayableGraphController(this, animator, name, playableGraphToUse);
    }

    /// <summary>How far from his place he is drawn, to be out of somebody's way, and with him his marks on the grass.</summary>
    internal Vector3 Aside
    {
        get => PlayerTransform.Children[0].LocalPosition;
        set
        {
            for (int i = 0; i < PlayerTransform.Children.Count; i++)
                PlayerTransform.Children[i].LocalPosition = value with { Y = PlayerTransform.Children[i].LocalPosition.Y };
        }
    }

    /// <summary>How fast he steps aside, which his legs answer.</summary>
    internal Vector3 AsideVelocity { get; set; }

    internal Vector3 DrawnVelocity { get; private set; }

    /// <summary>He crouches while the ball may be shot at his goal.</summary>
    public bool KeepsGoal { get; set; }

    public float PlayerHeightScale => PlayerTransform.Children[0].Children[0].LocalScale.X;

    public Vector3 GetRunPosition(float time, bool allowOverride = true, bool usePreserved = true)
    {
        Vector3 simulated = RunTimeline.GetPositionAtTime(time);
        Vector3 position = AllowTimelineOverrides && allowOverride && OverrideRunTimeline.HasRunAtTime(time)
            ? OverrideRunTimeline.GetPositionAtTime(time, simulated)
            : simulated;
        return usePreserved ? OverrideRunTimeline.GetBlendedPreservedPosition(time, position, simulated, this) : position;
    }

    public Vector3 GetRunVelocity(float time, bool allowOverride = true)
    {
        if (time > RunTimeline.Stop)
            return Vector3.Zero;
        Vector3 simulated = RunTimeline.GetVelocityAtTime(time);
        return AllowTimelineOverrides && allowOverride && OverrideRunTimeline.HasRunAtTime(time)
            ? OverrideRunTimeline.GetVelocityAtTime(time, simulated)
            : simulated;
    }

    public Quaternion GetRotation(float time, bool allowOverride = true, bool usePreserved = true)
    {
        Quaternion rotation = RotationTimeline.GetRotationAtTime(this, time);
        if (AllowTimelineOverrides && allowOverride && OverrideRotationTimeline.HasRotationAtTime(time))
            rotation = OverrideRotationTimeline.GetRotationAtTime(time, rotation, this);
        if (usePreserved)
            rotation = OverrideRotationTimeline.ApplyPreservedRotation(time, rotation, this);
        return float.IsNaN(rotation.X) ? Quaternion.Identity : rotation;
    }

    public Vector3 GetBoneWorldPositionAtTime(Vector3 animationSpaceBonePosition, float time) =>
        GetRunPosition(time) + Vector3.Transform(animationSpaceBonePosition * PlayerTransform.LocalScale.X, GetRotation(time));

    public void SetTime(float time)
    {
        RotationTimeline.DebugNode = this;
        SceneObject facing = PlayerTransform.Children[0];
        PlayerTransform.Position = pace.Follow(GetRunPosition(time), time);
        facing.Rotation = GetRotation(time);

        // Measured on the drawn path, so that the legs also answer to blends and corrections.
        Vector3 way = GetRunPosition(time + SpeedSampleSeconds) - GetRunPosition(time - SpeedSampleSeconds);
        DrawnVelocity = way / (2 * SpeedSampleSeconds) + pace.Change;
        Vector3 seen = DrawnVelocity + AsideVelocity;
        (PlayableGraphController.Strafe, PlayableGraphController.ForwardSpeed) =
            pace.Stride(new Vector2(Vector3.Dot(seen, facing.Right), Vector3.Dot(seen, facing.Forward)));
        if (!VisualEngineEventsHelper.IsHighSpeedPlayback())
            PlayableGraphController.TurnLean = m_LeanTimeline.GetLeanAtTime(time);
        PlayableGraphController.SetTime(time, !VisualEngineStandalonePlayer.IsPlaying);
    }

    public void AddAnimationToPlay(PlayableGraphClipInstruction clipInstruction) =>
        PlayableGraphController.AddClipInstruction(clipInstruction);

    public void AddTorsoAnimationToPlay(PlayableGraphClipInstruction instruction) =>
        PlayableGraphController.AddTorsoClipInstruction(instruction);

    public void ClearAnimations() => PlayableGraphController.ClearClipInstructions();

    /// <summary>The one that ends last; of equals the first.</summary>
    public PlayableGraphClipInstruction GetLastAnimationToPlay()
    {
        PlayableGraphClipInstruction last = default;
        float latestEnd = -100000000;
        foreach (PlayableGraphClipInstruction instruction in PlayableGraphController.m_ClipInstructions)
        {
            if (instruction.EndTime > latestEnd)
                (last, latestEnd) = (instruction, instruction.EndTime);
        }
        return last;
    }

    public void StashRunTimeline() => m_stashedRunTimeline = RunTimeline;

    public void ApplyRunTimelineStash() => (RunTimeline, m_stashedRunTimeline) = (m_stashedRunTimeline ?? RunTimeline, null);

    public void StashRotationTimeline() => m_stashedRotationTimeline = RotationTimeline;

    public void ApplyRotationTimelineStash() =>
        (RotationTimeline, m_stashedRotationTimeline) = (m_stashedRotationTimeline ?? RotationTimeline, null);

    /// <summary>Sets the node to each sampled time, which the running cycle remembers: not for a figure being watched.</summary>
    public Curve GetFootPlacementCurve(float startTime, float endTime)
    {
        var curve = new Curve();
        float step = (endTime - startTime) / FootSamples;
        for (int k = 0; k < FootSamples; k++)
        {
            SetTime(startTime + k * step);
            AddFootPlacementPoint(curve, k * step, GetFootPlacement(PlayerBones!.LeftFoot, PlayerBones.RightFoot));
        }
        return curve;
    }

    /// <summary>Positive while the right foot is the higher one.</summary>
    public static float GetFootPlacement(SceneObject leftFoot, SceneObject rightFoot) =>
        Spans.Clamp01((rightFoot.Position.Y - 0.125f) * 8) - Spans.Clamp01((leftFoot.Position.Y - 0.125f) * 8);

    public static void AddFootPlacementPoint(Curve curve, float time, float value) => curve.AddKey(time, value);

    public void ChopStart(float time)
    {
        RunTimeline.ChopStart(time);
        RotationTimeline.ChopStart(time);
        PlayableGraphController.ChopStart(time);
        DropEndedSegments(OverrideSegments, time);
        DropEndedSegments(OverrideRotationSegments, time);
    }

    /// <summary>Overrides and whole-body clips are not cut here: they go with their events.</summary>
    public void ChopEnd(float time)
    {
        PlayableGraphController.ChopEndUpperBody(time);
        ChopSegments(OverrideSegments, time);
        ChopSegments(OverrideRotationSegments, time);
        RunTimeline.ChopEnd(time);
        RotationTimeline.ChopEnd(time);
    }

    public void Cleanup()
    {
        PreviousActionEvents.ForEach(previous => previous.Cleanup());
        m_LeanTimeline.Cleanup();
        PreviousActionEvents.Clear();
        PlayableGraphController.DestroyGraph();
        OverrideSegments.Clear();
        OverrideRotationSegments.Clear();
        OverrideRunTimeline.Cleanup();
        RunTimeline.Clear();
    }
}
