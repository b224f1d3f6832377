namespace Zavo;

/// <summary>Keeps its object when the scene goes.</summary>
public sealed class DDOL : Component
{
    protected override void OnStart() => Object.SetParent(Scenes.Persistent.Root);
}
