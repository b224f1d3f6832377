using Newtonsoft.Json.Linq;
using Platform;

namespace Content;

/// <summary>What a bundle of the shop holds, laid out together: the kit, its badge beside it and the nameplate below.</summary>
public static class BundlePicture
{
    public static void Register()
    {
        using var file = new StreamReader(typeof(BundlePicture).Assembly.GetManifestResourceStream("bundles")!);
        foreach (JToken bundle in JArray.Parse(file.ReadToEnd()))
        {
            var picture = new DrawnPicture(300, 372, painter =>
            {
                Place(painter, $"KitCosmetics[kit{bundle["kit"]}]", new Rect(10, 0, 250, 295));
                Place(painter, $"BadgeCosmetics[badge{bundle["badge"]}]", new Rect(178, 160, 117, 130));
                Place(painter, $"NameplateCosmetics[nameplate{bundle["nameplate"]}]", new Rect(0, 312, 300, 60));
            });
            Resources.Register<Picture>($"BundleCosmetics[bundle{bundle["id"]}]", () => picture);
        }
    }

    private static void Place(Painter painter, string name, Rect area) =>
        painter.Picture(Resources.Load<Picture>(name)!, area, Colour.White);
}
