namespace Zavo;

/// <summary>What the tutorial's step points at has changed.</summary>
public sealed class TutorialHighlightEvent : EventBase;
