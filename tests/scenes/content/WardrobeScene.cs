using System.Numerics;
using Assets.Character;
using Platform;
using static Assets.Character.PlayerModelStaticData;

namespace Content;

/// <summary>What is not seen in every match: managers, the kits of the kit file, the simple parts and the flat figures.</summary>
public sealed class WardrobeScene : TestScene
{
    private static readonly string[] colours = ["#C8102E", "#3E6B5A", "#14213D", "#1D4ED8"];

    public override void Build(Scene scene)
    {
        GameData.Register();
        Characters.Register();
        scene.Add(Pitch.Make());
        scene.Add(Characters.MakeTools());
        scene.Add(new SceneObject("Light")).Add(new Daylight { ShadowReach = 8 });
        SceneObject eye = scene.Add(new SceneObject("Camera") { LocalPosition = new Vector3(0, 1, -7.2f) });
        eye.Add(new Camera { FieldOfViewDegrees = 28 });
        foreach (TopType top in Enum.GetValues<TopType>())
        {
            int i = (int)top;
            SceneObject place = Place(i);
            place.Add(new ManagerGeneration
            {
                model = place, topType = top, trouserType = (TrouserType)((i + 2) % 3), shoeType = (FootwearType)((i + 1) % 2),
                headwearType = (HeadwearType)((i + 1) % 3), hairType = HairType.Normal, beardType = (BeardType)(i + 1),
                preset = CharacterPreset.PresetID.White + i, primaryColour = Colour.Hex(colours[i]),
                bottomsColour = Colour.Hex("#2E4468"), trimPrimaryColour = Colour.Hex("#C8102E"),
            });
        }
        InClubKit(LicencedKitData.KitType.HOME, ModelQuality.High).SetParent(Place(4));
        InClubKit(LicencedKitData.KitType.AWAY, ModelQuality.Low).SetParent(Place(5));
        PlayerModelGenerator.instance!.kitHelper.PopulateWithVornData("C8102E", "F4F6FA", "1D4ED8", "F2C230");
        PlayerModelGenerator.instance.GeneratePlayerQuick(2, CharacterData.Type.HOME_PLAYER, Place(6), 0);

        Step("four managers, the kit file's two kits and a flat figure", static driver => driver.Wait(0.2));

        SceneObject Place(int i) =>
            scene.Add(new SceneObject("Place")
            {
                LocalPosition = new Vector3((i - 3) * 0.85f, 0, 0), LocalEulerDegrees = new(0, 165, 0)
            });
    }

    private static SceneObject InClubKit(LicencedKitData.KitType type, ModelQuality quality)
    {
        LicencedKitData.KitData kit = LicencedKitData.GetLicencedKitForClub(1, type)!;
        return PlayerModelController.Instance.GenerateCutScenePlayer(new PlayerGenerationData
        {
            ModelQuality = quality, HairStyle = (int)HairType.Long, FacialHair = (int)BeardType.Full,
            KitMaterialDelegate = material => material
                .Set(ShirtColPrimary, kit.shirtPrimaryColour).Set(ShirtColSecondary, kit.shirtSecondaryColour)
                .Set(ShortsColPrimary, kit.shortsColour).Set(SocksColPrimary, kit.socksColour)
                .Set(ShirtPatternId, new KitData().GetKitPatternTexture(kit.shirtPattern)),
        });
    }
}
