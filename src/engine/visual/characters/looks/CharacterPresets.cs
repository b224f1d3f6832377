namespace Assets.Character;

/// <summary>An aid for whoever makes presets.</summary>
public sealed class CharacterPresets : Component
{
    public sealed record PresetEditorReferences(SkinnedModel playerBody, Text selection, CharacterPresetsData presetsData);

    public static CharacterPresets? Instance { get; private set; }

    public PresetEditorReferences? editorReferences;
    public readonly List<CharacterPreset> presets = [];
    public int previewIndex;

    public void CreateNewPreset() => presets.Add(new CharacterPreset());

    public void DeletePreset(int presetIndex) => presets.RemoveAt(presetIndex);

    public void ExportPresets() { }

    protected override void OnCreated()
    {
        if (Instance.Exists())
            Object.Destroy();
        else
            Instance = this;
    }
}
