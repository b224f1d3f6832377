using Assets.Character;
using Platform;
using static Assets.Character.CharacterPreset;

namespace Content;

/// <summary>The twenty face presets. They differ in their skin; the face itself is each player's own.</summary>
internal static class Presets
{
    /// <summary>The number of each preset's skin, in the order of their ids.</summary>
    private static readonly int[] skins = [1, 3, 4, 2, 6, 5, 1, 1, 4, 3, 2, 6, 1, 6, 2, 5, 3, 4, 1, 1];

    public static CharacterPresetsData Make(Picture? complexion) => new(Array.ConvertAll(Enum.GetValues<PresetID>(), id =>
    {
        Colour skin = PersonLook.SkinOf(skins[(int)id]);
        return new CharacterPreset
        {
            ID = id,
            BlendShapes = [.. FaceShapes.OfPresets.Select(static shape => new BlendShape(shape.Name, 0))],
            Material = new Material("Skin", $"{id} head").Set(CharacterBodyPartBase.SkinColourReference, skin),
            Texture = complexion,
            HeadTint = skin.ToHex()[1..7],
            BodyTint = skin.ToHex()[1..7],
        };
    }));
}
