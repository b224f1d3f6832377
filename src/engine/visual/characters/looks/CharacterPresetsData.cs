namespace Assets.Character;

/// <summary>The presets in the order of their ids.</summary>
public sealed class CharacterPresetsData(CharacterPreset[] characterPresets)
{
    public readonly CharacterPreset[] characterPresets = characterPresets;

    public CharacterPreset GetCharacterPreset(CharacterPreset.PresetID presetID) => characterPresets[(int)presetID];
}
