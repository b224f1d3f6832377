namespace Zavo;

public sealed partial class ClubUpgradeScreen
{
    private readonly ClubLevelStep levelStep;
    private readonly Widget levelPanel, maxLevelPanel, timer, levelUp;
    private readonly Text headerTitle, headerLevel, nextLevelTitle, caption, duration, timerText, maxLevelText;
    private readonly Platform.ProgressBar timerBar;
    private readonly PayButton upgradeButton, speedUpButton;
    private readonly Button infoButton, advertButton;
    private readonly ClubLevelReward newTraining = ClubLevelReward.Training(),
        newExchange = ClubLevelReward.Exchange(), newCash = ClubLevelReward.Cash();

    private ClubUpgradeScreen(out Widget page) => page = new Widget
    {
        Content =
        [
            new Row
            {
                Name = "Content", Padding = (Look.PageMargin, Zavo.TopBar.Height, Look.PageMargin, 56), Gap = 32,
                Content =
                [
                    new Widget
                    {
                        Name = "Map", Grow = 1,
                        Content =
                        [
                            new Column
                            {
                                Name = "Header", Gap = 0, Anchor = Anchor.TopLeft, Margin = (0, 8, 0, 0),
                                Content =
                                [
                                    new Text("", Look.Body with { Colour = Look.Quiet }) { Name = "Title" }.As(out headerTitle),
                                    new Text("", Look.BigNumber) { Name = "ClubLevel" }.As(out headerLevel),
                                ],
                            },
                            new QuonButton(" ", icon: Icons.Information, clicked: () => Events.Emit(new CLubLevelInfoModalOpts()))
                            {
                                Name = "ClubLevelInfoButton", Anchor = Anchor.BottomLeft,
                            }.As(out infoButton),
                            LevelUp(newTraining, newExchange, newCash).As(out levelUp),
                        ],
                    },
                    new Column
                    {
                        Name = "Next", Width = 560, Gather = 0.5f,
                        Content =
                        [
                            new Card
                            {
                                Name = "LevelPanel",
                                Content =
                                [
                                    new Row
                                    {
                                        ContentAnchor = Anchor.MiddleLeft,
                                        Content =
                                        [
                                            new Column
                                            {
                                                Gap = 2, Grow = 1,
                                                Content =
                                                [
                                                    new Text("", Look.BodyStrong) { Name = "Caption" }.As(out caption),
                                                    new Text("", Look.Small) { Name = "NextLevelTitle" }.As(out nextLevelTitle),
                                                ],
                                            },
                                            new ClubLevelStep().As(out levelStep),
                                        ],
                                    },
                                    new Text("", Look.Body with { Colour = Look.Quiet }) { Name = "Duration", Height = 48 }
                                        .As(out duration),
                                    new Row
                                    {
                                        Name = "Timer", Height = 48, ContentAnchor = Anchor.MiddleLeft,
                                        Content =
                                        [
                                            new Platform.ProgressBar { Grow = 1 }.As(out timerBar),
                                            new Text("", Look.BodyStrong with { Figures = true })
                                            {
                                                Name = "TimerText", MinWidth = 176, Align = 1,
                                            }.As(out timerText),
                                        ],
                                    }.As(out timer),
                                    new PayButton(Currency.Cash, ButtonKind.Main, PressUpgrade)
                                    {
                                        Name = "UpgradeButton", Height = 96, IsFirstFocus = true,
                                    }.As(out upgradeButton),
                                    new PayButton(Currency.Credits, ButtonKind.Premium, PressSpeedUp)
                                    {
                                        Name = "SpeedUpBtn", Height = 96,
                                    }.As(out speedUpButton),
                                    new QuonButton(" ", icon: Icons.Play, clicked: WatchAdvert) { Name = "AdButton" }
                                        .As(out advertButton),
                                ],
                            }.As(out levelPanel),
                            ClubLevelRewards.Create(),
                            new Card
                            {
                                Name = "MaxLevelPanel", Padding = 48, Gap = 24, ContentAnchor = Anchor.TopCentre,
                                Content =
                                [
                                    new Disc(Icons.Trophy, Look.Premium, 128),
                                    new Text("", Look.Section) { Name = "Text", Align = 0.5f, MaxLines = 3 }.As(out maxLevelText),
                                ],
                            }.As(out maxLevelPanel),
                        ],
                    },
                ],
            },
        ],
    };

    public static Widget Create() => new ClubUpgradeScreen(out Widget page)
    {
        ScreenID = UIConstants.Screen.ClubUpgrade, TitleKey = "zavo-club", HasTooltip = false,
    }.On(page);

    /// <summary>The sign that rises over the ground when a level is reached, and goes again.</summary>
    private static Widget LevelUp(params Widget[] news)
    {
        const float Seconds = 9, FadeSeconds = Look.Calm;
        var sign = new Card
        {
            // The assistant's words stand between it and what the next level brings.
            Name = "LevelUp", Anchor = Anchor.BottomLeft, Margin = (0, 0, 0, 96), Padding = (20, 16), MaxWidth = 464,
            Edge = Look.Accent, Opacity = 0,
            IgnoresPointer = true, ContentAnchor = Anchor.TopCentre,
            Content = [new ClubLevelStep(72) { Name = "AnimationLevel" }, new Column { Content = news }],
        };
        sign.Add(new ObjectClipPlayer(new ObjectClip("ClubLevelModal", Seconds).Change(0, Seconds, Show, Ease.Line)));
        return sign;

        void Show(float time)
        {
            sign.Opacity = Math.Clamp(Math.Min(time, Seconds - time) / FadeSeconds, 0, 1);
            sign.Scale = 0.8f + 0.2f * Math.Min(1, time / FadeSeconds);
        }
    }
}
