namespace Platform;

/// <summary>An amount of one of the game's two currencies.</summary>
public class Price : Row
{
    public Price(long amount, Currency currency, TextStyle? style = null)
    {
        Gap = 12;
        ContentAnchor = Anchor.MiddleLeft;
        TextStyle own = style ?? Look.BodyStrong with { Figures = true };
        AddChild(new Coin(currency) { Name = "Icon", Width = own.Size * 1.3f, Height = own.Size * 1.3f });
        AddChild(Number = new Text("", own) { Name = "Amount" });
        Amount = amount;
    }

    public Text Number { get; }

    public long Amount
    {
        set => Number.Value = Writing.Whole(value);
    }
}
