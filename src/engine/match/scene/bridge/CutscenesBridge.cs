namespace ME;

/// <summary>How engine and controller reach the cutscenes. A start takes a delay in seconds and what to do at its end.</summary>
public class CutscenesBridge
{
    public delegate bool CutsceneBool();

    public CutsceneBool? AreCutscenePlayersVisible;
    public CutsceneBool? IsFinalPreMatchCutscene;
    public CutsceneBool? IsCutscenePlaying;

    /// <summary>Told whether the viewer skipped it.</summary>
    public Action<bool>? StopCutscene;
    public Action? SkipUIAnimation;
    public Action? CutsceneFinished;
    public Action<float, Action>? StartPostMatchDraw;
    public Action<float, Action>? StartHalfTime;

    /// <summary>First whether the home side won.</summary>
    public Action<bool, float, Action>? StartPostMatch;

    /// <summary>Whether the home side won, the delay, and the number of the player who celebrates.</summary>
    public Action<bool, float, int, Action>? StartPenaltyShootout;

    /// <summary>The side, and the numbers of the scorer and of a second player.</summary>
    public Action<TeamID, int, int, Action>? StartGoalScored;
    public Action<Action>? StartGameIntro;
    public Action? CleanupTexturesPostCutscene;
    public Action? Cleanup;
}
