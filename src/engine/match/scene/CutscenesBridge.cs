namespace ME;

/// <summary>What the engine asks of the cutscenes. Without a scene there are none.</summary>
public class CutscenesBridge
{
    public delegate bool CutsceneBool();

    public CutsceneBool? AreCutscenePlayersVisible;
    public CutsceneBool? IsFinalPreMatchCutscene;
    public CutsceneBool? IsCutscenePlaying;
    public Action? StopCutscene;

    /// <summary>Starts the intro and calls the given step when it has ended.</summary>
    public Action<Action>? StartGameIntro;
}
