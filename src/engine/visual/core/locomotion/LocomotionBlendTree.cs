/*
 * Builds a two-level mixer and moves it each update. GetOrCreatePlayable lays the blend of all
 * cycles on input 0 of the root, with leans and a keeper's stance as layers above. UpdateWeights
 * turns the speed into weights and a weighted cycle length, and SetLean stores the lean.
 * FlushChanges then writes weights and clip times to the graph, so it has to come last and needs a
 * built graph. The cached values per clip spare the graph writes that would change nothing.
 */
namespace VisualEngine;

/// <summary>
/// Standing, walking and running in every direction: cycles at points of the speed plane, blended by nearness and all
/// driven by one phase, so that the feet stay in step whatever the blend.
/// </summary>
public sealed partial class LocomotionBlendTree : Component
{
    /// <summary>
    /// Initialise writes to this index, so Clips needs at least ten entries.
    /// </summary>
    public const int IdleSlot = 9;

    /// <summary>
    /// Input 0 is the locomotion mixer. Without a stance the root has three inputs, with one it has
    /// five.
    /// </summary>
    private const int k_LeftLeanInput = 1, k_RightLeanInput = 2, k_StanceInput = 3, k_StanceArmsInput = 4;

    /// <summary>At these speeds his legs no longer take part in the stance, and his arms neither.</summary>
    private const float k_StanceLegSpeed = 1.2f, k_StanceArmSpeed = 4;

    /// <summary>The figure's own array: building the tree writes its way of standing into it.</summary>
    public BlendTreeClip[]? Clips;

    private TurnLeanConfiguration m_LeanConfiguration = null!;
    private float[] m_Weights = [];
    private ClipConfigCache[] m_ClipsConfigCache = [];
    private Vector2[] m_ParameterSpaceOffsets = [];
    private PoseGraph? m_PlayableGraph;
    private LayerMixer? m_RootMixerPlayable;
    private Mixer? m_LocomotionMixerPlayable;
    private ClipPlayer[] m_ClipPlayables = [];
    /// <summary>
    /// Also the speed by which FlushStance fades the stance.
    /// </summary>
    private Vector2 m_PreviousWeightsSamplePoint;
    private bool m_HaveWeightsBeenUpdated;
    private float m_CurrentLean;
    private bool m_LimitCurrentLeanBySpeed;
    private bool m_IsLeanDirty;
    /// <summary>
    /// Signed like the lean itself: below 0 is the left clip's weight.
    /// </summary>
    private float m_CurrentLeanWeight;
    private float m_CurrentForwardMovementSpeed;
    private float m_CurrentWeightedClipLength;
    private float m_CurrentWeightedLeftFootFallPosition, m_CurrentWeightedRightFootFallPosition;

    public Clip? KeeperStance;

    /// <summary>From 0 to 1, how much a keeper awaits a shot.</summary>
    public float Readiness { get; set; }

    /// <summary>Match seconds; set before every update.</summary>
    public float Time { get; set; }

    /// <summary>
    /// Setting this makes the next GetOrCreatePlayable build everything anew.
    /// </summary>
    public bool ParentGraphWasDestroyed { get; set; }

    public bool IsCurrentRootGraphValid =>
        !ParentGraphWasDestroyed && m_RootMixerPlayable is { IsValid: true } && m_PlayableGraph is { IsValid: true };

    public LayerMixer? GetOrCreatePlayable(PoseGraph graph)
    {
        if (IsCurrentRootGraphValid || Clips == null)
            return m_RootMixerPlayable;
        (m_PlayableGraph, ParentGraphWasDestroyed) = (graph, false);
        // Has to come first: it creates the caches and fetches the lean configuration used below.
        Initialise(Clips);

        m_LocomotionMixerPlayable = new Mixer(Clips.Length);
        m_RootMixerPlayable = new LayerMixer(KeeperStance == null ? k_StanceInput : k_StanceArmsInput + 1);
        m_RootMixerPlayable.Connect(0, m_LocomotionMixerPlayable);
        m_RootMixerPlayable.SetInputWeight(0, 1);
        m_RootMixerPlayable.Connect(k_LeftLeanInput, new ClipPlayer(m_LeanConfiguration.LeftLeanClip));
        m_RootMixerPlayable.Connect(k_RightLeanInput, new ClipPlayer(m_LeanConfiguration.RightLeanClip));
        m_RootMixerPlayable.SetMask(k_LeftLeanInput, m_LeanConfiguration.LeanMask);
        m_RootMixerPlayable.SetMask(k_RightLeanInput, m_LeanConfiguration.LeanMask);

        if (KeeperStance != null)
        {
            // The same clip lies on two layers because legs and arms leave the stance at different
            // speeds.
            m_RootMixerPlayable.Connect(k_StanceInput, new ClipPlayer(KeeperStance));
            m_RootMixerPlayable.Connect(k_StanceArmsInput, new ClipPlayer(KeeperStance));
            m_RootMixerPlayable.SetMask(k_StanceArmsInput, BodyMask.UpperBody);
        }

        m_ClipPlayables = new ClipPlayer[Clips.Length];
        for (int i = 0; i < Clips.Length; i++)
        {
            m_ClipsConfigCache[i] = Describe(Clips[i]);
            m_ClipPlayables[i] = new ClipPlayer(Clips[i].motion);
            // Player and cache start at the same time, as FlushClip skips a time equal to the
            // cached one.
            m_ClipPlayables[i].SetTime(m_ClipsConfigCache[i].Time);
            m_LocomotionMixerPlayable.Connect(i, m_ClipPlayables[i]);
        }
        return m_RootMixerPlayable;
    }

    /// <summary>The point is the speed sideways and forwards.</summary>
    public void UpdateWeights(Vector2 samplePoint)
    {
        // Stands before the returns, so that a new forward speed reaches a limited lean even while
        // there is no mixer.
        m_IsLeanDirty |= m_LimitCurrentLeanBySpeed && samplePoint.Y != m_CurrentForwardMovementSpeed;
        m_CurrentForwardMovementSpeed = samplePoint.Y;
        if (m_LocomotionMixerPlayable is not { IsValid: true } || Clips == null)
            return;
        // Initialise clears the flag, so a rebuilt tree gets its weights even at an unchanged
        // speed.
        if (m_HaveWeightsBeenUpdated && samplePoint == m_PreviousWeightsSamplePoint)
            return;

        float sum = 0;
        for (int i = 0; i < Clips.Length; i++)
            sum += m_Weights[i] = BandWeight(i, samplePoint - Clips[i].position);
        (m_CurrentWeightedClipLength, m_CurrentWeightedLeftFootFallPosition, m_CurrentWeightedRightFootFallPosition) = (0, 0, 0);
        for (int i = 0; i < Clips.Length; i++)
        {
            // The sum cannot be 0 while the clips' points differ: the clip nearest to the sample
            // is at most halfway to any other, so its raw weight is at least 0.5.
            float weight = m_Weights[i] *= 1 / sum;
            // One cycle of the blend takes the weighted mean: 0.75 of a 1 s cycle and 0.25 of a
            // 0.6 s cycle give 0.9 s.
            m_CurrentWeightedClipLength += weight * m_ClipsConfigCache[i].TimeScaledClipLength;
            m_CurrentWeightedLeftFootFallPosition += weight * m_ClipsConfigCache[i].NormalisedLeftFootFallTime;
            m_CurrentWeightedRightFootFallPosition += weight * m_ClipsConfigCache[i].NormalisedRightFootFallTime;
        }
        (m_PreviousWeightsSamplePoint, m_HaveWeightsBeenUpdated) = (samplePoint, true);
    }

    /// <summary>Negative leans to the left.</summary>
    public void SetLean(float lean, bool limitBySpeed)
    {
        lean = Math.Clamp(lean, -1, 1);
        if (lean != m_CurrentLean || limitBySpeed != m_LimitCurrentLeanBySpeed)
            (m_CurrentLean, m_LimitCurrentLeanBySpeed, m_IsLeanDirty) = (lean, limitBySpeed, true);
    }

    public void FlushChanges()
    {
        // One phase for all clips, taken from the blended length that UpdateWeights left behind.
        float phase = GetRunCyclePosition(Time, m_CurrentWeightedClipLength);
        TrimHistory(Time - HistoryInSecondsToKeep);
        for (int i = 0; i < m_ClipPlayables.Length; i++)
            FlushClip(i, phase);
        if (m_IsLeanDirty)
            FlushLean();
        if (KeeperStance == null)
            return;
        FlushStance(k_StanceInput, k_StanceLegSpeed);
        FlushStance(k_StanceArmsInput, k_StanceArmSpeed);
    }

    /// <summary>
    /// Without clips, UpdateWeights returns early and GetOrCreatePlayable builds nothing more.
    /// </summary>
    public void Cleanup() => (Clips, m_ClipsConfigCache, m_ClipPlayables) = (null, [], []);

    private void Initialise(BlendTreeClip[] clips)
    {
        // Chosen once per build, and before Describe reads the clip's length.
        clips[IdleSlot].motion = Chance.Pick(VisualEngineVariables.Instance.IdleAnimations);
        m_RunCyclePositionHistory.Clear();
        m_LeanConfiguration = Get<TurnLeanConfiguration>()!;
        (m_HaveWeightsBeenUpdated, m_CurrentLeanWeight, m_IsLeanDirty) = (false, 0, true);
        int count = clips.Length;
        (m_Weights, m_ClipsConfigCache) = (new float[count], new ClipConfigCache[count]);
        // Row i holds the ways from clip i to each clip, which BandWeight reads as one slice.
        m_ParameterSpaceOffsets = new Vector2[count * count];
        for (int i = 0; i < count; i++)
        {
            for (int j = 0; j < count; j++)
            {
                Vector2 way = clips[j].position - clips[i].position;
                // Divided by the squared length, so that a dot product gives 0 at clip i and 1 at
                // clip j. Two clips must not share a point, as the length would be 0.
                m_ParameterSpaceOffsets[i * count + j] = i == j ? Vector2.Zero : way / way.LengthSquared();
            }
        }
    }

    private static ClipConfigCache Describe(in BlendTreeClip clip)
    {
        (float length, float offset, bool isBackwards) = (clip.motion.Length, clip.cycleOffset, clip.timeScale < 0);
        // The start time is where FlushClip puts the clip at phase 0. A 1.2 s clip with offset
        // 0.25 and time scale -1.5 starts at 0.9 s and has a scaled length of 0.8 s.
        return new ClipConfigCache((isBackwards ? 1 - offset : offset) * length, 0, length, length / MathF.Abs(clip.timeScale),
            isBackwards, PhaseOf(clip.locomotionMetaData.LeftFootFallTime), PhaseOf(clip.locomotionMetaData.RightFootFallTime));

        float PhaseOf(float seconds) => isBackwards ? 1 - Frac(seconds / length - offset) : Frac(seconds / length - offset);
    }

    /// <summary>1 at the clip's own point, falling to 0 across the band towards each other clip.</summary>
    private float BandWeight(int clip, Vector2 way)
    {
        // With clips at forward speeds 0 and 4, a sample at 1 has shares of 0.25 and 0.75 towards
        // the other, hence weights of 0.75 and 0.25. The clip's own entry is zero and takes
        // nothing away.
        float weight = 1;
        foreach (Vector2 towardsOther in m_ParameterSpaceOffsets.AsSpan(clip * m_Weights.Length, m_Weights.Length))
        {
            float share = Vector2.Dot(way, towardsOther);
            if (share > 1)
                return 0;
            weight = MathF.Min(weight, 1 - share);
        }
        return weight;
    }

    private void FlushClip(int index, float phase)
    {
        ref ClipConfigCache cache = ref m_ClipsConfigCache[index];
        // Written even when it falls to 0, or the clip would keep its last weight in the mixer.
        if (m_Weights[index] != cache.Weight)
            m_LocomotionMixerPlayable!.SetInputWeight(index, cache.Weight = m_Weights[index]);
        // A silent clip keeps its old time; it is set to the common phase again once it has
        // weight.
        if (!(cache.Weight > 0))
            return;
        phase += Clips![index].cycleOffset;
        // Forwards the time may run past the clip's length. Backwards it is folded into one cycle
        // and mirrored: phase 0.2 without offset becomes 0.8 of the length.
        float time = (cache.IsPlayingBackwards ? 1 - Frac(phase) : phase) * cache.RealClipLength;
        if (time != cache.Time)
            m_ClipPlayables[index].SetTime(cache.Time = time);
    }

    private void FlushStance(int input, float fastest)
    {
        // At speed 0.6 the legs keep 0.5 of the stance and the arms 0.85.
        float slowness = Math.Clamp(1 - m_PreviousWeightsSamplePoint.Length() / fastest, 0, 1);
        m_RootMixerPlayable!.SetInputWeight(input, Readiness * slowness);
        // The stance follows match time, not the phase of the run.
        m_RootMixerPlayable.GetInput(input)!.SetTime(Time);
    }

    private void FlushLean()
    {
        m_IsLeanDirty = false;
        float weight = MathF.Abs(m_CurrentLean);
        if (m_LimitCurrentLeanBySpeed)
            weight = MathF.Min(weight, 1) * m_LeanConfiguration.LeanLimitBySpeed.Evaluate(m_CurrentForwardMovementSpeed);
        // Signed, or a lean that changes sides at the same strength would stay on the old side.
        weight = MathF.CopySign(weight, m_CurrentLean);
        if (weight == m_CurrentLeanWeight)
            return;
        m_CurrentLeanWeight = weight;
        // One side is 0 at a time: -0.4 gives left 0.4 and right 0.
        m_RootMixerPlayable!.SetInputWeight(k_LeftLeanInput, MathF.Max(-weight, 0));
        m_RootMixerPlayable.SetInputWeight(k_RightLeanInput, MathF.Max(weight, 0));
    }

    /// <summary>
    /// Rounds down, so negative values wrap as well: -0.25 gives 0.75.
    /// </summary>
    private static float Frac(float value) => value - MathF.Floor(value);
}
