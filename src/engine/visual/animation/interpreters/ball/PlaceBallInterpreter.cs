namespace VisualEngine;

internal sealed class PlaceBallInterpreter() : BallHandlingInterpreter(MiscFlag.PlaceBall)
{
    protected override Vector3? BallPositionOf(ActionEvent action) => (action as PlaceBallActionEvent)?.Placement;
}
