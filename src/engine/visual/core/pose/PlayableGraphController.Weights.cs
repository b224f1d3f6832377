/*
 * Works out, for one moment, how much of the body each clip piece and the running cycles get.
 * SetTime clears the clip weights, weighs the active pieces, keeps the state of the heaviest, and
 * then leaves the running cycles what weight remains. The scan index, the mixer weights and the
 * foot-fall cache live on between frames, so these steps must keep their order. StateAt only reads
 * the queue and leaves the pose as it is.
 */
namespace VisualEngine;

public sealed partial class PlayableGraphController
{
    private const int FirstClipInput = 1;

    /// <summary>A clip player with no more weight than this is free for another piece of its clip.</summary>
    private const float FreeWeight = 0.01f;

    /// <summary>For the developers' display: times, progress and weights of each piece of the last frame.</summary>
    public readonly List<float> CurrentWeights = [];

    /// <summary>For each clip, the core mixer's inputs that play it.</summary>
    private readonly Dictionary<Clip, List<int>> m_ClipCacheDictionary = [];

    private float m_PreviousSetTime;
    /// <summary>
    /// Where the scans of the queue begin: the first piece that was active in the last frame.
    /// Whatever adds or removes pieces must set it back to 0, or it may point past one that still
    /// counts.
    /// </summary>
    private int m_PreviousSetTimeFirstIndex;
    private AnimatorStateInfo m_BaseState;
    private LocomotionIntroBlendCache m_UpcomingLocomotionIntroBlendCache = LocomotionIntroBlendCache.Unset;

    /// <summary>How much of the body the running cycles had in the last frame.</summary>
    public float LocomotionWeight => m_CoreAnimationMixer.GetInputWeight(m_LocomotionCorePlayableIndex);

    /// <summary>As of the last frame; of clips that are mixed, the heaviest.</summary>
    public AnimatorStateInfo GetCurrentAnimatorStateInfo(int layer) => layer switch
    {
        AnimatorStateInfo.BaseLayer => m_BaseState,
        AnimatorStateInfo.UpperBodyLayer => m_UpperTorsoLayer.State,
        _ => default,
    };

    /// <summary>What will have most of his body at a time to come; nothing while he runs or stands.</summary>
    public AnimatorStateInfo StateAt(float time)
    {
        AnimatorStateInfo heaviest = default;
        float most = 0.5f;
        // Weights are taken on a straight line here, without the fade curve or the velocity
        // mismatch, so they can differ from those SetTime gives. A piece without length has ended
        // by its own start and is skipped, so the division below has a duration above zero.
        for (int i = m_PreviousSetTimeFirstIndex; i < m_ClipInstructions.Count && m_ClipInstructions[i].StartTime <= time; i++)
        {
            PlayableGraphClipInstruction piece = m_ClipInstructions[i];
            if (piece.EndTime <= time)
                continue;
            float weight = float.Lerp(piece.StartWeight, piece.EndWeight, (time - piece.StartTime) / piece.Duration);
            if (weight >= most)
                (heaviest, most) = (piece.StateAt(time), weight);
        }
        return heaviest;
    }

    public void SetTime(float time, bool cullHistory)
    {
        // Pieces before the index had ended by the previous time, but they may be active again at
        // an earlier one.
        if (time < m_PreviousSetTime)
            m_PreviousSetTimeFirstIndex = 0;
        m_PreviousSetTime = time;
        // The weights must be zero before the scan, because FreeInput takes a low weight as the
        // sign that a player is not yet used in this frame.
        for (int input = FirstClipInput; input < m_CoreAnimationMixer.InputCount; input++)
            m_CoreAnimationMixer.SetInputWeight(input, 0);
        CurrentWeights.Clear();

        int heaviest = WeighActiveInstructions(time, cullHistory);
        m_BaseState = heaviest < 0 ? default : m_ClipInstructions[heaviest].StateAt(time);
        if (heaviest >= 0)
        {
            PrepareLocomotionIntro(m_ClipInstructions[heaviest]);
        }
        else
        {
            m_UpcomingLocomotionIntroBlendCache = LocomotionIntroBlendCache.Unset;
            m_LocomotionBlendTree.SetNextLocomotionIntroFootDownTiming(-1, -1, false);
        }
        ApplyAnimationWeights(time);
        if (m_IsOwnerOfPlayableGraph)
            m_PlayableGraph.Evaluate();
    }

    /// <summary>Gives the index of the heaviest, or -1.</summary>
    private int WeighActiveInstructions(float time, bool cullHistory)
    {
        (int heaviest, float mostWeight, bool isFirst) = (-1, 0, true);
        float oldest = cullHistory ? time - m_HistoryInSecondsToKeep : float.NegativeInfinity;
        for (int i = m_PreviousSetTimeFirstIndex; i < m_ClipInstructions.Count; i++)
        {
            PlayableGraphClipInstruction instruction = m_ClipInstructions[i];
            // The queue is sorted by start, so no later piece can have begun either.
            if (instruction.StartTime > time)
                break;
            if (instruction.EndTime < oldest || !Lasts(instruction, time))
                continue;
            float weight = PerformDefaultWeighting(instruction, time);
            CurrentWeights.Add(weight);
            // Pieces before this one are over, so the next frame can start here as long as time
            // runs forwards.
            if (isFirst)
                (m_PreviousSetTimeFirstIndex, isFirst) = (i, false);
            // Of equal weights the earlier piece stays. If no piece weighs more than 0, the result
            // stays -1 and the base state is empty.
            if (weight > mostWeight)
                (heaviest, mostWeight) = (i, weight);
        }
        return heaviest;
    }

    /// <summary>Where one piece ends and the next begins, only the next counts; the very last holds its final frame.</summary>
    private bool Lasts(in PlayableGraphClipInstruction instruction, float time)
    {
        if (time != instruction.EndTime)
            return time < instruction.EndTime;
        // Only a time exactly at the piece's end comes this far; once past it, even the last piece
        // no longer counts. At time 10 the tolerance is 0.00001. The tiny floor keeps the strict
        // comparison true when both times are 0.
        float tolerance = MathF.Max(1e-6f * MathF.MaxMagnitude(MathF.Abs(time), MathF.Abs(m_LatestInstructionEndTime)),
            8 * float.Epsilon);
        return MathF.Abs(m_LatestInstructionEndTime - time) < tolerance;
    }

    private float PerformDefaultWeighting(in PlayableGraphClipInstruction instruction, float time)
    {
        // AddClipInstruction makes the dictionary entry, so a clip that never went through it has
        // no player and gets no weight. Such a piece leaves two numbers in CurrentWeights, while a
        // played one leaves eight, the last added by the caller.
        if (instruction.GetClipToPlay() is not { } clip || !m_ClipCacheDictionary.TryGetValue(clip, out List<int>? inputs))
        {
            CurrentWeights.Add(-99999);
            return 0;
        }
        // A piece without length counts as finished and shows its last frame.
        float progress = instruction.Duration > 0 ? Math.Clamp((time - instruction.StartTime) / instruction.Duration, 0, 1) : 1;
        float clipTime = instruction.StartAnimTime + progress * (instruction.EndAnimTime - instruction.StartAnimTime);
        float weight = instruction.StartWeight == instruction.EndWeight
            ? instruction.StartWeight
            : FadeWeight(instruction, progress, time);
        int input = FreeInput(clip, inputs);
        m_CoreAnimationMixer.GetInput(input)!.SetTime(clipTime);
        m_CoreAnimationMixer.SetInputWeight(input, weight);
        CurrentWeights.AddRange(
            instruction.StartAnimTime, instruction.EndAnimTime, progress, clipTime, instruction.StartWeight,
            instruction.EndWeight, weight);
        return weight;
    }

    private float FadeWeight(in PlayableGraphClipInstruction instruction, float progress, float time)
    {
        float rise = instruction.EndWeight - instruction.StartWeight;
        Curve curve = instruction.WeightCurve
            ?? (rise > 0
                ? VisualEngineVariables.Instance.AnimationBlendInCurve
                : VisualEngineVariables.Instance.AnimationBlendOutCurve);
        // The curve gives the place between the two weights, whichever comes first. From 0.4 to 1
        // with a curve value of 0.5 the weight is 0.4 + 0.6 * 0.5 = 0.7.
        float weight = MathF.Min(instruction.StartWeight, instruction.EndWeight)
            + MathF.Abs(rise) * Math.Clamp(curve.Evaluate(progress), 0, 1);
        if (instruction.AssociatedActionEvent is not { } action
            || m_AnimationPlayerNode.OverrideRunTimeline.GetRunForActionEvent(action) is not { } run)
            return weight;

        // Where the figure does not yet move as the clip does, its feet would skate, so the clip gets less of the body.
        float mismatch = Math.Clamp(
            0.5f * Vector3.Distance(run.GetVelocityAtTime(time), m_AnimationPlayerNode.GetRunVelocity(time)), 0, 1);
        // A velocity difference of 1 gives mismatch 0.5 and exponent 2, so 0.6 becomes 0.36; from
        // a difference of 2 on, the exponent is 3 and 0.6 becomes 0.216. Weights of 0 and 1 stay
        // as they are, so a fade still meets its neighbours.
        return MathF.Pow(weight, 1 + 2 * mismatch);
    }

    /// <summary>
    /// Two pieces of one clip can be active together, each at its own clip time, so each needs its
    /// own player. A new one is added only when those at hand are taken, and it stays for later
    /// frames.
    /// </summary>
    private int FreeInput(Clip clip, List<int> inputs)
    {
        foreach (int input in inputs)
        {
            if (m_CoreAnimationMixer.GetInputWeight(input) <= FreeWeight)
                return input;
        }
        inputs.Add(CreateClipPlayer(clip));
        return inputs[^1];
    }

    private int CreateClipPlayer(Clip clip) => m_CoreAnimationMixer.AddInput(new ClipPlayer(clip));

    private void ApplyAnimationWeights(float time)
    {
        m_UpperTorsoLayer.SetTime(time);
        m_FinalMixer.SetInputWeight(m_UpperTorsoIndex, m_UpperTorsoLayer.HasAnim ? 1 : 0);

        // Clip weights of 0.8 and 0.6 add up to 1.4 and are scaled to about 0.57 and 0.43, which
        // leaves the running cycles 0. A sum of 0.7 is not scaled and leaves them 0.3.
        float sum = 0;
        for (int input = FirstClipInput; input < m_CoreAnimationMixer.InputCount; input++)
            sum += m_CoreAnimationMixer.GetInputWeight(input);
        for (int input = FirstClipInput; sum > 1 && input < m_CoreAnimationMixer.InputCount; input++)
            m_CoreAnimationMixer.SetInputWeight(input, m_CoreAnimationMixer.GetInputWeight(input) / sum);
        m_CoreAnimationMixer.SetInputWeight(m_LocomotionCorePlayableIndex, Math.Clamp(1 - sum, 0, 1));

        m_LocomotionBlendTree.Time = time;
        m_LocomotionBlendTree.UpdateWeights(new Vector2(Strafe, ForwardSpeed));
        m_LocomotionBlendTree.SetLean(TurnLean, true);
        ref LocomotionIntroBlendCache intro = ref m_UpcomingLocomotionIntroBlendCache;
        // The weight read here was set just above, so the choice rests on this frame's mix and not
        // on the last one's.
        if (LocomotionWeight > 0)
        {
            m_LocomotionBlendTree.FlushChanges();
        }
        else if (!intro.IsValid || intro.HasCommitted)
        {
            m_LocomotionBlendTree.GenerateRunCycleHistoryState();
        }
        else
        {
            // The run is hidden now, so its phase may jump to where it meets the clip's last foot fall.
            m_LocomotionBlendTree.SetNextLocomotionIntroFootDownTiming(time, intro.FootDownTime, intro.IsLeftFootDown);
            // Later frames of the same piece now take the history branch, so the phase is set once
            // for each piece.
            intro.HasCommitted = true;
        }
    }

    private void PrepareLocomotionIntro(in PlayableGraphClipInstruction instruction)
    {
        ref LocomotionIntroBlendCache intro = ref m_UpcomingLocomotionIntroBlendCache;
        // The heaviest piece comes by in every frame. While it is the same clip with the same
        // start, the cache must stay, or HasCommitted would be lost and the phase set again.
        if (instruction.GetClipToPlay() is not { } clip
            || clip == intro.Clip && instruction.StartTime == intro.InstructionStartTime)
            return;
        LocomotionMetaData falls = instruction.AnimationMetadata.LocomotionEndMetaData;
        (float left, float right) = instruction.PlaysMirroredClip ? falls.Mirrored : falls;
        float last = MathF.Max(left, right);
        // The later of the two foot falls is turned into game time: a start of 20, a fall at 1.2
        // and a clip start of 0.5 give 20.7. If both falls are negative there is none to meet, so
        // the entry counts as committed from the start.
        intro = new LocomotionIntroBlendCache(
            clip, instruction.StartTime, left > right, instruction.StartTime + last - instruction.StartAnimTime,
            HasCommitted: last < 0);
    }

    private record struct LocomotionIntroBlendCache(
        Clip? Clip, float InstructionStartTime, bool IsLeftFootDown, float FootDownTime, bool HasCommitted)
    {
        public static LocomotionIntroBlendCache Unset => new(null, -1, false, -1, false);

        public readonly bool IsValid => Clip != null && InstructionStartTime >= 0;
    }
}
