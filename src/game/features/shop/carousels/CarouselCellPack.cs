using static Zavo.ZavoConstants;

namespace Zavo;

/// <summary>A pack for sale, above what it holds.</summary>
public sealed class CarouselCellPack : CarouselCellBase
{
    private static readonly (string Name, string Key)[] cosmeticGroups =
        [("Kits", "zavo-kits"), ("Badge", "zavo-badges"), ("Nameplates", "zavo-nameplates")];

    protected override void SetCellImage() => Show(Tile(PackTile.LightOf(PackTile.TypeOf(data.Product!)), new Column
    {
        Gap = 8,
        Content =
        [
            new Image(data.Sprite) { Name = "Image", WaitsForPicture = true, Grow = 1, Margin = 16 },
            new Text(Translation.GetText("zavo-packcontains"), Look.Small) { Name = "ContainsText", Align = 0.5f },
            new Row { Name = "ContentsContainer", Gap = 16, Gather = 0.5f, Margin = (0, 0, 0, 12), Content = [.. Groups()] },
        ],
    }, ""));

    private IEnumerable<Widget> Groups()
    {
        PackData? pack = PackData.Of(data.Product!);
        List<PackContents> slots = [.. pack?.Slots() ?? []];
        if (pack?.CountPlayers() is > 0 and var count)
            yield return Group(
                "Players", new Disc(Icons.People, Look.Ink, 64), Translation.WithNumber("zavo-total-players-title", count));

        foreach ((int type, (string name, string key)) in cosmeticGroups.Index())
        {
            if (slots.FindLast(slot => slot.itemID == (int)PackItemsServer.Cosmetic && slot.CosmeticType == type) is not { } sure)
                continue;

            var picture = new Image { Name = "Image", WaitsForPicture = true, Width = 72, Height = 64 };
            _ = AddressablesController.Instance.LoadAddressableByType(
                AddressableData.GetSpriteTypeFromCosmetic((CosmeticType)type), sure.CosmeticID, picture);
            yield return Group(name, picture, Translation.GetText(key));
        }
    }

    private static Column Group(string name, Widget picture, string words) => new()
    {
        Name = name, Gap = 4, ContentAnchor = Anchor.TopCentre,
        Content = [picture, new Text(words, Look.SmallStrong with { Size = 20 }) { Name = "Type" }],
    };
}
