namespace Zavo;

/// <summary>Says by its asset's name that its object is gone.</summary>
public sealed class OnAddressableDisable : Component
{
    public string AddressableKey { get; set; } = "";

    public event Action<string>? Disabled;

    protected override void OnDestroyed() => Disabled?.Invoke(AddressableKey);
}
