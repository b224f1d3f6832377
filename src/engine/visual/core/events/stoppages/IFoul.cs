namespace VisualEngine;

/// <summary>An event whose subject is brought down.</summary>
public interface IFoul
{
    /// <summary>None when he falls by himself.</summary>
    ActionEventSubject? Fouler { get; }

    /// <summary>With the arms; who tackles has his foot there already.</summary>
    bool IsPushed { get; }
}
