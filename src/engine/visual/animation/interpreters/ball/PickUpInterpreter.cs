namespace VisualEngine;

internal sealed class PickUpInterpreter() : BallHandlingInterpreter(MiscFlag.PickUpBall)
{
    protected override Vector3? BallPositionOf(ActionEvent action) => action is PickUpActionEvent ? Vector3.Zero : null;
}
