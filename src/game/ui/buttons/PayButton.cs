namespace Zavo;

/// <summary>Says what it does and, after that, what it costs.</summary>
public sealed class PayButton : QuonButton
{
    private readonly Text amount;

    public PayButton(Currency currency, ButtonKind kind, Action clicked) : base(" ", kind, clicked: clicked)
    {
        Label.Parent!.AddChild(new Coin(currency) { Name = "Circle", Width = 36, Height = 36 });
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
