/*
 * Carries the data that MakeSubject copies into the subject of one player's action.
 */
namespace VisualEngine.DebugMiniScenarioEditor;

public struct PlayerDescription
{
    public SceneObject PlayerTransform;
    public bool IsHomeTeam;
    public int PlayerID;
    public bool UseLeftFoot;
    public bool IsGoalKeeper;
}
