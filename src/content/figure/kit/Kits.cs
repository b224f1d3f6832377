using Assets.Character;
using Newtonsoft.Json.Linq;
using Platform;
using VisualEngine;

namespace Content;

/// <summary>The textures of the kits that clubs can wear, of the plain patterns, and of the referees.</summary>
internal static class Kits
{
    private static readonly Colour black = Colour.Hex("#17191F");

    private static readonly (string Name, string Shirt)[] referees =
        [("green", "#0C5E04"), ("yellow", "#D6F21E"), ("cyan", "#115959"), ("pink", "#F02AA8"), ("black", "#17191F")];

    private static readonly (string Name, KitPattern Pattern)[] patterns =
        [
            ("Stripes", KitPattern.Stripes), ("Sleeves", KitPattern.Sleeves),
            ("Half_And_Half", KitPattern.Halves), ("Hoops", KitPattern.Hoops)
        ];

    /// <summary>The kits that clubs can wear, by their numbers.</summary>
    public static IEnumerable<(int Number, KitLook Look)> All =>
        JArray.Parse(GameData.Read("kits")).Select(static kit => ((int)kit["id"]!, LookOf(kit)));

    public static void Register()
    {
        Resources.Register<Makers.MakeKit>(Makers.Kit, static () => KitPicture.Make);
        foreach ((string name, KitPattern pattern) in patterns)
            Resources.Register($"Quon_Player_Kit_{name}", () => KitPicture.Cut(pattern));
        foreach ((string name, string shirt) in referees)
        {
            Picture kit = Referee(Colour.Hex(shirt));
            Resources.Register($"RefereeKits/kit_ref_{name}_Diffuse", () => kit);
            Resources.Register($"RefereeKits/kit_ref_{name}_Diffuse.png", () => kit);
        }
        Resources.Register("KitTextureCosmetics/kitReferee_Diffuse.png", static () => Referee(black));
        foreach ((int number, KitLook look) in All)
            Resources.Register($"KitTextureCosmetics/kit{number}_Diffuse.png", () => KitPicture.Make(look));
    }

    private static Picture Referee(Colour shirt) => KitPicture.Make(
        new KitLook { Shirt = shirt, Shorts = black, Socks = black, Trim = shirt == black ? Colour.Hex("#F2E34B") : black });

    private static KitLook LookOf(JToken kit)
    {
        return new KitLook
        {
            Shirt = Read("shirt"), SecondShirt = Read((string?)kit["stripe"] is null or "" ? "trim" : "stripe"),
            Shorts = Read("shorts"),
            Socks = Read("socks"), Trim = Read("trim"),
            Pattern = KitLook.PatternOf(kit["style"]!.ToObject<ME.Data.MatchdayKitStyle>()),
        };

        Colour Read(string part) => Colour.Hex($"#{kit[part]}");
    }
}
