/*
 * Lays out a single line with the two sides around the score and the clock at the end. The
 * constructor builds it once from the fixture and keeps only the two texts that change. Show
 * rewrites both from the match and the play time it is handed, so the board stands still until
 * somebody calls it.
 */
using ME;
using ME.Data;
using Platform;

namespace VelderSpace;

/// <summary>Both sides with their colours, the score and the clock.</summary>
internal sealed class Scoreboard : Panel
{
    private readonly Text score, clock;

    public Scoreboard(FixtureInformation.FixtureData fixture) : base(Look.GroundTop.WithAlpha(0.88f))
    {
        (Corner, Height, Padding) = (Look.SmallCorner, 64, (16, 0));
        TextStyle name = Look.BodyStrong with { Weight = FontWeight.Bold };
        AddChild(new Row
        {
            Gap = 16, ContentAnchor = Anchor.MiddleLeft,
            Content =
            [
                Stripe(fixture.home), new Text(fixture.home.nameShort, name) { Name = "Home" },
                new Text("0 – 0", name with { Colour = Look.Accent, Figures = true })
                {
                    Name = "Score", Margin = (8, 0)
                }.As(out score),
                new Text(fixture.away.nameShort, name) { Name = "Away" }, Stripe(fixture.away),
                new Text("00:00", Look.Body with { Colour = Look.Quiet, Figures = true })
                {
                    Name = "Clock", Margin = (16, 0, 0, 0)
                }.As(out clock),
            ],
        });
    }

    public void Show(cMatch match, float playTime)
    {
        score.Value = $"{match.homeScore} – {match.awayScore}";
        clock.Value = MatchWords.Clock(playTime);
    }

    /// <summary>
    /// The team's colour comes without its leading "#", which is added for parsing. The faint edge
    /// keeps the stripe visible when the shirt is nearly as dark as the board.
    /// </summary>
    private static Panel Stripe(FixtureInformation.TeamData team) =>
        new(Fill.Down(Colour.Hex("#" + team.colour), Colour.Hex("#" + team.colour)))
        {
            Width = 10, Height = 36, Corner = 4, Edge = Look.Ink.WithAlpha(0.25f), EdgeWidth = 1
        };
}
