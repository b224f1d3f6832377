/*
 * Builds a plate with two lines of text and a block of club colours, and lets a scene drive it by
 * its own clock. The plate starts out transparent, so nothing is seen until ShowAt is called, and
 * it has to be called again as the time goes on. Score makes the variant that names both clubs.
 */
using System.Numerics;
using ME;
using ME.Data;
using Platform;

namespace Content;

/// <summary>Two lines in the lower third of a staged scene, between the colours of the clubs that they are about.</summary>
internal sealed class Caption : Widget
{
    private const float SlideSeconds = 0.3f, PlateHeight = 144;

    private readonly Panel plate;

    /// <summary>
    /// Without a second club, a narrow empty widget takes the place of the right-hand block, so
    /// that the text keeps some room at its end.
    /// </summary>
    public Caption(string over, string headline, TeamID side, TeamID? other = null)
    {
        IgnoresPointer = true;
        Content =
        [
            plate = new Panel(Look.GroundTop.WithAlpha(0.88f))
            {
                Name = "Caption", Anchor = Platform.Anchor.BottomLeft, Margin = 96, Height = PlateHeight,
                Corner = Look.SmallCorner, Clips = true, Opacity = 0,
                Content =
                [
                    new Row
                    {
                        Gap = 32,
                        Content =
                        [
                            Colours(side),
                            new Column
                            {
                                Gap = 0, Gather = 0.5f,
                                Content =
                                [
                                    new Text(over, Look.BodyStrong) { Name = "Over", Colour = Look.Quiet },
                                    new Text(headline, Look.Title) { Name = "Headline", MaxWidth = 1200 },
                                ],
                            },
                            other is { } second ? Colours(second) : new Widget { Width = 8 },
                        ],
                    },
                ],
            },
        ];
    }

    /// <summary>Both clubs with the score as it stands.</summary>
    public static Caption Score(string overKey)
    {
        // The score is read and written into the text here, once; a caption that is made before a
        // goal keeps the old score.
        cMatchStats stats = SeController.instance.match.matchStats;
        string score = Writing.Score(stats.teams[TeamID.HOME].score, stats.teams[TeamID.AWAY].score);
        return new Caption(
            Broadcast.Words(overKey), $"{Broadcast.Side(TeamID.HOME).name}  {score}  {Broadcast.Side(TeamID.AWAY).name}",
            TeamID.HOME, TeamID.AWAY);
    }

    /// <summary>Slides in after a start and fades before an end.</summary>
    public void ShowAt(float seconds, float from, float to)
    {
        // Both shares come from the time alone, so it may jump or run backwards. From 2 to 6, at
        // 2.15 s, entered is 0.5 and left is 1.
        float entered = Math.Clamp((seconds - from) / SlideSeconds, 0, 1), left = Math.Clamp((to - seconds) / SlideSeconds, 0, 1);
        // The smaller share wins. A caption that lasts less than 0.6 s therefore never gets fully
        // opaque: 0.3 s brings it to 0.5 at most.
        plate.Opacity = MathF.Min(entered, left);
        // The square makes it start fast and settle gently: halfway in, it is 10 from its place,
        // not 20. At the end entered is still 1, so it fades without moving.
        plate.Offset = new Vector2(-40 * (1 - entered) * (1 - entered), 0);
    }

    private static Widget Colours(TeamID side)
    {
        (Colour first, Colour second) = Broadcast.ColoursOf(side);
        // The second colour covers the right 12 of the 40, which leaves 28 for the first.
        return new Panel(first)
        {
            Width = 40, Height = PlateHeight, Corner = 0,
            Content = [new Panel(second) { Anchor = Platform.Anchor.RightEdge, Width = 12, Corner = 0 }],
        };
    }
}
