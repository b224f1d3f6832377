namespace ME;

/// <summary>What the user's controls tell the engine: the defender he steers, his tackles and his kicks at restarts.</summary>
public partial class SwipeKickInputController
{
    /// <summary>Always there, so that a match runs without a window.</summary>
    public static SwipeKickInputController Instance { get; set; } = new();

    public const float ChangeDistLimit = 0.15f;

    public SetPieceInputStore SetPieceInputs = new();
    public TackleInputStore TackleInputs = new();
    public bool useRawClosest = true;

    /// <summary>Raised after every switch of the steered defender.</summary>
    public static Action? OnDefensiveSwitch;

    private readonly cPlayer?[] currentlyContestingPlayer = new cPlayer?[2];

    public cPlayer? GetContestingPlayerOnTeam(TeamID userTeam) => throw new NotImplementedException();

    public void SwitchCurrentlyContestingPlayer(TeamID userTeam, bool forceOverride) => throw new NotImplementedException();

    public void SwitchCurrentlyContestingPlayer(TeamID userTeam, List<cPlayer> toIgnore, bool forceOverride) => throw new NotImplementedException();

    public void OverrideCurrentlyContestingPlayer(cPlayer player) => throw new NotImplementedException();

    public void OnSwitchToUserTeam() => throw new NotImplementedException();

    public cPlayer? GetPlayerInControlOnScreen() => throw new NotImplementedException();
}
