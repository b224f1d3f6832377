namespace Zavo;

public sealed class TutorialModalOpts : BaseModalEvent
{
    public readonly Tutorial Tutorial;

    public TutorialModalOpts(Tutorial tutorial) => (ModalID, Tutorial) = (UIConstants.Modal.TutorialHolder, tutorial);
}

public sealed class FirstTimeTutorialModalOpts : BaseModalEvent
{
    public readonly Tutorial Tutorial;

    public FirstTimeTutorialModalOpts(Tutorial tutorial) =>
        (ModalID, Tutorial) = (UIConstants.Modal.FirstTimeTutorialHolder, tutorial);
}

/// <summary>Shows a step of the open tutorial; the number after its last closes it.</summary>
public sealed class NextTutorialStep(int index) : EventBase
{
    public readonly int Index = index;
}

/// <summary>Goes on as if the tutorial's own button were pressed.</summary>
public sealed class OnForceNextTutorialStep : EventBase;

/// <summary>What the tutorial's step points at has changed.</summary>
public sealed class TutorialHighlightEvent : EventBase;
