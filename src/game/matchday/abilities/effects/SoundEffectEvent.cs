/*
 * One sound to play at StartTime, with its source's settings.
 */
namespace Zavo;

public sealed class SoundEffectEvent : SpecialEffectEvent
{
    public SpecialAbilitySound Sound;
    public float Volume = 1, Pitch = 1;
    public bool Loop;
}
