/*
 * Builds the overview page and fills in its head. Build lays out the competition, the two clubs
 * with their scores, and a scrolling list of events and figures, then attaches this component to
 * the card. The texts stay blank until OnStart reads the fixture and has each Side show its team.
 * InkFor picks the colour of a club's name and can be used from elsewhere.
 */
using Assets.Character;

namespace Zavo;

/// <summary>The head of the overview: competition, ground, and both clubs on their colours.</summary>
public sealed class VornOverviewDataScreen : HudComponent
{
    /// <summary>Up to the button below it, with a little air.</summary>
    private const float Room = 712;

    /// <summary>
    /// Grey must stay last: InkFor turns down the last entry by its position.
    /// </summary>
    private static readonly Colour[] inks = [Colour.White, Colour.Black, new(0.5f, 0.5f, 0.5f)];

    private readonly Text stadiumNameText = new("", Look.Body with { Colour = Look.Quiet }) { Name = "Stadium" };
    private readonly Text divisionNameText = new("", Look.BodyStrong) { Name = "CompText" };
    private readonly Image divisionImage = new() { Name = "CompImage", Width = 44, Height = 48, WaitsForPicture = true };
    private readonly Side home = new("HomeTeam", align: 1), away = new("AwayTeam", align: 0);

    /// <summary>
    /// What reads best on a club's shirt. The bar shows only the first colour, so only that may decide against.
    /// </summary>
    public static Colour InkFor(Colour primary, Colour secondary)
    {
        const float legible = 0.45f;
        // The winner is picked against both colours but kept only if it differs enough from the
        // first. White on a primary of luma 0.6 differs by 0.4, under 0.45, so black is used; on
        // 0.3 it differs by 0.7 and stays.
        Colour ink = KitData.FindHighestContrastColor(primary, secondary, inks);
        // The fallback goes by the primary alone and differs from it by at least 0.5 in luma.
        return MathF.Abs(ink.Luma() - primary.Luma()) >= legible && ink != inks[^1] ? ink
            : primary.Luma() > 0.5f ? Colour.Black : Colour.White;
    }

    /// <summary>
    /// Events come first in the column and the figures follow in the order given. The side widgets
    /// are fields, so each instance is meant to build one page.
    /// </summary>
    public Widget Build(Widget events, params Widget[] figures)
    {
        // OverviewParent.OnStart finds the row named "TopPanel" in here and adds the badges at its
        // ends.
        var panel = new Card
        {
            Name = "Overview", Gap = 16, Height = Room,
            Content =
            [
                new Row
                {
                    Name = "CompDetails", Gap = 16, Gather = 0.5f, ContentAnchor = Anchor.MiddleLeft,
                    Content = [divisionImage, divisionNameText, stadiumNameText],
                },
                new Row
                {
                    Name = "TopPanel", Gap = 16, Height = 72, ContentAnchor = Anchor.LeftEdge,
                    Content = [home.Bar, home.Score, away.Score, away.Bar],
                },
                new ScrollView
                {
                    Name = "MatchStats", Grow = 1,
                    Scrolled = new Widget
                    {
                        Content =
                        [
                            new Row { Name = "bg", Gap = 0, Content = [home.Background, away.Background] },
                            new Column
                            {
                                Gap = StatBarController.BetweenBars, Gather = 0.5f, Padding = (32, 8),
                                Content = [events, .. figures],
                            },
                        ],
                    },
                },
            ],
        };
        panel.Add(this);
        // Gets the same text widgets that stand in the row, which show 0 until something else is
        // written to them.
        panel.Add(new MatchdayScoreUI { HomeScore = home.Score, AwayScore = away.Score });
        return panel;
    }

    protected override void OnStart()
    {
        divisionNameText.Value = Fixture.competitionName;
        // The home team's own ground comes first, then the name in the fixture, then nothing.
        stadiumNameText.Value = Fixture.homeTeam.stadium.Name ?? Fixture.stadiumName ?? "";
        // Without a user ID the crest is hidden, and the account's division is not read at all.
        divisionImage.SetActive(Hub.userUID != "");
        if (divisionImage.ActiveSelf)
            UIController.Instance.LoadDivisionCrest(divisionImage, ZavoController.Zavoaccount.Division.DivisionID + 1);
        home.Show(Fixture.homeTeam);
        away.Show(Fixture.awayTeam);
    }

    /// <summary>
    /// The widgets of one club: a bar with its name, a faint background and a score. They are made
    /// empty and coloured by Show.
    /// </summary>
    private sealed class Side
    {
        private readonly Text name;

        public Side(string place, float align)
        {
            name = new Text("", Look.Section) { Name = "teamname", Align = align };
            Bar = new Panel { Name = place, Grow = 1, Corner = Look.SmallCorner, Padding = (24, 0), Content = [name] };
            Background = new Panel { Name = place + "Background", Grow = 1, Corner = Look.SmallCorner };
        }

        public Panel Bar { get; }
        public Panel Background { get; }
        public Text Score { get; } = new("0", Look.Figure with { Figures = true }) { Width = 56, Align = 0.5f };

        public void Show(MatchdayTeam team)
        {
            Colour primary = MatchdayHelpers.HexToColour(team.primaryColour), faint = primary.WithAlpha(0.14f);
            (Bar.Fill, name.Value) = (primary, team.Name!);
            // The fades mirror each other. The two backgrounds lie side by side without a gap, so
            // both are clear where they meet in the middle.
            Background.Fill = team.teamID == TeamID.HOME
                ? Fill.Across(faint, faint.WithAlpha(0))
                : Fill.Across(faint.WithAlpha(0), faint);
            // The name stands on the bar, which has the primary colour; the secondary only has a
            // say in the choice.
            name.Colour = InkFor(primary, MatchdayHelpers.HexToColour(team.secondaryColour));
        }
    }
}
