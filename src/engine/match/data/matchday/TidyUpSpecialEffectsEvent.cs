/*
 * Carries a time that listeners may still change.
 */
namespace ME.MatchdayEvent;

public sealed class TidyUpSpecialEffectsEvent(float time) : MatchdayEventBase
{
    public float Time { get; set; } = time;
}
