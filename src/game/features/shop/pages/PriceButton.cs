using static Zavo.ZavoController;

namespace Zavo;

/// <summary>The price at the foot of a tile.</summary>
public sealed class PriceButton : CostButton
{
    public PriceButton(Product product, PurchaseTypeZavo currency)
    {
        (Name, Corner) = ("x_Button_Coins", Look.SmallCorner);
        Style = Look.BodyStrong with { Size = 30, Weight = FontWeight.Bold, Figures = true };
        ShowCostOf(product, currency);
    }

    /// <summary>The keys stop at its tile.</summary>
    public override bool CanFocus => false;

    public void ShowOwned(string word)
    {
        ShowWord(word);
        Interactable = false;
        Label.Colour = Look.Good;
    }

    protected override void Paint(Painter painter)
    {
        var area = new Rect(Vector2.Zero, Size);
        painter.Box(area, Colour.Lerp(Look.Hollow.WithAlpha(0.7f), Look.Line, Lit * (1 - Sunk / 2)), Corner);
        if (CanInteract)
            painter.Frame(area, Look.Line, Look.Hairline, Corner);
    }
}
