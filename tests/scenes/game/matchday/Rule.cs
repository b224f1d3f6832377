using Platform;

namespace Desktop;

/// <summary>Holds a switch of the match on for as long as its scene stands.</summary>
internal sealed class Rule(Action<bool> set) : Component
{
    protected override void OnCreated() => set(true);

    protected override void OnDestroyed() => set(false);
}
