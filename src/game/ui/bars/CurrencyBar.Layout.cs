using Screen = Zavo.UIConstants.Screen;

namespace Zavo;

public sealed partial class CurrencyBar
{
    private readonly Text creditsText, cashText;

    private CurrencyBar(out Widget bar, out Button betaFeedback) => bar = new Row
    {
        Name = "CurrencyBar", Gap = 16, ContentAnchor = Anchor.MiddleLeft,
        Content =
        [
            new QuonButton(kind: ButtonKind.Quiet, clicked: LeaveFeedback)
            {
                Name = "BetaFeedback", Ink = Look.Quiet,
            }.As(out betaFeedback),
            new SignHint("zavo-club-value").On(new QuonButton(
                icon: Icons.Information, clicked: () => ZavoController.Instance.Events.Emit(new DraftPointInfoModalOpts()))
            {
                Name = "DraftPoints",
            }.Square()),
            Amount("Cash", Currency.Cash, () => NavigateToScreen(Screen.Cash), out cashText),
            Amount("Credits", Currency.Credits, () => NavigateToScreen(Screen.Coins), out creditsText),
        ],
    };

    public static Widget Create(out Button betaFeedback) => new CurrencyBar(out Widget bar, out betaFeedback).On(bar);

    private static Button Amount(string name, Currency currency, Action more, out Text amount) => new(clicked: more)
    {
        Name = name, Corner = Look.ControlHeight / 2, MinWidth = 224, Padding = (16, 0),
        Content =
        [
            new Coin(currency) { Name = "Icon", Width = 36, Height = 36, Anchor = Anchor.MiddleLeft },
            new Text("0", Look.BodyStrong with { Figures = true })
            {
                Name = "Amount", Anchor = Anchor.MiddleLeft, Margin = (48, 0, 44, 0),
            }.As(out amount),
            new Icon(Icons.Plus, Look.Accent) { Name = "More", Width = 28, Height = 28, Anchor = Anchor.MiddleRight },
        ],
    };
}
