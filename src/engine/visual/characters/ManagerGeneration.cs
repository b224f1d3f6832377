/*
 * Turns the look set on this component into a PlayerGenerationData once, on start, and has
 * PlayerModelController build the figure, which then becomes a child of the model. Later changes
 * to the fields don't reach a figure already made. A controller must exist by then, because its
 * Instance throws otherwise.
 */
using static Assets.Character.PlayerModelStaticData;

namespace Assets.Character;

/// <summary>Stands a manager below <see cref="model"/>.</summary>
public sealed class ManagerGeneration : Component
{
    public required SceneObject model;
    public HairType hairType;
    public BeardType beardType;
    public CharacterPreset.PresetID preset;
    public TrouserType trouserType;
    public TopType topType;
    public FootwearType shoeType;
    public HeadwearType headwearType;
    public Colour primaryColour = Colour.Black;
    public Colour secondaryColour = Colour.White, bottomsColour = Colour.White, socksColour = Colour.White;
    public Colour trimPrimaryColour = Colour.White, trimSecondaryColour = Colour.White;

    protected override void OnStart()
    {
        // PlayerID stays 0, so managers all pass the same number to the blendshape step and differ
        // by preset and clothing.
        var data = new PlayerGenerationData
        {
            forceKitColours = true,
            HairStyle = (int)hairType,
            FacialHair = (int)beardType,
            Preset = preset,
            ShirtPrimaryColour = primaryColour,
            ShirtSecondaryColour = secondaryColour,
            ShortsColour = bottomsColour,
            SocksColour = socksColour,
            TrimPrimaryColour = trimPrimaryColour,
            TrimSecondaryColour = trimSecondaryColour,
        };
        // The enum values go on as plain indexes into the part lists of PlayerModelBase, so their
        // numbers must match the order there.
        PlayerModelController.Instance.GenerateManager(data, (int)trouserType, (int)topType, (int)shoeType, (int)headwearType)
            .SetParent(model);
    }
}
