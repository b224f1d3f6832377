/*
 * Draws a firm's board with a countdown, a progress bar and a button to leave early, then reports
 * through ended whether it was watched in full. Run adds up the time each frame and calls
 * End(true) when it is complete; the button and Back call End(false). All of them meet in End,
 * which takes the board down before it reports.
 */
namespace Zavo;

/// <summary>A firm's board across the window for five seconds. Its time stands still while the window is away.</summary>
internal sealed class SponsorBreak : Widget
{
    private const float Seconds = 5;

    private readonly Action<bool> ended;
    private readonly Text countdown;
    private readonly Platform.ProgressBar bar;
    private readonly bool isRewarded;
    private float passed;

    /// <summary>
    /// Rounded up, so the count starts at 5, shows 1 after 4.2 seconds and reaches 0 only when the
    /// time is over.
    /// </summary>
    private int SecondsLeft => (int)MathF.Ceiling(Seconds - passed);

    /// <param name="ended">Told whether it was watched to its end.</param>
    public SponsorBreak(string firm, Colour ground, Colour ink, bool isRewarded, Action<bool> ended)
    {
        (this.ended, this.isRewarded) = (ended, isRewarded);
        (Order, IsModal, Back, IsFirstFocus) = (Dialog.DialogOrder, true, () => End(false), isRewarded);
        // The key is made from the firm's first word in lower case: "Alpha Foods" would give
        // "sponsor-alpha". A firm without such a text gets "sponsor-any".
        string slogan = "sponsor-" + firm.Split(' ')[0].ToLowerInvariant();
        AddChild(new Panel(Look.GroundTop) { Corner = 0 });
        AddChild(new Column
        {
            Width = 1_400, Anchor = Anchor.Centre, Gap = 32,
            Content =
            [
                new Text(Translation.GetText("advert-title"), Look.Section with { Colour = Look.Quiet }),
                new Panel(Fill.Slant(Colour.Lerp(ground, Colour.White, 0.08f), Colour.Lerp(ground, Colour.Black, 0.12f)))
                {
                    Name = "Board", Height = 600, Clips = true, Corner = 32,
                    Content =
                    [
                        new Icon(Icons.Ball, ink.WithAlpha(0.08f))
                        {
                            Width = 820, Height = 820, Anchor = Anchor.At(0.86f, 0.7f), Pivot = new Vector2(0.5f),
                        },
                        new Column
                        {
                            Anchor = Anchor.MiddleAcross, Padding = (96, 0), Gap = 8,
                            Content =
                            [
                                new Text(firm, new TextStyle(128, FontWeight.Bold, ink)) { Name = "Firm" },
                                new Text(
                                    Translation.GetText(Translation.HasText(slogan) ? slogan : "sponsor-any"),
                                    new TextStyle(44, FontWeight.Regular, ink)) { Name = "Slogan", MaxLines = 2 },
                            ],
                        },
                    ],
                },
                new Row
                {
                    ContentAnchor = Anchor.MiddleAcross, Gap = 32,
                    Content =
                    [
                        new Text("", Look.Body with { Figures = true }) { Name = "Countdown", Width = 360 }.As(out countdown),
                        new Platform.ProgressBar { Grow = 1 }.As(out bar),
                        new Button(Translation.GetText(isRewarded ? "advert-stop" : "advert-skip"), clicked: () => End(false))
                        {
                            Name = "StopAdvert",
                        },
                    ],
                },
            ],
        });
        // The callback ignores the value it is handed and reads SecondsLeft, so the text follows
        // the same clock that ends the advert.
        countdown.Add(new Countdown(() => TimeSpan.FromSeconds(SecondsLeft), _ =>
            countdown.Value = Translation.WithNumber(isRewarded ? "advert-reward-in" : "advert-ends-in", SecondsLeft)));
        Add(new EveryFrame(Run));
    }

    /// <summary>Keys begin on the board, so that one more press than needed doesn't throw the reward away.</summary>
    public override bool CanFocus => isRewarded;

    /// <summary>
    /// Takes the focus from whatever had it before, and runs once at once so that the bar has a
    /// value without waiting for the next frame.
    /// </summary>
    protected override void OnOpened()
    {
        InterfaceHost.Settle();
        InterfaceHost.SetFocus(null);
        Run();
    }

    private void Run()
    {
        // Two seconds watched, ten spent in another window and three more watched make five, so
        // leaving the window neither shortens the advert nor loses what was seen.
        if (Application.HasFocus)
            passed += Clock.RealDelta;
        bar.Value = passed / Seconds;
        if (passed >= Seconds)
            End(true);
    }

    private void End(bool hasEnded)
    {
        // The button, Back and Run can each get here. Without this check a second call would
        // report again, and SponsorService could raise Rewarded and Closed twice for one advert.
        if (!IsAlive)
            return;
        InterfaceHost.Settle();
        SetActive(false);
        Destroy();
        // Comes last because the listeners may start a match or the next screen, and should find
        // the board already gone.
        ended(hasEnded);
    }
}
