/*
 * Shows one engine state as a panel of five text lines, coloured by whether the state was
 * squished. MatchStateViewer owns the bars, sets their offset and width, and then calls Show to
 * fill in the words.
 */
using System.Globalization;
using Zavo;

namespace ME;

/// <summary>One engine state on the timeline: when it began and ended, who had the ball, and what was done.</summary>
public sealed class StateBar : Panel
{
    private const float TextWidth = 260, TypeWidth = 100;

    private static readonly Colour plain = Look.Raised.WithAlpha(0.9f);

    private readonly Text startTime = Line(), type = Line(), endTime = Line(), index = Line(), timeline = Line();

    /// <summary>
    /// The text column has a fixed width, whatever the width of the bar, and Clips cuts off what
    /// reaches past a short one.
    /// </summary>
    public StateBar()
    {
        (Anchor, Height, Corner, Fill, Edge, Clips) = (Anchor.TopLeft, 136, 4, plain, Look.Line, true);
        Content =
        [
            new Column
            {
                Anchor = Anchor.TopLeft, Width = TextWidth, Padding = (4, 2), Gap = 0,
                Content = [index, type, startTime, endTime, timeline],
            },
        ];
    }

    /// <summary>
    /// Width must be final before this call: at 99 the type is hidden, at 100 it is shown.
    /// </summary>
    public void Show(cState state, int number)
    {
        Fill = state.squished ? new Colour(0, 1, 0, plain.A) : plain;
        (startTime.Value, endTime.Value) = (InSeconds(state.time), InSeconds(state.nextStateTime));
        (type.Value, index.Value, timeline.Value) = (TypeOf(state), $"{number}", $"{state.timelineID}");
        // Half a word says nothing.
        type.Opacity = Width >= TypeWidth ? 1 : 0;
    }

    public static string InSeconds(float time) => time.ToString("F2", CultureInfo.InvariantCulture);

    /// <summary>
    /// Joins the side's letter, the player's number and what was done. A state of the home side
    /// with player 9 in control begins "H9 (P)" and ends in the action; other engine states give
    /// their constant's name instead.
    /// </summary>
    public static string TypeOf(cState state)
    {
        string side = state.teamInPlay switch
        {
            TeamID.UNDEFINED => "U",
            TeamID.HOME => "H",
            TeamID.AWAY => "A",
            TeamID.BOTH => "B",
            _ => "D",
        };
        string what = state.engineStateVal == engineStates.PLAYER_IN_CONTROL
            ? $"(P){state.action}"
            : engineStates.GetConstantName(state.engineStateVal);
        return $"{side}{state.playerOnBall} {what}";
    }

    private static Text Line() => new("", DebugWords.Small with { Size = 17 }) { Shrinks = false };
}
