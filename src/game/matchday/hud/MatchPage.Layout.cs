/*
 * Builds the widget tree of a match page and hands out the parts that change while the match runs.
 * The constructor calls Layout, and each As(out ...) fills a field as its widget is made; until
 * then the fields are null despite their types. The controls and the scoreboard are separate roots
 * that start hidden, so the per-frame update can switch each on by its own condition.
 */
using Platform;
using Zavo;

namespace VelderSpace;

public sealed partial class MatchPage
{
    private Scoreboard scoreboard = null!;
    private Text keys = null!;
    /// <summary>
    /// The callback given to PlayerPanel reads this field when it runs, not when the panel is
    /// built, so it may be written before the field is set.
    /// </summary>
    private PlayerPanel player = null!;
    private Button pause = null!, play = null!;
    private Widget controls = null!;
    private Panel help = null!;
    private GoalSign goal = null!;
    private Gauge power = null!;

    /// <summary>
    /// Reads league and Fixture while building, so the constructor must have set league first and
    /// the scene must already have its fixture.
    /// </summary>
    private Widget[] Layout() =>
    [
        new Widget
        {
            Name = "Controls",
            Content =
            [
                new Widget { Name = "Pitch", Clicked = ClickPitch },
                new Gauge { Name = "Power" }.As(out power),
                new GoalSign { Name = "Goal" }.As(out goal),
                new PlayerPanel(() => player.Player = null)
                {
                    Name = "Player", Anchor = Anchor.TopLeft, Margin = (40, 128, 0, 0),
                }.As(out player).Hidden(),
                new Panel(Look.GroundTop.WithAlpha(0.6f))
                {
                    Name = "Help", Anchor = Anchor.BottomCentre, Margin = 32, Corner = 8, Padding = (16, 6),
                    IgnoresPointer = true,
                    Content = [new Text("", Look.Small).As(out keys)],
                }.As(out help).Hidden(),
                new Panel(Look.GroundTop.WithAlpha(0.6f))
                {
                    Anchor = Anchor.TopRight, Margin = 36, Corner = Look.SmallCorner,
                    Content =
                    [
                        new Row
                        {
                            Content =
                            [
                                new Button(Translation.GetText("match-play"), ButtonKind.Quiet, clicked: ChangePlayer)
                                {
                                    // Hidden in a league, where the constructor calls ChangePlayer
                                    // itself; a friendly leaves the switch to the user.
                                    Name = "Play", MinWidth = 170,
                                }.As(out play).Hidden(league != null),
                                new Button(Translation.GetText("match-leave-yes"), ButtonKind.Quiet, clicked: Leave)
                                {
                                    Name = "Leave"
                                },
                                new Button(kind: ButtonKind.Quiet, icon: Icons.Pause, clicked: Pause)
                                {
                                    Name = "Pause"
                                }.As(out pause),
                            ],
                        },
                    ],
                },
            ],
        }.As(out controls).Hidden(),
        new Scoreboard(Fixture.Data) { Name = "Scoreboard", Anchor = Anchor.TopLeft, Margin = 40 }.As(out scoreboard).Hidden(),
    ];
}
