namespace Zavo;

/// <summary>A step that explains a player by the profile of the user's first card.</summary>
public sealed record SquadScreenTutorial : TutorialStep
{
    public SquadScreenTutorial(string text, UIConstants.TutorialPosition position, params string[]? highlightPaths)
        : base(text, position, highlightPaths)
    {
        RequiredModalIDs = [UIConstants.Modal.PlayerProfile];
        OnStepEvent = new PlayerProfileModalOpts(player: null, forceTutorialSetup: true);
    }
}
