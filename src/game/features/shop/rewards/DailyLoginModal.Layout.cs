namespace Zavo;

public sealed partial class DailyLoginModal
{
    private const int Week = ZavoConstants.DailyLoginRewardDays;

    private readonly DailyRewardTile[] days =
        [.. Enumerable.Range(1, Week).Select(static day => new DailyRewardTile(day, isLarge: day == Week))];
    private readonly Widget[] dayMarkers = new Widget[Week];
    private readonly Platform.ProgressBar daysBar;

    private DailyLoginModal(out Widget page) => page = new Widget
    {
        Content =
        [
            new ModalFrame(1560)
            {
                Gap = 16,
                Content =
                [
                    new Text(Translation.GetText("zavo-daily-login-description"), Look.Body with { Colour = Look.Quiet })
                    {
                        Name = "Text"
                    },
                    new Row
                    {
                        Name = "Content", Gap = 16, Margin = (0, 8),
                        Content =
                        [
                            new Grid
                            {
                                Name = "DailyContainer", Grow = 1, Columns = 3, Gap = 16, CellHeight = 328, Content = days[..^1]
                            },
                            days[^1]
                        ],
                    },
                    new Widget
                    {
                        Name = "DaysCount", Height = 48,
                        Content =
                        [
                            new Platform.ProgressBar { Name = "Fill", Anchor = Anchor.MiddleAcross, Margin = (24, 0) }
                                .As(out daysBar),
                            .. Enumerable.Range(0, Week).Select(Marker),
                        ],
                    },
                ],
            },
        ],
    };

    public static Widget Create() => new DailyLoginModal(out Widget page) { ModalID = UIConstants.Modal.DailyLogin }.On(page);

    private Widget Marker(int index) => new Panel(Look.Hollow)
    {
        Name = $"Marker{index + 1}", Width = 48, Height = 48, Corner = 24, Edge = Look.Line,
        Anchor = Anchor.At(index / (Week - 1f), 0.5f),
        Content =
        [
            new Text($"{index + 1}", Look.Small) { Anchor = Anchor.Centre },
            dayMarkers[index] = new Panel(Look.Good)
            {
                Name = "daymet", Corner = 24,
                Content = [new Text($"{index + 1}", Look.SmallStrong with { Colour = Look.OnAccent }) { Anchor = Anchor.Centre }],
            },
        ],
    };
}
