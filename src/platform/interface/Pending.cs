namespace Platform;

/// <summary>What of a widget waits to be painted again.</summary>
internal enum Pending : byte { Nothing, Itself, WithContent }
