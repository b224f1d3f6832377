/*
 * Collects the spells of possession that the match reports and draws a two-coloured bar from the
 * latest of them. InitListener subscribes to the events and sets the shirt colours. Each event
 * then goes through updateDominationBar, which redraws on every sixth spell only.
 */
namespace Zavo;

/// <summary>The home side's share of the ball in the last five minutes of the match clock.</summary>
public sealed class DominationBar : HudComponent
{
    private const int EventsPerDrawing = 6, Even = 50;
    private const float WindowSeconds = 300;

    private readonly MatchdayStatsBar.Bars domBar = new() { Name = "DominationBar", Height = 10 };
    private readonly List<cDomination> dom = [];
    private int domBarCounter;

    public static DominationBar? Instance => Scenes.FindFirst<DominationBar>();

    public float HomeFill => domBar.HomeShare;

    public Widget Build()
    {
        domBar.Add(this);
        return domBar;
    }

    public void InitListener()
    {
        Hear<MatchdayPossessionEvent>(spell => updateDominationBar(new cDomination(spell.TeamInPos, spell.StateLength)));
        SetBarVisuals();
    }

    public void SetBarVisuals() => (domBar.Home, domBar.Away) = (HomeShirt, AwayShirt);

    public void updateDominationBar(cDomination spell)
    {
        dom.Add(spell);
        if (++domBarCounter < EventsPerDrawing)
            return;
        domBarCounter = 0;
        (float home, float total) = (0, 0);
        // Goes back from the newest spell, and the one that crosses the limit counts in full. Home
        // 200, away 90 and away 40 seconds add up to 330, which gives home 61 percent.
        for (int i = dom.Count - 1; i > 0 && total <= WindowSeconds; i--)
        {
            total += dom[i].time;
            home += dom[i].homeAway == TeamID.HOME ? dom[i].time : 0;
        }
        setDomBar(total > 0 ? MathF.Round(home / total * 100) : Even);
    }

    public void setDomBar(float homeShare) => domBar.HomeShare = homeShare / 100;
}
