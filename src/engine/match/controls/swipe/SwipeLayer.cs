namespace ME;

/// <summary>What the gestures need of the match scene. It gives them their frames; a match without it has none.</summary>
public sealed class SwipeLayer : Component
{
    public const string PitchMarkings = "PitchMarkings";

    public required LineModel Widget;
    public required SceneObject PositionHelper;
    public required SwipeTappedController TappedIndicator;
    public required SwipeKickUIController swipeKickUIController;

    /// <summary>The shot zones of the goal at the negative end, and of the other.</summary>
    public required SceneObject[] GoalColliders;
    public bool _TouchEnabled = true;

    /// <summary>The camera that the user looks through, whichever of the play cameras that is.</summary>
    public static Camera? Camera => MatchCameraController.instance?.GetActiveCamera() ?? Camera.Main;

    protected override void OnUpdate()
    {
        if (SeController.instance?.quon != null)
            SwipeKickInputController.Instance.Update(this);
    }
}
