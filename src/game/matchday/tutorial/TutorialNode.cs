namespace MatchTutorial;

/// <summary>One lesson: when it fits, what it says and where, and which may follow it.</summary>
public sealed class TutorialNode(TutorialNodeCondition condition, string title, string text)
{
    public enum HighlightType { ButtonAndJoystick, ButtonOnly }

    public readonly TutorialNodeCondition TutorialNodeCondition = condition;

    /// <summary>Text keys.</summary>
    public readonly string nodeTitle = title, nodeText = text;
    public List<TutorialNode> nextNodes = [];
    public bool seen;

    /// <summary>Seconds from the fitting moment to the pop-up.</summary>
    public float delay;

    /// <summary>The match stops at the fitting moment, and not only with the pop-up.</summary>
    public bool PauseImmediate;
    public Vector2 popUpPosition;
    public Anchor popUpAnchor = Anchor.Centre;
    public HighlightType highlightType;

    public void OnReset() => seen = TutorialNodeCondition.TutorialShown = false;
}
