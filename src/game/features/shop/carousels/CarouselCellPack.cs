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
        List<PackContents> slots = [.. PackData.Of(data.Product!)?.Slots() ?? []];
        List<PackContents> players =
            slots.FindAll(
                static slot => (PackItemsServer)slot.itemID is PackItemsServer.SelectedPlayer or PackItemsServer.RandomPlayer);
        if (players.Count > 0)
        {
            // A slot with chances for several cards stands for all of them.
            int count = players.Sum(static slot => Math.Max(1, slot.packData.Count));
            yield return Group("Players", new Disc(Icons.People, Look.Ink, 64), $"{count} {Translation.GetText("zavo-players")}");
        }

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
