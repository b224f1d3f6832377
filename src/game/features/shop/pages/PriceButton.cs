using static Zavo.ZavoController;

namespace Zavo;

/// <summary>The button of a tile: the sign of a currency and an amount of it.</summary>
public sealed class PriceButton : QuonButton
{
    private readonly Coin circle;

    public PriceButton(long cost, PurchaseTypeZavo currency) : base(Helpers.FormatNumberString(cost))
    {
        (Name, Label.Name, Corner) = ("x_Button_Coins", "ButtonText", Look.SmallCorner);
        Style = Look.BodyStrong with { Size = 30, Weight = FontWeight.Bold, Figures = true };
        circle = new Coin(currency == PurchaseTypeZavo.FreeCurrency ? Currency.Coins : Currency.Gems) { Name = "Circle", Width = 36, Height = 36 };
        Label.Parent!.AddChild(circle).SiblingIndex = 0;
    }

    /// <summary>The keys stop at its tile.</summary>
    public override bool CanFocus => false;

    public void ShowPurchased()
    {
        circle.SetActive(false);
        Text = Translation.GetText("zavo-purchased");
        Interactable = false;
        OnInteractableChanged();
    }

    protected override void OnInteractableChanged()
    {
        base.OnInteractableChanged();
        if (circle is { ActiveSelf: false })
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
