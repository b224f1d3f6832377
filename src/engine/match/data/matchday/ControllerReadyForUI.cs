/*
 * Hands the match canvas to listeners; it is set once, at construction.
 */
namespace ME.MatchdayEvent;

public sealed class ControllerReadyForUI(SceneObject matchCanvas) : MatchdayEventBase
{
    public SceneObject matchCanvas { get; } = matchCanvas;
}
