namespace Zavo;

/// <param name="Text">A text key.</param>
/// <param name="HighlightPaths">The names of what it points at.</param>
public record TutorialStep(string Text, UIConstants.TutorialPosition Position, params string[]? HighlightPaths)
{
    public enum PopUpSizeType { FullSized, Slim }

    public enum TutorialInteractionType { NoInteraction, ForcedPress, ForcedDrag }

    public PopUpSizeType PopUpSize { get; init; }
    public bool HideBackground { get; init; }

    /// <summary>Those of the highlighted that are hidden when the step is left.</summary>
    public string[]? highlightObjectPathsToNotReEnable { get; init; }

    /// <summary>The name of what the words speak of without pointing at it; they don't lie over it.</summary>
    public string? Mentioned { get; init; }

    /// <summary>All other dialogs are closed for the step.</summary>
    public UIConstants.Modal[]? RequiredModalIDs { get; init; }

    public EventBase? OnStepEvent { get; init; }
    public TutorialInteractionType InteractionType { get; init; }

    /// <summary>Else it waits for a <see cref="TutorialHighlightEvent"/>.</summary>
    public bool AutoHighlightObjects { get; init; } = true;

    /// <summary>Runs when the tutorial ends on this step.</summary>
    public Action? TutorialStepCallback { get; init; }

    /// <summary>Seconds to read in, during which there is no way on; -1 for none.</summary>
    public int TimeToWaitBeforeHighlight { get; init; } = -1;

    public OrderedDictionary<string, string>? replacePlaceHoldersText { get; init; }

    public void TriggerCallback() => TutorialStepCallback?.Invoke();
}
