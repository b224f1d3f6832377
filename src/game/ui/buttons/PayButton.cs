namespace Zavo;

/// <summary>Says what it does and, after that, what it costs.</summary>
public sealed class PayButton : QuonButton
{
    private readonly Text amount;

    public PayButton(Currency currency, ButtonKind kind, Action clicked) : base(" ", kind, clicked: clicked)
    {
        // The coin has a dark rim, or it would be lost on the bright button.
        Label.Parent!.AddChild(new Panel(Look.OnAccent)
        {
            Name = "Circle", Width = 42, Height = 42, Corner = 21, Padding = 3, Content = [new Coin(currency)],
        });
        Style = Look.BodyStrong with { Weight = FontWeight.Bold };
        amount = Label.Parent.AddChild(new Text("", Style with { Figures = true }) { Name = "Amount" });
    }

    public void Show(string action, string price) => (Text, amount.Value) = (action, price);

    protected override void OnInteractableChanged()
    {
        base.OnInteractableChanged();
        amount?.Colour = Label.Colour;
    }
}
