/*
 * Turns a person's look and a kit into a finished scene object: the kit becomes a texture, both
 * become generation data, and the instantiated player model builds itself from that data. The
 * order matters, since the preset is chosen from the filled data and the prefab must be registered
 * before it is instantiated. Printing comes last because it needs the material of the created
 * body.
 */
using Assets.Character;
using Platform;

namespace Content;

/// <summary>A character for a stage that has no match: root (place), pivot (facing), and the skeleton below them.</summary>
public static class Figure
{
    /// <param name="isNear">With all detail, for a camera that comes close.</param>
    public static SceneObject Make(PersonLook person, KitLook kit, bool isNear = false)
    {
        Picture cloth = KitPicture.Make(kit);
        var data = new PlayerGenerationData
        {
            PlayerID = person.Face,
            Height = person.HeightMetres,
            SkinColour = person.SkinColour,
            HairColour = person.HairColour,
            HairStyle = (int)person.HairStyle,
            FacialHair = (int)person.Beard,
            Position = kit.HasGloves ? (int)ME.Data.PlayerPosition.GK : 0,
            ApplyText = false,
            KitMaterialDelegate = material => material.Set(PlayerModelStaticData.KitTexId, cloth),
            ModelQuality = isNear ? PlayerModelStaticData.ModelQuality.High : PlayerModelStaticData.ModelQuality.Low,
        };
        data.Preset = PlayerModelStaticData.GetPresetConfiguration(data);
        // Registered on demand, so a second figure finds the prefab and skips this.
        if (!Resources.Has(PlayerModelController.MatchPlayerLoadPath))
            Characters.Register();
        SceneObject figure = Resources.Instantiate(PlayerModelController.MatchPlayerLoadPath)!;
        PlayerModelBase model = figure.Get<PlayerModelBase>()!;
        model.CreateModel(data, PlayerModelStaticData.ModelType.Match);
        // Without a number above 0 the shirt stays blank, and the name is left out too.
        if (kit.Number > 0)
            Print(model.GetCharcterBody()!.GetKitMaterial(), kit, Characters.AddPrinter(figure));
        return figure;
    }

    private static void Print(Material shirt, KitLook kit, KitTextCreator printer)
    {
        printer.RequestNumber(kit.Number, shirt.Set(PlayerModelStaticData.UseKitTextFlagId, 1));
        printer.RequestName(kit.Name, shirt);
    }
}
