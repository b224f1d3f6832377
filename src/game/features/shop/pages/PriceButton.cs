using static Zavo.ZavoController;

namespace Zavo;

/// <summary>The price at the foot of a tile.</summary>
public sealed class PriceButton : CostButton
{
    private bool isPurchased;

    public PriceButton(long cost, PurchaseTypeZavo currency)
    {
        (Name, Corner) = ("x_Button_Coins", Look.SmallCorner);
        Style = Look.BodyStrong with { Size = 30, Weight = FontWeight.Bold, Figures = true };
        ShowCost(cost, currency);
    }

    /// <summary>The keys stop at its tile.</summary>
    public override bool CanFocus => false;

    public void ShowPurchased()
    {
        isPurchased = true;
        ShowWord(Translation.GetText("zavo-purchased"));
        Interactable = false;
        OnInteractableChanged();
    }

    protected override void OnInteractableChanged()
    {
        base.OnInteractableChanged();
        if (isPurchased)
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
