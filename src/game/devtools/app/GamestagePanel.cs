/*
 * Lays out a debugging panel with flow details at the top, a grid of action buttons in the middle
 * and connection details at the bottom. The constructor creates the six text lines and keeps them
 * in fields; Show then rewrites them every frame from the current flow and the internet handler.
 * The buttons hold no logic of their own: they call the static methods of GamestageDebugger or the
 * instance that was passed in, which also decides when the panel is visible.
 */
using static Zavo.GameStatePending;

namespace Zavo;

/// <summary>The buttons and lines of the <see cref="GamestageDebugger"/>, above everything else.</summary>
public sealed class GamestagePanel : Panel
{
    /// <summary>
    /// Order value meant to put the panel over the other layers.
    /// </summary>
    private const int AboveAll = 2000;

    private static readonly TextStyle small = Look.SmallStrong with { Size = 20 };

    private readonly Text state, step, data, ping, connection, pingState;

    public GamestagePanel(GamestageDebugger debugger)
    {
        (Name, Order) = ("GamestageDebugger", AboveAll);
        // Half the canvas is taken off on both axes, so 0.5 means the left or top edge. The
        // default (0.7, 0.5) on a canvas 1920 units wide gives about 384 from the left and 0 from
        // the top, to which the margin adds 8.
        Vector2 corner = (debugger.screenPosition - new Vector2(0.5f)) * InterfaceHost.CanvasSize;
        (Anchor, Margin, Width, Padding) = (Anchor.TopLeft, (corner.X, corner.Y + 8, 0, 0), 1_240, 16);
        (Floats, Fill) = (true, Look.Surface.WithAlpha(0.94f));
        // Building the content also fills the six text fields through the out arguments, so it has
        // to happen before Show is first called.
        Content =
        [
            new Column
            {
                Gap = 12,
                Content =
                [
                    Lines(out state, out step, out data),
                    Buttons(
                        ("Reset State", GamestageDebugger.ResetState), ("Spinner", GamestageDebugger.SwitchSpinner),
                        ("Next Flow Step", debugger.CompleteStep),
                        ("Complete Current Checkpoint", GamestageDebugger.CompleteCheckpoint),
                        ("MatchEnded Complete Flow", () => debugger.SimulateMatchEnd(true)),
                        ("MatchEnded Failed Flow", () => debugger.SimulateMatchEnd(false)),
                        ("NewSeasonDraft Flow", () => debugger.SimulateNewFlow(NewSeasonDraft)),
                        ("New User Flow", () => debugger.SimulateNewFlow(NewUser)),
                        ("PostMatch Flow", () => debugger.SimulateNewFlow(PostMatch)),
                        ("ReturningUser Flow", () => debugger.SimulateNewFlow(ReturningUser)),
                        ("MatchInProgress Flow", () => debugger.SimulateNewFlow(MatchInProgress)),
                        ("MiniSeasonReset Flow", () => debugger.SimulateNewFlow(MinorSeasonEnd)),
                        ("clublevel Tutorial Start", GamestageDebugger.StartClubLevelTutorial),
                        ("Next step event", GamestageDebugger.ShowNextTutorialStep),
                        ("Reset tutorial", GamestageDebugger.ResetTutorial)),
                    Lines(out ping, out connection, out pingState),
                ],
            },
        ];
        Add(new EveryFrame(Show));
        // Fills the lines at once, so they needn't wait for the first frame update.
        Show();
    }

    /// <summary>
    /// Hands its texts back as out arguments because the readonly fields can only be assigned in
    /// the constructor. The third line may wrap to five, as the flow's data can be long.
    /// </summary>
    private static Column Lines(out Text first, out Text second, out Text third) => new()
    {
        Gap = 2,
        Content = [first = new Text("", small), second = new Text("", small), third = new Text("", small) { MaxLines = 5 }],
    };

    /// <summary>
    /// Cells fill three columns, so the fifteen buttons passed above make five rows.
    /// </summary>
    private static Grid Buttons(params (string Text, Action Pressed)[] buttons) => new()
    {
        Columns = 3, Gap = 8, CellHeight = 52,
        Content =
        [
            .. buttons.Select(static button => new Button(button.Text, clicked: button.Pressed)
            {
                Name = button.Text, Style = small, MinHeight = 52, Padding = (6, 4),
            }),
        ],
    };

    private void Show()
    {
        // Without a launch flow the three upper lines are hidden instead of keeping the text of an
        // earlier one.
        bool hasFlow = GamestageDebugger.Flow != null;
        foreach (Text line in (Text[])[state, step, data])
            line.SetActive(hasFlow);
        if (GamestageDebugger.Flow is { playerGameStateData: var stage })
        {
            state.Value = $"Current Gamestate: {stage.gameState}";
            step.Value = $"CurrentFlowStep: {stage.stepsInCurrentFlow}";
            // Line breaks become spaces, so that formatted JSON doesn't use up the line limit;
            // missing data reads NULL.
            data.Value = $"DATA: {stage.data ?? "NULL"}".ReplaceLineEndings(" ");
        }
        // The connection is reported whether or not there is a flow.
        InternetHandler net = ZavoController.Instance.InternetHandler;
        ping.Value = $"Latest Ping: {net.latestPingValue} Ping Sent result: {net.pingSentResult}";
        connection.Value = $"Connection status: {net.lastConnection} failed pings {net.failedPingCount}";
        pingState.Value = $"Ping State: {net.pingState}";
    }
}
