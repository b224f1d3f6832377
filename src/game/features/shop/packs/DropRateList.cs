using static Zavo.AddressableData;
using static Zavo.CardConstants;
using static Zavo.ZavoConstants;

namespace Zavo;

/// <summary>The odds of a pack: a box for each of its slots, and in it a row for all that the slot can give.</summary>
public sealed class DropRateList : ScrollView
{
    private const float FigureWidth = 84;

    private readonly Grid slots;

    public DropRateList(int columns)
    {
        Name = "DropRates";
        Scrolled = new Widget
        {
            Content = [new Grid { Name = "Slots", Columns = columns, Gap = 16, Anchor = Anchor.TopEdge }.As(out slots)]
        };
    }

    /// <summary>Neighbours that give the same share a box, and its number tells from which to which.</summary>
    public static IEnumerable<(PackContents Slot, string Number)> Together(PackData? pack)
    {
        PackContents[] slots = [.. pack?.Slots() ?? []];
        for (int first = 0, next; first < slots.Length; first = next)
        {
            string contents = JsonConvert.SerializeObject(slots[first]);
            next = first + 1;
            while (next < slots.Length && JsonConvert.SerializeObject(slots[next]) == contents)
                next++;
            yield return (slots[first], next == first + 1 ? $"{next}" : $"{first + 1}–{next}");
        }
    }

    public static string Percent(float percent) => Writing.Percent(percent, "0.0");

    /// <summary>None for the types beyond gold, which each list names in its own way.</summary>
    public static string? PlainCardTitle(PlayerCardType type) =>
        type is >= PlayerCardType.Silver and <= PlayerCardType.Gold
            ? Writing.InCapitals(Translation.GetText($"zavo-{type}-players"))
            : null;

    public void AddSlot(string number, string shinyTitle = "") => slots.AddChild(new Card
    {
        Name = $"Slot{slots.Children.Count + 1}", Fill = Look.Raised, Floats = false, Gap = 8, Padding = (20, 16),
        Content =
        [
            new Row
            {
                Content =
                [
                    new Text(Translation.GetText("pack-slot").Replace("{Number}", number), Look.Small)
                    {
                        Grow = 1
                    },
                    new Text(shinyTitle, Look.Small) { Name = "ShinyTitle" },
                ],
            },
        ],
    });

    public void AddCardRow(PlayerCardType type, string title, string amount, string? shiny = null) =>
        UIController.Instance.LoadSmallPlayerCardBacking(AddRow($"{type}", title, amount, shiny), type);

    /// <summary>For what a slot holds without a draw. A player is named by the type of his card.</summary>
    public void AddItemRow(PackContents item, Func<PlayerCardType, string> playerTitle)
    {
        string amount = Writing.Percent(item.chance * 100);
        var kind = (RewardsItemIDsServer)item.itemID;
        if (kind is RewardsItemIDsServer.SelectedPlayer or RewardsItemIDsServer.RandomPlayer
            && StaticData.PlayerDataDict.TryGetValue(item.PlayerID, out PlayerData? player))
        {
            AddCardRow((PlayerCardType)player.CardType, playerTitle((PlayerCardType)player.CardType), amount);
            return;
        }

        (string? key, AddressableSpriteType picture, int id) = (kind, (CosmeticType)item.CosmeticType) switch
        {
            (RewardsItemIDsServer.FreeCurrency, _) => ("zavo-cash", AddressableSpriteType.CashHQ, 1),
            (RewardsItemIDsServer.PremiumCurrency, _) => ("zavo-credits", AddressableSpriteType.Coins, 1),
            (RewardsItemIDsServer.Cosmetic, CosmeticType.Kit) => ("zavo-kits-title", AddressableSpriteType.Kit, item.CosmeticID),
            (RewardsItemIDsServer.Cosmetic, CosmeticType.Badge) =>
                ("zavo-badges-title", AddressableSpriteType.Badge, item.CosmeticID),
            (RewardsItemIDsServer.Cosmetic, CosmeticType.Nameplate) =>
                ("zavo-nameplates-title", AddressableSpriteType.Nameplate, item.CosmeticID),
            _ => ((string?)null, AddressableSpriteType.None, 0),
        };
        Image icon = AddRow($"{kind}", key == null ? "-" : Translation.GetText(key), amount, null);
        if (key != null)
            _ = AddressablesController.Instance.LoadAddressableByType(picture, id, icon);
    }

    private Image AddRow(string name, string title, string amount, string? shiny)
    {
        slots.Children[^1].AddChild(new Row
        {
            Name = name, Gap = 12, ContentAnchor = Anchor.MiddleLeft,
            Content =
            [
                new Image { Name = "Icon", Width = 32, Height = 40, WaitsForPicture = true }.As(out Image icon),
                new Text(title, Look.SmallStrong) { Name = "Title", Grow = 1 },
                new Text(amount, Look.SmallStrong with { Figures = true }) { Name = "Amount", MinWidth = FigureWidth, Align = 1 },
                new Text(shiny ?? "", Look.Small with { Figures = true }) { Name = "Shiny", Width = FigureWidth, Align = 1 }
                    .Hidden(shiny == null),
            ],
        });
        return icon;
    }
}
