namespace ME;

/// <summary>What a cutscene's set-up is handed.</summary>
public record CutsceneData(CameraBrain CameraBrain, int QualitySettingIndex = 0);
