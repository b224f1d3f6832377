namespace Zavo;

public sealed class PlayerGameStateData
{
    public GameStatePending gameState;

    /// <summary>How many steps of the present flow are done.</summary>
    public int stepsInCurrentFlow;

    /// <summary>What the last step handed on.</summary>
    public object? data;

    public void SetIdleState() => (gameState, stepsInCurrentFlow) = (GameStatePending.ReturningUser, 0);
}
