namespace Zavo;

/// <summary>Tells whoever listens which asset its object was made from, when the object ends.</summary>
public sealed class OnAddressableDisable : Component
{
    public string AddressableKey { get; set; } = "";

    public event Action<string>? Disabled;

    protected override void OnDestroyed() => Disabled?.Invoke(AddressableKey);
}
