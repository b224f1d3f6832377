namespace Zavo;

/// <summary>A part of the match's interface. What it listens to, it stops listening to when it goes.</summary>
public abstract class HudComponent : Component
{
    protected static MatchdayData Hub => MatchdayData.instance;

    protected static MatchdayFixture Fixture => MatchdayData.matchFixture!;

    protected static Colour HomeShirt => MatchdayHelpers.HexToColour(Fixture.homeTeam.primaryColour);

    protected static Colour AwayShirt => MatchdayHelpers.HexToColour(Fixture.awayTeam.primaryColour);

    protected void Hear<T>(MatchdayEventManager.EventDelegate<T> handler) where T : MatchdayEventBase =>
        Hear(Hub.uiEvents, handler);

    protected void Hear<T>(MatchdayEventManager bus, MatchdayEventManager.EventDelegate<T> handler) where T : MatchdayEventBase
    {
        bus.AddListener(handler);
        UntilDestroyed(() => bus.RemoveListener(handler));
    }
}
