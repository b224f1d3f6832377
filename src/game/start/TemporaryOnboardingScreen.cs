/*
 * Lays out three cards, each with an icon, a title and a description, above a button that leads
 * on. Make creates the screen component first, builds the widgets around it and attaches it to
 * them. Showing the page and confirming it are both logged, and the confirmation emits
 * OnCompletedFlowStep, which leaves the next step to whoever listens.
 */
namespace Zavo;

/// <summary>Tells a new user in three sentences what the game is about.</summary>
public sealed class TemporaryOnboardingScreen : BaseScreenUI
{
    /// <summary>
    /// Filled in by Make while the button is built, so it is set before anyone can press.
    /// </summary>
    private Button continueButton = null!;

    public static Widget Make()
    {
        // Comes before the widgets because the button needs it twice: for its click handler and
        // for the field that keeps the button.
        var screen = new TemporaryOnboardingScreen
        {
            ScreenID = UIConstants.Screen.TemporaryOnboarding, ShowTopBar = false, HasTooltip = false
        };
        return screen.On(new Widget
        {
            Back = Application.Quit,
            Content =
            [
                new Column
                {
                    Name = "ChooseCaptain", Gap = 64, Gather = 0.5f, ContentAnchor = Anchor.TopCentre, Padding = Look.PageMargin,
                    Content =
                    [
                        new Row
                        {
                            // The cards set no width of their own; all have Grow = 1 and so an
                            // equal claim on the row.
                            Gap = Look.Gap, Width = 1560, Height = 480,
                            Content =
                            [
                                Chapter("TakeControl", Icons.Ball, "zavo-tutorial1", "zavo-tutorial2"),
                                Chapter("PVP", Icons.Flag, "zavo-tutorial3", "zavo-tutorial4"),
                                Chapter("Collect", Icons.Gift, "zavo-tutorial5", "zavo-tutorial6"),
                            ],
                        },
                        new Button(Translation.GetText("confirm"), ButtonKind.Main, clicked: screen.ContinuePressed)
                        {
                            Name = "ConfirmButton", Width = 420, IsFirstFocus = true,
                        }.As(out screen.continueButton),
                    ],
                },
            ],
        });
    }

    protected override void OnStart() => AnalyticsEventLogger.LogEvent("visitIntroModal", false);

    /// <summary>Works once.</summary>
    public void ContinuePressed()
    {
        // Switched off before the event goes out, so a second press can't complete the flow step
        // again.
        continueButton.Interactable = false;
        AnalyticsEventLogger.LogEvent("onboardingIntroModal", false);
        Events.Emit(new OnCompletedFlowStep());
    }

    /// <summary>
    /// Title and words are translation keys, looked up here; the name only labels the card.
    /// </summary>
    private static Card Chapter(string name, Shape icon, string title, string words) => new()
    {
        Name = name, Grow = 1, ContentAnchor = Anchor.TopCentre, Gap = 24, Padding = (40, 56),
        Content =
        [
            new Icon(icon, Look.Accent) { Width = 128, Height = 128, Margin = (0, 0, 0, 12) },
            new Text(Translation.GetText(title), Look.Section with { Capitals = true })
            {
                Name = "ScreenTitle", Align = 0.5f, MaxLines = 2,
            },
            new Text(Translation.GetText(words), Look.Small with { Size = 26, Capitals = true })
            {
                Name = "Description", Align = 0.5f, MaxLines = 5,
            },
        ],
    };
}
