namespace ME;

/// <summary>Switches that turn features of a match on and off.</summary>
public static partial class MatchFeaturePlaceholder
{
    public static bool UseCoreUI = true;
    public static bool UseTactics = false;
    public static bool UseTiebreakers = false;

    /// <summary>Whether a card stops play.</summary>
    public static bool RenderRefStates = false;
    public static bool UseMatchIntro = true;
    public static bool DeadballRetrevalSkip = true;
    public static bool ExtendOnDeadball = true;

    /// <summary>Two halves instead of one period.</summary>
    public static bool UseHalfTime = false;

    /// <summary>Ends the match at a number of goals.</summary>
    public static bool UseGoalWinCount = true;

    public static bool DoWeUseCoreUI() => UseCoreUI;

    public static bool DoWeUseTactics() => UseTactics;

    public static bool DoWeUseTiebreakers() => UseTiebreakers;

    public static bool DoWeRenderRefStates() => RenderRefStates;

    public static bool DoWeUseMatchIntro() => UseMatchIntro;

    public static bool UseDeadballRetrevalSkip() => DeadballRetrevalSkip;

    public static bool ExtendGameOnDeadball() => ExtendOnDeadball;

    public static bool DoWeUseHalfTime() => UseHalfTime;

    public static bool CanWinByNumOfGoals() => UseGoalWinCount;
}
