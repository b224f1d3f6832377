namespace Zavo;

/// <summary>The floodlit ground of the first page, dimmed, behind the pairing and the result.</summary>
internal sealed class MatchBackdrop : Widget
{
    private const float Dim = 0.72f;

    private readonly Panel veil = new(Look.GroundTop.WithAlpha(Dim)) { Corner = 0 }, light = new(Colour.Clear) { Corner = 0 };

    public MatchBackdrop() => Content = [new StadiumEvening(hasMenu: false), veil, light];

    /// <summary>After a win the ground is lit and paper falls; after a defeat the lights go down.</summary>
    public void Show(ResultMood felt)
    {
        Colour colour = felt.Colour;
        veil.Fill = Look.GroundTop.WithAlpha(felt.IsWin ? 0.5f : felt.IsLoss ? 0.86f : Dim);
        light.Fill = Fill.Glow(
            colour.WithAlpha(felt.IsWin ? 0.3f : 0.16f), colour.WithAlpha(0), new Vector2(0.5f, 0), new Vector2(0.5f, 0.55f));
        if (felt.IsWin)
            AddChild(new Confetti());
    }
}
