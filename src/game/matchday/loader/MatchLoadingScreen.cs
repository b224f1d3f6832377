namespace Zavo;

/// <summary>
/// The page of <see cref="MatchLoadingController"/>: the clubs that meet, a word on what is happening, and a bar.
/// </summary>
internal static class MatchLoadingScreen
{
    private const float BarWidth = 640, BarHeight = 12;

    /// <summary>It is made for the first match and stays for the others.</summary>
    /// <param name="opponent">Of the user's own club; without one the match is between two others.</param>
    public static MatchLoadingController Show(TeamData? opponent = null)
    {
        if (MatchLoadingController.Instance == null)
            Scenes.Persistent.Add(Make());
        MatchLoadingController screen = MatchLoadingController.Instance!;
        var page = (PairingPage)screen.Object;
        if (opponent == null)
            page.ShowNames(MatchdayData.matchFixture!.homeTeam.Name, MatchdayData.matchFixture.awayTeam.Name);
        else
        {
            page.ShowStanding(MatchDayFlow.Type == ZavoConstants.MatchType.Friendly);
            page.ShowOwnClub();
            page.ShowOpponent(opponent);
        }
        page.Find<Widget>("TipPanel")!.Replace(Tip());
        screen.ShowLoadingScreen();
        screen.SetLoadingText(Translation.GetText("qev-loading-match"));
        return screen;
    }

    private static Widget Make()
    {
        var fill = new PixelPicture(1, 1, [255, 255, 255, 255]);
        var bar = new Widget
        {
            Name = "Bar&Spinner", Width = BarWidth,
            Content =
            [
                new Spinner(40) { Anchor = Anchor.TopRight },
                new Panel(Look.Raised)
                {
                    Name = "LoadingBar", Anchor = Anchor.BottomEdge, Height = BarHeight, Corner = BarHeight / 2,
                    Content =
                    [
                        new Image(fill)
                        {
                            Name = "FillImage", Width = BarWidth, Height = BarHeight, Corner = BarHeight / 2,
                            Colour = Look.Accent, KeepsAspect = false, FillAmount = 0,
                        },
                        new Text("", Look.Body) { Name = "Text", Anchor = Anchor.TopLeft, Height = 40, Offset = new(0, -58) },
                    ],
                },
            ],
        };
        var screen = new PairingPage(
            new Widget
            {
                Name = "LoadPanel", Height = Look.ControlHeight,
                Content = [Around("LoadSpinnerModal", Around("LoadingPanel", bar))],
            })
        {
            Name = "MatchLoadingScreen", Order = 100,
        };
        screen.AddChild(new Widget { Name = "TipPanel", Anchor = Anchor.BottomEdge, Height = 2 * Look.PageMargin });
        screen.Add<MatchLoadingController>();
        return screen;
    }

    private static Text Tip()
    {
        var tip = new Text("", Look.Body with { Colour = Look.Quiet })
        {
            Name = "Tip", Anchor = Anchor.MiddleAcross, Align = 0.5f, MaxLines = 2,
        };
        tip.Add(new ToolTipPanel());
        return tip;
    }

    private static Widget Around(string name, Widget inner) => new() { Name = name, Content = [inner] };
}
