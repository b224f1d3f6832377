using ME.MatchdayEvent;

namespace Zavo;

/// <summary>Says that a change of tactics or a substitution waits for the next stoppage.</summary>
public sealed class MatchdayTacticsIcon : HudComponent
{
    private readonly Widget TacticsPending = new Icon(Icons.Pencil, Look.Premium) { Name = "TacticsPending" }.Hidden();
    private readonly Widget SubsPending = new Icon(Icons.Swap, Look.Premium) { Name = "SubsPending" }.Hidden();

    public Widget Build() => this.On(new Row
    {
        Name = "TacticsIcon", Gap = 8, ContentAnchor = Anchor.MiddleLeft, Content = [TacticsPending, SubsPending]
    });

    public void InitListeners()
    {
        Hear<TacticsResult>(result => TacticsPending.SetActive(TacticsPending.ActiveSelf || result.isValid));
        Hear<TacticsPending>(e => SubsPending.SetActive(SubsPending.ActiveSelf || e.homeTacticsSubs || e.awayTacticsSubs));
        Hear<TacticsImplemented>(_ =>
        {
            TacticsPending.SetActive(false);
            SubsPending.SetActive(false);
        });
    }
}
