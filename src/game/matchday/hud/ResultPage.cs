/*
 * Builds the full-time page in one go from the match report and the fixture; nothing in it is
 * updated afterwards. Club, Scorers and Compare each make one piece, and their align or isLeft
 * arguments turn it round so that the two sides mirror each other about the score. Going back and
 * pressing the button both run goOn. The rewards widget, if given, stands just above that button.
 */
using ME;
using ME.Data;
using Platform;
using Zavo;

namespace VelderSpace;

/// <summary>Full time: the score, who scored it, and how both sides played.</summary>
public sealed class ResultPage : Widget
{
    private const float Middle = 720;

    public ResultPage(MatchReport report, FixtureInformation.FixtureData fixture, Action goOn, Widget? rewards = null)
    {
        (MatchReport.SideFigures home, MatchReport.SideFigures away) = (report.HomeSide, report.AwaySide);
        Back = goOn;
        AddChild(new Ground());
        AddChild(new Column
        {
            Name = "Result", Margin = (Look.PageMargin, 48), Gap = 0, Gather = 0.5f, ContentAnchor = Anchor.TopCentre,
            Content =
            [
                new Text(fixture.stadium == ""
                    ? Translation.GetText("match-full-time")
                    : Translation.GetText("match-full-time-at").Replace("{Ground}", fixture.stadium),
                    Look.Body with { Colour = Look.Quiet }),
                new Row
                {
                    Anchor = Anchor.TopEdge, Gap = 24, ContentAnchor = Anchor.MiddleAcross,
                    Content =
                    [
                        Club(home.Name, fixture.home, align: 1),
                        new Text($"{report.Home} – {report.Away}", Look.BigNumber with { Size = 128, Figures = true })
                        {
                            // The empty widget between the two lists of scorers has this same
                            // width, and both rows have the same gap. Change them together, or the
                            // scorers no longer stand under their clubs.
                            Name = "Score", Align = 0.5f, Width = 360
                        },
                        Club(away.Name, fixture.away, align: 0),
                    ],
                },
                new Row
                {
                    Anchor = Anchor.TopEdge, Gap = 24, MinHeight = 112, Margin = (0, 12, 0, 0), ContentAnchor = Anchor.TopEdge,
                    Content =
                    [
                        Scorers(report, TeamID.HOME, align: 1), new Widget { Width = 360 }, Scorers(report, TeamID.AWAY, align: 0)
                    ],
                },
                new Card
                {
                    Name = "Figures", Width = Middle + 2 * Look.Padding + 200, Margin = (0, 24), Gap = 10,
                    Content =
                    [
                        Compare(Translation.GetText("match-possession"), home.Possession, away.Possession, "%"),
                        Compare(Translation.GetText("match-shots"), home.Shots, away.Shots),
                        Compare(Translation.GetText("match-on-target"), home.OnTarget, away.OnTarget),
                        Compare(Translation.GetText("match-passes"), home.Passes, away.Passes),
                        Compare(Translation.GetText("match-corners"), home.Corners, away.Corners),
                        Compare(Translation.GetText("match-fouls"), home.Fouls, away.Fouls),
                        Compare(Translation.GetText("match-saves"), home.Saves, away.Saves),
                    ],
                },
                new Row
                {
                    Gap = 16, ContentAnchor = Anchor.MiddleLeft, Margin = (0, 8, 0, 32),
                    Content =
                    [
                        new Icon(Icons.Star, Look.Premium) { IsFilled = true, Anchor = Anchor.MiddleLeft },
                        new Text(Translation.GetText("match-player-of-the-match"), Look.Body with { Colour = Look.Quiet }),
                        new Text(report.PlayerOfTheMatch, Look.BodyStrong) { Name = "Best" },
                    ],
                }.Hidden(report.PlayerOfTheMatch == ""),
                rewards,
                new Button(Translation.GetText("match-go-on"), ButtonKind.Main, clicked: goOn)
                {
                    Name = "Continue", MinWidth = 360, IsFirstFocus = true
                },
            ],
        });
        // Opacity must drop to zero before the fade starts, or there would be nothing to fade in
        // from.
        Opened = () =>
        {
            Opacity = 0;
            this.FadeTo(1);
        };
    }

    /// <summary>The badge stands next to the score, on either side.</summary>
    private static Row Club(string name, FixtureInformation.TeamData team, float align)
    {
        // Without a badge the image is hidden, and the club is shown by its name and colour alone.
        Widget badge = new Image(BadgeOf(team)) { Name = "Badge", Width = 100, Height = 110 }.Hidden(BadgeOf(team) == null);
        // Home passes an align of 1 and away 0, so the name and the colour bar lean towards the
        // score on both sides.
        var words = new Column
        {
            Grow = 1, Gap = 12, ContentAnchor = align > 0 ? Anchor.TopRight : Anchor.TopLeft,
            Content =
            [
                new Text(name, Look.Title with { Size = 48 }) { Align = align, Anchor = Anchor.TopEdge },
                new Panel(Colour.Hex("#" + team.colour)) { Width = 96, Height = 8, Corner = 4 },
            ],
        };
        // Content runs from left to right, so home needs the badge last and away needs it first
        // for both to end up beside the score.
        return new Row { Grow = 1, ContentAnchor = Anchor.MiddleAcross, Content = align > 0 ? [words, badge] : [badge, words] };
    }

    /// <summary>
    /// Asks whether the picture exists before loading it; null tells Club that there is none.
    /// </summary>
    private static Picture? BadgeOf(FixtureInformation.TeamData team) =>
        Resources.Has(team.logoFilename) ? Resources.Load<Picture>(team.logoFilename) : null;

    /// <summary>
    /// Goals are grouped by scorer and kind together, in the order of each group's first goal. Two
    /// ordinary goals by one player in minutes 12 and 70 become one entry, "Name 12', 70'", while
    /// his penalty makes an entry of its own with the kind in brackets. A side without goals gets
    /// an empty text, which still grows and so holds its half of the row.
    /// </summary>
    private static Text Scorers(MatchReport report, TeamID side, float align)
    {
        IEnumerable<string> scorers =
            from goal in report.Goals
            where goal.Side == side
            group $"{goal.Minute}'" by (goal.Scorer, goal.Kind) into minutes
            let kind = minutes.Key.Kind == "" ? "" : $" ({KindOf(minutes.Key.Kind)})"
            select $"{minutes.Key.Scorer} {string.Join(", ", minutes)}{kind}";
        return new Text(string.Join("  ·  ", scorers), Look.Small with { Size = 26 }) { Grow = 1, Align = align, MaxLines = 3 };
    }

    /// <summary>
    /// Called only for goals whose kind is not empty. Whatever is not "penalty" is worded as an own
    /// goal, so a further kind of goal needs a case of its own here.
    /// </summary>
    private static string KindOf(string goal) => Translation.GetText(goal == "penalty" ? "match-goal-penalty" : "match-goal-own");

    /// <summary>
    /// Each bar gets its side's part of the sum, while the figures beside it stay as they are. Six
    /// shots against two make a total of 8 and bars of 0.75 and 0.25. The total is a float so that
    /// these divisions are not cut down to whole numbers.
    /// </summary>
    private static Row Compare(string name, int home, int away, string unit = "")
    {
        TextStyle figures = Look.BodyStrong with { Figures = true };
        // Nothing against nothing fills neither bar.
        float total = Math.Max(1, home + away);
        return new Row
        {
            ContentAnchor = Anchor.MiddleAcross,
            Content =
            [
                new Text($"{home}{unit}", figures) { Width = 90 },
                new Bar(home / total, isLeft: true) { Grow = 1 },
                new Text(name, Look.Small) { Width = 150, Align = 0.5f },
                new Bar(away / total, isLeft: false) { Grow = 1 },
                new Text($"{away}{unit}", figures) { Width = 90, Align = 1 },
            ],
        };
    }

    /// <summary>Grows from the middle outwards; the side that has more is lit.</summary>
    private sealed class Bar : Widget
    {
        /// <summary>
        /// Part of the full width to fill, from 0 to 1 for figures that are not negative.
        /// </summary>
        private readonly float share;
        private readonly bool isLeft;

        public Bar(float share, bool isLeft) => (this.share, this.isLeft, Height) = (share, isLeft, 12);

        protected override void Paint(Painter painter)
        {
            // The hollow track comes first and over the full width, so that the filled part is
            // painted on top of it.
            painter.Box(new Rect(default, Size), Look.Hollow, 6);
            // A filled part narrower than 12 is left out, because its two rounded ends of 6 each
            // would not fit: on a bar 300 wide, a share of 0.03 gives 9 and paints nothing. A tie
            // gives both sides 0.5, which is not above the limit, so neither is lit.
            float width = Size.X * share;
            if (width >= 12)
                painter.Box(new Rect(isLeft ? Size.X - width : 0, 0, width, Size.Y),
                    share > 0.5f ? Look.Accent : Look.Quiet.WithAlpha(0.7f), 6);
        }
    }
}
