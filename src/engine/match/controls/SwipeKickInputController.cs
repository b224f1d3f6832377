namespace ME;

/// <summary>What the user's controls tell the engine: the defender he steers, his tackles and his kicks at restarts.</summary>
public partial class SwipeKickInputController
{
    /// <summary>Always there, so that a match runs without a window. Begins anew with every match.</summary>
    public static SwipeKickInputController Instance { get; internal set; } = new();

    /// <summary>Raised after every switch of the steered defender.</summary>
    public static Action? OnDefensiveSwitch;

    [WhenShown] public readonly SetPieceInputStore SetPieceInputs = new();
    public readonly TackleInputStore TackleInputs = new();

    public SideHandover Handover => field ??= new SideHandover();

    public static void StartMatch(SeController controller)
    {
        Instance = new SwipeKickInputController();
        Instance.TackleInputs.Follow(controller);
        cMatch.OnSwitchTeamInPlay = Instance.OnSwitchToUserTeam;
    }
}
