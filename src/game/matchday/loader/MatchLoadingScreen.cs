namespace Zavo;

/// <summary>The page of <see cref="MatchLoadingController"/>: a word on what is happening, and a bar.</summary>
internal static class MatchLoadingScreen
{
    private const float BarWidth = 640, BarHeight = 12;

    /// <summary>It is made for the first match and stays for the others.</summary>
    public static MatchLoadingController Show()
    {
        if (MatchLoadingController.Instance == null)
            Scenes.Persistent.Add(Make());
        MatchLoadingController screen = MatchLoadingController.Instance!;
        screen.ShowLoadingScreen();
        screen.SetLoadingText(Translation.GetText("qev-loading-match"));
        return screen;
    }

    private static Widget Make()
    {
        var fill = new PixelPicture(1, 1, [255, 255, 255, 255]);
        var bar = new Column
        {
            Name = "Bar&Spinner", Anchor = Anchor.Centre, Gap = 96, ContentAnchor = Anchor.TopCentre,
            Content =
            [
                new Spinner(),
                new Panel(Look.Raised)
                {
                    Name = "LoadingBar", Width = BarWidth, Height = BarHeight, Corner = BarHeight / 2,
                    Content =
                    [
                        new Image(fill)
                        {
                            Name = "FillImage", Width = BarWidth, Height = BarHeight, Corner = BarHeight / 2,
                            Colour = Look.Accent, KeepsAspect = false, FillAmount = 0,
                        },
                        new Text("", Look.Body) { Name = "Text", Anchor = Anchor.TopCentre, Height = 40, Offset = new(0, -60) },
                    ],
                },
            ],
        };
        var screen = new Ground
        {
            Name = "MatchLoadingScreen", Order = 100,
            Content = [Around("Container", Around("LoadPanel", Around("LoadSpinnerModal", Around("LoadingPanel", bar))))],
        };
        screen.Add<MatchLoadingController>();
        return screen;
    }

    private static Widget Around(string name, Widget inner) => new() { Name = name, Content = [inner] };
}
