namespace Platform;

public enum ButtonKind
{
    /// <summary>One of several ways on.</summary>
    Plain,
    /// <summary>The one thing to do next on its page.</summary>
    Main,
    /// <summary>Words only, beside something more important.</summary>
    Quiet,
    Premium,
    Danger,
}
