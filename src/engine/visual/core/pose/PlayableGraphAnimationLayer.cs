using System.Runtime.InteropServices;

namespace VisualEngine;

/// <summary>The upper body's clips. They play unmirrored and at full weight; a clip brings its own fade as its cover.</summary>
public sealed class PlayableGraphAnimationLayer
{
    public readonly List<PlayableGraphClipInstruction> PlayQueue = [];

    private readonly Mixer m_MaskMixer = new();
    private readonly Dictionary<Clip, int> m_clipIndexDict = [];

    public PlayableGraphAnimationLayer(LayerMixer outputMixer) => outputMixer.AddInput(m_MaskMixer);

    public AnimatorStateInfo State { get; private set; }

    public bool HasAnim => State.Clip != null;

    public void SetClip(PlayableGraphClipInstruction instruction) => PlayQueue.Add(instruction);

    public bool IsPlaying(Clip clip, float time) =>
        PlayQueue.Exists(gesture => gesture.Clip == clip && gesture.StartTime <= time && time < gesture.EndTime);

    public void SetTime(float time)
    {
        // Cleared first, so that a later use of a clip cannot switch off the one that is playing.
        State = default;
        for (int input = 0; input < m_MaskMixer.InputCount; input++)
            m_MaskMixer.SetInputWeight(input, 0);
        foreach (ref readonly PlayableGraphClipInstruction instruction in CollectionsMarshal.AsSpan(PlayQueue))
        {
            if (time < instruction.StartTime || time > instruction.EndTime || instruction.Clip is not { } clip)
                continue;
            if (!m_clipIndexDict.TryGetValue(clip, out int input))
                m_clipIndexDict[clip] = input = m_MaskMixer.AddInput(new ClipPlayer(clip));
            m_MaskMixer.GetInput(input)!.SetTime(time - instruction.StartTime);
            m_MaskMixer.SetInputWeight(input, 1);
            State = new AnimatorStateInfo(clip, time - instruction.StartTime);
        }
    }

    public void Cleanup() => PlayQueue.Clear();
}
