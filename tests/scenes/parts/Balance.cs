namespace Platform;

/// <summary>How much of a currency the player has, with a way to get more.</summary>
public class Balance : Control
{
    private readonly Price price;

    public Balance(long amount, Currency currency, Action? more = null)
    {
        Clicked = more;
        Height = 64;
        Padding = (16, 0, 24, 0);
        AddChild(new Row
        {
            Name = "Row", ContentAnchor = Anchor.MiddleLeft,
            Content =
            [
                (price = new Price(amount, currency) { Name = "Price", MinWidth = 140 }),
                new Icon(Icons.Plus, Look.Accent)
                {
                    Name = "More", Width = 28, Height = 28, Anchor = Anchor.MiddleRight,
                }.Hidden(more == null),
            ],
        });
    }

    public long Amount { set => price.Amount = value; }

    public override bool CanFocus => Clicked != null;

    protected override float FocusCorner => Size.Y / 2;

    protected override void Paint(Painter painter)
    {
        var area = new Rect(default, Size);
        painter.Box(area, Colour.Lerp(Look.Surface, Look.Raised, Clicked == null ? 0 : Lit), Size.Y / 2);
        painter.Frame(area, Look.Line, Look.Hairline, Size.Y / 2);
    }
}
