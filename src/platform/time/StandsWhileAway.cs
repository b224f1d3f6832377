namespace Platform;

/// <summary>Game time stands while the user looks at another window, for what is shown only once.</summary>
public sealed class StandsWhileAway : Component
{
    protected override void OnUpdate() => Clock.Scale = Application.HasFocus ? 1 : 0;

    protected override void OnDisabled() => Clock.Scale = 1;
}
