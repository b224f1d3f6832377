namespace ME;

/// <summary>What the match editor may have drawn of the visual engine.</summary>
public class MatchEditorBridge
{
    public delegate bool Check(int value);
    public delegate int IntValue();

    /// <summary>Given the number of contact points that are drawn now.</summary>
    public Check? ShouldRedrawContacts;
    public IntValue? GetDebugContactPointCount;
    public Action<Action<string, Vector3, Vector3, float, float, bool>>? DrawDebugContacts;

    /// <summary>A line for each event from one time to another, with whether it has started.</summary>
    public Action<float, float, SceneObject, Action<SceneObject, string, bool>>? DrawVisEngineStates;
}
