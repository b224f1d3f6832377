namespace Zavo;

/// <summary>The floodlit ground of the first page, dimmed, behind the pairing and the result.</summary>
internal sealed class MatchBackdrop : Widget
{
    private readonly Panel light = new(Colour.Clear) { Corner = 0 };

    public MatchBackdrop() =>
        Content = [new StadiumEvening(hasMenu: false), new Panel(Look.GroundTop.WithAlpha(0.72f)) { Corner = 0 }, light];

    /// <summary>A glow from above.</summary>
    public void Tint(Colour colour) =>
        light.Fill = Fill.Glow(colour.WithAlpha(0.22f), colour.WithAlpha(0), new Vector2(0.5f, 0), new Vector2(0.5f, 0.55f));
}
