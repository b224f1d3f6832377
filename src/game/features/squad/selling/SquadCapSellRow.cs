using static Zavo.CardConstants;

namespace Zavo;

/// <summary>One type of card: how many the club has, what one brings, and a button for each size of sale.</summary>
public sealed class SquadCapSellRow : Panel
{
    public const float ButtonsWidth = 496;

    private static readonly int[] batchSizes = [5, 10, 25, 50];

    private readonly PlayerCardType type;
    private readonly Button[] sellButtons;
    private readonly Text total;

    public SquadCapSellRow(PlayerCardType type, Action<PlayerCardType, int> sell) : base(Look.Raised.WithAlpha(0.55f))
    {
        this.type = type;
        (Name, Padding, Corner) = ($"{type}", (24, 14), Look.SmallCorner);
        sellButtons =
        [
            .. batchSizes.Select(
                size => new QuonButton($"{size}", clicked: () => sell(type, size)) { Name = $"Sell{size}", Padding = 0 }),
        ];
        AddChild(new Row
        {
            ContentAnchor = Anchor.MiddleLeft,
            Content =
            [
                new Image { WaitsForPicture = true, Name = "PackImage", Width = 64, Height = 90, Corner = 8 }
                    .As(out Image backing),
                new Column
                {
                    Name = "Contents", Gap = 2, Grow = 1,
                    Content =
                    [
                        new Text(Translation.GetText($"zavo-{type}-players"), Look.BodyStrong) { Name = "RewardTitle" },
                        new Text("", Look.Small) { Name = "Title" }.As(out total),
                    ],
                },
                new Text(Translation.GetText("squad-sell-each"), Look.Small) { Name = "Each" },
                new Platform.Price(Helpers.GetPlayerClubValuePerRatingPointCost(type), Currency.Cash)
                {
                    Name = "Cash", Width = 172,
                },
                new Grid
                {
                    Name = "Buttons", Columns = batchSizes.Length, Gap = 16, Width = ButtonsWidth, Content = [.. sellButtons],
                },
            ],
        });
        Opened = () => UIController.Instance.LoadPlayerCardBackingImage(backing, type);
    }

    public void ShowCount()
    {
        int count = ZavoController.Zavoaccount.GetCardTypeCount(type);
        total.Value = Translation.WithNumber("zavo-total", count);
        foreach ((Button button, int size) in sellButtons.Zip(batchSizes))
            button.Interactable = count >= size;
    }
}
