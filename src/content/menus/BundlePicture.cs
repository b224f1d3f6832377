using Newtonsoft.Json.Linq;
using Platform;

namespace Content;

/// <summary>What a bundle of the shop holds, laid out together: the kit, its badge beside it and the nameplate below.</summary>
public static class BundlePicture
{
    /// <summary>Kit, badge and nameplate that a new club chooses from, by their bundles' numbers from 1.</summary>
    private static readonly (int Kit, int Badge, int Nameplate)[] starters = [(56, 4, 42), (54, 5, 44), (55, 2, 19), (57, 3, 43)];

    public static void Register()
    {
        foreach (JToken bundle in JArray.Parse(GameData.Read("bundles")))
            Add($"BundleCosmetics[bundle{bundle["id"]}]", (int)bundle["kit"]!, (int)bundle["badge"]!, (int)bundle["nameplate"]!);
        foreach ((int index, (int kit, int badge, int nameplate)) in starters.Index())
            Add($"StarterBundles[bundle{index + 1}]", kit, badge, nameplate);
    }

    private static void Add(string name, int kit, int badge, int nameplate)
    {
        MenuPictures.Add(name, 300, 372, painter =>
        {
            Place(painter, $"KitCosmetics[kit{kit}]", new Rect(10, 0, 250, 295));
            Place(painter, $"BadgeCosmetics[badge{badge}]", new Rect(178, 160, 117, 130));
            Place(painter, $"NameplateCosmetics[nameplate{nameplate}]", new Rect(0, 312, 300, 60));
        });
    }

    private static void Place(Painter painter, string name, Rect area) =>
        painter.Picture(Resources.Load<Picture>(name)!, area, Colour.White);
}
