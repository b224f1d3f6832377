using System.Diagnostics.CodeAnalysis;

namespace Platform;

/// <summary>Whether something kept in a field is still there: neither null nor destroyed.</summary>
public static class Existence
{
    public static bool Exists([NotNullWhen(true)] this SceneObject? item) => item is { IsAlive: true };

    public static bool Exists([NotNullWhen(true)] this Component? component) => component is { IsAlive: true };
}
