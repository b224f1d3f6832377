/*
 * Builds the mixers for one person and keeps the queue of clip pieces that they play. The
 * constructor joins the running cycles and the clip players in a core mixer, and lays the
 * upper-body layer over it in a final mixer that feeds the output. Pieces are added, chopped and
 * removed here, and each such change resets the scan index that SetTime and StateAt rely on. The
 * pose graph is either the controller's own or lent by a caller, which decides who evaluates it
 * and how much is destroyed at the end.
 */
using ME;

namespace VisualEngine;

/// <summary>
/// Turns one person's queue of clip pieces into a pose: the clips are mixed with his running cycles, and the upper-body
/// layer lies over both.
/// </summary>
public sealed partial class PlayableGraphController
{
    private const int k_DefaultClipInstructionListCapacity = 100;
    private const float k_DefaultHistoryInSecondsToKeep = 30;

    [OutlivesMatch]
    private static int s_IDGenerator;

    /// <summary>
    /// Kept in order of start and then end. Code that changes it directly passes by the clip
    /// players, the latest end time and the scan index that AddClipInstruction keeps in step.
    /// </summary>
    public readonly SortedQueue<PlayableGraphClipInstruction> m_ClipInstructions = new(k_DefaultClipInstructionListCapacity);
    public readonly PlayableGraphAnimationLayer m_UpperTorsoLayer;

    private readonly AnimationPlayerNode m_AnimationPlayerNode;
    private readonly bool m_IsOwnerOfPlayableGraph;
    private readonly PoseGraph m_PlayableGraph;
    private readonly PoseOutput m_AnimationPlayableOutput;
    private readonly LocomotionBlendTree m_LocomotionBlendTree;
    private readonly PlayableGraphLifeCycleTracker m_LifeCycleTracker;
    private readonly LayerMixer m_FinalMixer = new();
    private readonly Mixer m_CoreAnimationMixer = new();
    private readonly int m_LocomotionCorePlayableIndex, m_UpperTorsoIndex;
    private float m_HistoryInSecondsToKeep = k_DefaultHistoryInSecondsToKeep;
    private float m_LatestInstructionEndTime;

    /// <param name="graphToUse">Evaluated by its owner. Without one the controller keeps and evaluates its own.</param>
    public PlayableGraphController(AnimationPlayerNode node, Skeleton animator, string name, PoseGraph? graphToUse)
    {
        (m_AnimationPlayerNode, LegacyAnimatorController) = (node, animator);
        m_LocomotionBlendTree = animator.Get<LocomotionBlendTree>()
            ?? throw new InvalidOperationException($"{animator.Object.Path} cannot run; give it a LocomotionBlendTree.");
        m_LifeCycleTracker = animator.Object.GetOrAdd<PlayableGraphLifeCycleTracker>();
        m_LifeCycleTracker.Destroyed += OnDestroyed;

        // A graph that is given but no longer valid counts as none, so the controller then makes
        // its own.
        m_IsOwnerOfPlayableGraph = graphToUse is not { IsValid: true };
        m_PlayableGraph = m_IsOwnerOfPlayableGraph ? new($"{s_IDGenerator++} - {name} - PlayableGraphController") : graphToUse!;
        m_AnimationPlayableOutput = m_PlayableGraph.AddOutput("PlayerAnimName", animator);
        m_AnimationPlayableOutput.Source = m_FinalMixer;

        // The running cycles must be the core mixer's first input, since the loops over the clips
        // begin at FirstClipInput and would otherwise weigh them as a clip.
        m_LocomotionCorePlayableIndex =
            m_CoreAnimationMixer.AddInput(m_LocomotionBlendTree.GetOrCreatePlayable(m_PlayableGraph)!, 1);
        // The torso layer is expected in the place right after the core mixer. Another input added
        // to the final mixer before the layer is built would make this index, and the mask and
        // weight set through it, belong to the wrong input.
        m_UpperTorsoIndex = m_FinalMixer.AddInput(m_CoreAnimationMixer, 1) + 1;
        m_UpperTorsoLayer = new PlayableGraphAnimationLayer(m_FinalMixer);
        SetUpperTorsoMask(AvatarMaskStore.Instance?.UpperBodyMask ?? BodyMask.UpperBody);
    }

    public Skeleton LegacyAnimatorController { get; }

    /// <summary>Metres per second in the figure's own frame.</summary>
    public float Strafe { get; set; }

    public float ForwardSpeed { get; set; }
    public float TurnLean { get; set; }

    /// <inheritdoc cref="LocomotionBlendTree.Readiness"/>
    public float Readiness
    {
        get => m_LocomotionBlendTree.Readiness;
        set => m_LocomotionBlendTree.Readiness = value;
    }

    public float HistoryInSecondsToKeep
    {
        get => m_HistoryInSecondsToKeep;
        // The running cycles keep their own history, so both lengths are set together.
        set => m_HistoryInSecondsToKeep = m_LocomotionBlendTree.HistoryInSecondsToKeep = value;
    }

    public void SetUpperTorsoMask(BodyMask mask) => m_FinalMixer.SetMask(m_UpperTorsoIndex, mask);

    public void AddClipInstruction(PlayableGraphClipInstruction instruction)
    {
        // Players are kept under the clip that is really played, so a mirrored clip has players
        // apart from the plain one. The first is made here, because the weighting gives nothing to
        // a clip without an entry.
        Clip clip = instruction.GetClipToPlay() ?? throw new ArgumentException("An instruction needs a clip to play.");
        if (!m_ClipCacheDictionary.ContainsKey(clip))
            m_ClipCacheDictionary[clip] = [CreateClipPlayer(clip)];
        m_ClipInstructions.Add(instruction);
        m_LatestInstructionEndTime = MathF.Max(m_LatestInstructionEndTime, instruction.EndTime);
        // The new piece may sort before the one where the scan would start.
        m_PreviousSetTimeFirstIndex = 0;
    }

    public void AddTorsoClipInstruction(PlayableGraphClipInstruction instruction) => m_UpperTorsoLayer.SetClip(instruction);

    public void RemovePlayableGraphClipInstruction(PlayableGraphClipInstruction instruction)
    {
        // Equal pieces may be queued more than once, so it removes until none is found.
        while (m_ClipInstructions.Remove(instruction)) { }
        m_PreviousSetTimeFirstIndex = 0;
    }

    public void ClearClipInstructions()
    {
        // The clip players stay in the mixer and the dictionary, ready for new pieces of the same
        // clips.
        m_ClipInstructions.Clear();
        m_PreviousSetTimeFirstIndex = 0;
    }

    public void ChopStart(float time)
    {
        // Only the front is looked at, and a piece that ends exactly at the time stays. With
        // pieces from 0 to 10 and from 1 to 2, a chop at 5 removes neither, because the first is
        // still running.
        while (m_ClipInstructions.Count > 0 && time > m_ClipInstructions[0].EndTime)
            m_ClipInstructions.RemoveFirstElements(1);
        m_LocomotionBlendTree.ChopStartOfRunCyclePositionHistory(time);
        m_PreviousSetTimeFirstIndex = 0;
    }

    /// <summary>Takes out the gestures of events that are rolled back. One that is seen already is made to its end.</summary>
    public void ChopEndUpperBody(float time)
    {
        float shown = VisualEngineManager.ShownTime;
        // The event's start decides if there is one. A gesture from 11.5 whose event starts at 12
        // goes in a chop at 12 when the shown time is 11, but stays when it is 11.8.
        m_UpperTorsoLayer.PlayQueue.RemoveAll(gesture =>
            (gesture.AssociatedActionEvent?.StartTime ?? gesture.StartTime) >= time && gesture.StartTime > shown);
    }

    /// <summary>The start pushed past every piece that it falls into or within 0.1 s of.</summary>
    public float GetAdjustedStartTimeForAnim(float wantedAnimStart)
    {
        // One pass is enough because the pieces come in order of start. With pieces from 1 to 2
        // and from 2 to 3, a wish for 1.5 moves to 2 and then to 3.
        for (int i = 0; i < m_ClipInstructions.Count; i++)
        {
            PlayableGraphClipInstruction piece = m_ClipInstructions[i];
            if (wantedAnimStart >= piece.StartTime - 0.1f && wantedAnimStart <= piece.EndTime + 0.1f)
                wantedAnimStart = piece.EndTime;
        }
        return wantedAnimStart;
    }

    public void DestroyGraph()
    {
        OnDestroyed();
        // The graph or output is gone by now, so the figure's own end must not destroy it a second
        // time.
        m_LifeCycleTracker.Destroyed -= OnDestroyed;
        ClearClipInstructions();
        m_LocomotionBlendTree.Cleanup();
        m_LocomotionBlendTree.ParentGraphWasDestroyed = true;
        m_ClipCacheDictionary.Clear();
        m_PreviousSetTime = 0;
        m_UpperTorsoLayer.Cleanup();
    }

    private void OnDestroyed()
    {
        // In a lent graph only this controller's output is taken out, since the rest belongs to
        // its owner.
        if (m_IsOwnerOfPlayableGraph)
            m_PlayableGraph.Destroy();
        else
            m_AnimationPlayableOutput.Destroy();
    }
}
