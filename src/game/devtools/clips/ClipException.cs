namespace VisualEngine.StandalonePlayer;

/// <summary>A clip could not be kept or read. Its message can be shown; nothing on the disk has changed.</summary>
public sealed class ClipException(string message, Exception? cause = null) : Exception(message, cause);
