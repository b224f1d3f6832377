namespace ME;

public static partial class MatchFeaturePlaceholder
{
    /// <summary>For developers: the keys 3 and 4 switch the match's own interface and the tactics.</summary>
    public static void OnUpdate()
    {
        if (Input.WasPressed(Key.Digit3))
            UseCoreUI = !UseCoreUI;
        if (Input.WasPressed(Key.Digit4))
            UseTactics = !UseTactics;
    }
}
