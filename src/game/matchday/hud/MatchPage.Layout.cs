using Platform;
using Zavo;

namespace VelderSpace;

public sealed partial class MatchPage
{
    private Scoreboard scoreboard = null!;
    private Text state = null!, keys = null!;
    private EventFeed feed = null!;
    private PlayerPanel player = null!;
    private Slider time = null!;
    private Button pause = null!, live = null!, speed = null!, view = null!, play = null!;
    private Panel help = null!;
    private GoalSign goal = null!;
    private Gauge energy = null!, power = null!;
    private Wipe wipe = null!;

    private void Build()
    {
        AddChild(new Widget { Name = "Pitch", Clicked = ClickPitch, Content = names });
        AddChild(new Gauge { Name = "Energy" }.As(out energy));
        AddChild(new Gauge { Name = "Power" }.As(out power));
        AddChild(new Wipe(watched.Fixture.Data) { Name = "Wipe" }.As(out wipe));
        AddChild(new Column
        {
            Anchor = Anchor.TopLeft, Margin = 40, Gap = 8, ContentAnchor = Anchor.TopLeft,
            Content =
            [
                new Scoreboard(watched.Fixture.Data) { Name = "Scoreboard" }.As(out scoreboard),
                new Panel(Look.GroundTop.WithAlpha(0.6f))
                {
                    Corner = 8, Padding = (14, 4), Content = [new Text("", Look.SmallStrong) { Name = "State" }.As(out state)]
                }.Hidden(league != null),
            ],
        });
        AddChild(new PlayerPanel(() => player.Player = null)
        {
            Name = "Player", Anchor = Anchor.TopLeft, Margin = (40, 176, 0, 0)
        }.As(out player).Hidden());
        AddChild(new EventFeed(watched) { Name = "Feed", Anchor = Anchor.TopRight, Margin = 40 }
            .As(out feed).Hidden(league != null));
        AddChild(new GoalSign { Name = "Goal" }.As(out goal));
        AddChild(new Panel(Look.GroundTop.WithAlpha(0.8f))
        {
            Name = "Help", Anchor = Anchor.BottomCentre, Margin = (0, 0, 0, 136), Corner = 8,
            Padding = (16, 6), IgnoresPointer = true,
            Content = [new Text("", Look.Small).As(out keys)],
        }.As(out help).Hidden());
        AddChild(new Panel(Look.GroundTop.WithAlpha(0.8f))
        {
            Anchor = Anchor.BottomEdge, Margin = (40, 0, 40, 32), Padding = (16, 8),
            Content =
            [
                new Row
                {
                    Gap = 12, ContentAnchor = Anchor.MiddleAcross,
                    Content =
                    [
                        new Button(kind: ButtonKind.Quiet, icon: Icons.Pause, clicked: Pause) { Name = "Pause" }.As(out pause),
                        new Slider(0, 1, 0, watched.GoTo) { Name = "Time", Grow = 1 }.As(out time),
                        new Button(Translation.GetText("match-live"), ButtonKind.Quiet,
                            clicked: () => watched.GoTo(float.PositiveInfinity)) { Name = "Live" }.As(out live),
                        new Button("1×", ButtonKind.Quiet, clicked: ChangeSpeed) { Name = "Speed" }.As(out speed),
                        new Button(Translation.GetText("match-from-above"), ButtonKind.Quiet, clicked: ChangeView)
                        {
                            Name = "View", MinWidth = 220
                        }.As(out view),
                        new Button(Translation.GetText("match-play"), ButtonKind.Quiet, clicked: ChangePlayer)
                        {
                            Name = "Play", MinWidth = 170
                        }.As(out play),
                        new Button(Translation.GetText("match-leave-yes"), ButtonKind.Quiet, clicked: Leave) { Name = "Leave" },
                    ],
                },
            ],
        });
    }
}
