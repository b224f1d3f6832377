namespace Zavo;

/// <summary>Tells when something that was made from a loaded template is gone.</summary>
public sealed class AddressableOnLoad : Component
{
    public string AddressableKey { get; init; } = "";
    public Action<string>? Gone { get; init; }

    protected override void OnDestroyed() => Gone?.Invoke(AddressableKey);
}
