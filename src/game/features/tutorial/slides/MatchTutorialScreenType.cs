namespace Zavo;

/// <summary>One slide about the controls of a match.</summary>
/// <param name="ScreenInstructions">What is said beside the buttons, and then what is said beside the stick.</param>
/// <param name="AnchoredPopupPosition">Of the buttons' box: from its one button, or from beside all; up is positive.</param>
internal sealed record MatchTutorialScreenType(
    string spriteResourceString, MatchTutorialScreenType.ControlTypes ControlType,
    MatchTutorialScreenType.AnalougeButton[] TargetButtons, string[] ScreenInstructions, Vector2 AnchoredPopupPosition)
{
    public enum ControlTypes { Attacking, Defensive, None }

    public enum AnalougeButton { BlueButton, YellowButton, RedButton, GreenButton }

    public static MatchTutorialScreenType[] All() =>
    [
        new("ScreenShotMoveAndSprint", ControlTypes.Attacking, [AnalougeButton.GreenButton],
            [Say("sprint"), Say("move")], new(-105, 300)),
        new("ScreenShotShooting", ControlTypes.Attacking,
            [AnalougeButton.BlueButton, AnalougeButton.YellowButton, AnalougeButton.RedButton],
            [$"{Say("holdpower")}\n{Say("dragheight")}\n{Say("dragcurl")}", Say("aim")], new(180, 187)),
        new("ScreenShotSwitchDefend", ControlTypes.Defensive, [AnalougeButton.BlueButton],
            [Say("switch"), Say("move")], new(-105, 300)),
        new("ScreenShotPressAndTackle", ControlTypes.Defensive,
            [AnalougeButton.GreenButton, AnalougeButton.RedButton, AnalougeButton.YellowButton],
            [Say("presstackle")], new(180, 187)),
    ];

    public string GetTitle() =>
        Translation.GetText(
            ControlType == ControlTypes.Defensive ? "qev-screenshot-title-defensive" : "qev-screenshot-title-attacking");

    private static string Say(string what) =>
        InputDevice.WithKeys(Translation.GetText("qev-screenshot-text-" + what));
}
