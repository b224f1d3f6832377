/*
 * Queues timed clips and, at each SetTime, works out afresh from the queue which are active and
 * how much each weighs, so time may jump either way. Each active clip gets a mixer input of its
 * own, and inputs are reused rather than removed. State reports the active clip that started last.
 */
using System.Runtime.InteropServices;

namespace VisualEngine;

/// <summary>The upper body's clips. They play unmirrored; a clip brings its own fade as its cover.</summary>
public sealed class PlayableGraphAnimationLayer
{
    public readonly List<PlayableGraphClipInstruction> PlayQueue = [];

    private readonly Mixer m_MaskMixer = new();

    public PlayableGraphAnimationLayer(LayerMixer outputMixer) => outputMixer.AddInput(m_MaskMixer);

    public AnimatorStateInfo State { get; private set; }

    public bool HasAnim => State.Clip != null;

    public void SetClip(PlayableGraphClipInstruction instruction) => PlayQueue.Add(instruction);

    /// <summary>
    /// The end is excluded here, while SetTime still shows a clip at exactly its EndTime.
    /// </summary>
    public bool IsPlaying(Clip clip, float time) =>
        PlayQueue.Exists(gesture => gesture.Clip == clip && gesture.StartTime <= time && time < gesture.EndTime);

    public void SetTime(float time)
    {
        State = default;
        // Zero weight is what marks an input as free for FreeInput, so this must come before any
        // clip is placed.
        for (int input = 0; input < m_MaskMixer.InputCount; input++)
            m_MaskMixer.SetInputWeight(input, 0);
        float latestStart = float.NegativeInfinity;
        foreach (ref readonly PlayableGraphClipInstruction instruction in CollectionsMarshal.AsSpan(PlayQueue))
        {
            if (!IsActive(instruction, time))
                continue;
            Clip clip = instruction.Clip!;
            float clipTime = time - instruction.StartTime;
            int input = FreeInput(clip);
            m_MaskMixer.GetInput(input)!.SetTime(clipTime);
            m_MaskMixer.SetInputWeight(input, WeightOf(instruction, time));
            // Of clips that start together, the one queued last is reported.
            if (instruction.StartTime >= latestStart)
                (State, latestStart) = (new AnimatorStateInfo(clip, clipTime), instruction.StartTime);
        }
    }

    /// <summary>
    /// State and the mixer's weights stay as they were until the next SetTime.
    /// </summary>
    public void Cleanup() => PlayQueue.Clear();

    private static bool IsActive(in PlayableGraphClipInstruction gesture, float time) =>
        gesture.StartTime <= time && time <= gesture.EndTime && gesture.Clip != null;

    /// <summary>Of two gestures that overlap the later one takes over, as it covers the body more and more.</summary>
    private float WeightOf(in PlayableGraphClipInstruction gesture, float time)
    {
        float weight = gesture.Clip!.CoverAt(time - gesture.StartTime);
        foreach (ref readonly PlayableGraphClipInstruction other in CollectionsMarshal.AsSpan(PlayQueue))
        {
            // If a later gesture covers 0.25, an earlier one with full cover drops to 0.75.
            // Gestures with equal starts don't reduce each other.
            if (other.StartTime > gesture.StartTime && IsActive(other, time))
                weight *= 1 - other.Clip!.CoverAt(time - other.StartTime);
        }
        return weight;
    }

    /// <summary>A gesture may follow itself before it has ended.</summary>
    private int FreeInput(Clip clip)
    {
        for (int input = 0; input < m_MaskMixer.InputCount; input++)
        {
            // The cast holds because inputs are added only below, as clip players.
            if (m_MaskMixer.GetInputWeight(input) == 0 && ((ClipPlayer)m_MaskMixer.GetInput(input)!).Clip == clip)
                return input;
        }
        return m_MaskMixer.AddInput(new ClipPlayer(clip));
    }
}
