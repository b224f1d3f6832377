/*
 * Carries the player card's wanted visibility in a printable public field.
 */
namespace ME.MatchdayEvent;

public sealed class ShowMatchPlayerCardEvent(bool show) : MatchdayEventBase
{
    public bool show = show;
}
