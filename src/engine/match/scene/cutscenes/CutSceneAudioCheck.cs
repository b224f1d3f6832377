namespace ME;

/// <summary>Keeps a cutscene's sound off for a user who has switched sound effects off.</summary>
public sealed class CutSceneAudioCheck : Component
{
    protected override void OnCreated() => Get<SoundSource>()?.Enabled = Settings.GetInt("SFX") == 0;
}
