namespace VisualEngine;

internal static class DebugObject
{
    /// <summary>The component that is kept, or a new one on an object of its own when that is gone.</summary>
    public static T Keep<T>(ref T? kept, string objectName) where T : Component, new() =>
        kept.Exists() ? kept : kept = (Scenes.Active ?? Scenes.Persistent).Add(new SceneObject(objectName)).Add<T>();
}
