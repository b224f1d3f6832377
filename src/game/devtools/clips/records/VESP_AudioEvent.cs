/*
 * Copies one sound of the playback into plain fields for the clip, and builds a new audio event
 * from them for the replay.
 */
namespace VisualEngine.StandalonePlayer;

public sealed class VESP_AudioEvent
{
    public float Time;
    public AudioManager.eSound Sound;
    public float Volume, Pitch;
    public bool Loop;

    public static VESP_AudioEvent Of(AudioEvent sound) =>
        new() { Time = sound.Time, Sound = sound.Sound, Volume = sound.Volume, Pitch = sound.Pitch, Loop = sound.Loop };

    public AudioEvent ConvertToOriginal() => new(Time, Sound, Volume, Pitch, Loop);
}
