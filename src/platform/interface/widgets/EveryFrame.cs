namespace Platform;

/// <summary>Does one thing every frame while its object shows.</summary>
public sealed class EveryFrame(Action action) : Component
{
    protected override void OnUpdate() => action();
}
