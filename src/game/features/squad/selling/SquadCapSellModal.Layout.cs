using static Zavo.CardConstants;

namespace Zavo;

public sealed partial class SquadCapSellModal
{
    private readonly Text currentClubValueAmountText, totalPlayersTitleText;

    // Captains and shiny cards are never sold, so they have no row.
    private readonly SquadCapSellRow[] customSellObjectsList =
    [
        new(PlayerCardType.Silver, Sell), new(PlayerCardType.Green, Sell), new(PlayerCardType.Blue, Sell),
        new(PlayerCardType.Purple, Sell), new(PlayerCardType.Gold, Sell),
    ];

    private SquadCapSellModal(out Widget page) => page = new Widget
    {
        Content =
        [
            new ModalFrame(1_536, null, true,
                new Text("", Look.Body with { Colour = Look.Quiet }) { Name = "TotalPlayers", Margin = (0, 0, 16, 0) }
                    .As(out totalPlayersTitleText),
                new Row
                {
                    Name = "CurrentCash", Gap = 12, Margin = (0, 0, 16, 0), ContentAnchor = Anchor.MiddleLeft,
                    Content =
                    [
                        new Text(Translation.GetText("zavo-cash"), Look.Body with { Colour = Look.Quiet }) { Name = "Title" },
                        new Coin(Currency.Cash) { Width = 36, Height = 36 },
                        new Text("", Look.BodyStrong with { Figures = true }) { Name = "Amount" }
                            .As(out currentClubValueAmountText),
                    ],
                })
            {
                Content =
                [
                    new Column
                    {
                        Name = "Content", Gap = 16,
                        Content =
                        [
                            new Row
                            {
                                ContentAnchor = Anchor.MiddleLeft, Padding = (0, 0, 24, 0),
                                Content =
                                [
                                    new Text(Translation.GetText("zavo-sell-players-description"), Look.Small with { Size = 24 })
                                    {
                                        Name = "Description", Grow = 1, MaxLines = 2,
                                    },
                                    new Text(Translation.GetText("zavo-custom-sell"), Look.SmallStrong)
                                    {
                                        Name = "CustomSellTab", Width = SquadCapSellRow.ButtonsWidth, Align = 0.5f,
                                    },
                                ],
                            },
                            new Column { Name = "CustomSell", Gap = 12, Content = [.. customSellObjectsList] },
                        ],
                    },
                ],
            },
        ],
    };

    public static Widget Create() => new SquadCapSellModal(out Widget page) { ModalID = UIConstants.Modal.SquadCapSell }.On(page);
}
