/*
 * Holds one row for each thing that the watchers measure, with the limits it must keep. Rows made
 * by Faults gather single events, of which a match may have none or a stated few; the others
 * gather measures from good and bad moments alike and carry pairs of a share and a bound. The
 * watchers only add to the rows, and Print goes through them all once the matches are over.
 */
namespace Desktop;

/// <summary>What the movement of whole matches must keep to. Metres and degrees; a frame is a sixtieth of a second.</summary>
internal sealed class MovementTable
{
    public readonly TableRow Unanswered = Faults("actions without a clip");
    public readonly TableRow Errors = Faults("errors in the log, and numbers that are not finite");
    public readonly TableRow WrongBand = Faults("kick, control or catch from another height band than the ball's");
    public readonly TableRow WrongSide = Faults("dive to the wrong side");
    /// <summary>
    /// Filled from the size of the gap alone, so a ball inside the limb and one away from it count
    /// alike.
    /// </summary>
    public readonly TableRow Gap = new("gap from foot, head or hand to the ball at the contact",
        0.001f, (0.95, 0.08f), (0.99, 0.2f));
    public readonly TableRow StepSlide = new("slide of a standing foot in one running step", 0.001f, (0.5, 0.05f), (0.95, 0.3f));
    public readonly TableRow KickSlide = new("slide of the standing foot around a kick", 0.001f, (0.95, 0.1f));
    public readonly TableRow RootWay = new("a root's way in one frame, near a clip", 0.001f, (0.999, 0.25f));
    /// <summary>
    /// The 0.3 repeats LongestStride in FigureWatch, as other titles repeat the bounds of their
    /// watchers; a change there must be made here too.
    /// </summary>
    public readonly TableRow RootLeaps = Faults("a root's way above 0.3 in one frame, but in the simulation's jumps");
    /// <summary>
    /// Frames in which the simulation runs at 10 or more are not added at all, so they don't weigh
    /// on the share.
    /// </summary>
    public readonly TableRow Pace =
        new("a figure's pace in metres a second, where the simulation runs below 10", 0.05f, (0.9999, 10));

    public readonly TableRow Stops =
        Faults("frames in which a figure loses more than 5 metres a second, beyond the simulation's loss", allowedInMatch: 3);

    /// <summary>
    /// Takes every bone of a figure in each frame, whereas JointLeaps takes at most the worst one.
    /// </summary>
    public readonly TableRow JointTurn = new("a joint's turn in one frame", 0.1f, (0.999, 35));
    public readonly TableRow JointLeaps = Faults("frames in which a figure's joint turns above 60", allowedInMatch: 10);

    public readonly TableRow OffOnPath =
        new("drawn against simulated place, while a clip's path acts", 0.01f, (0.5, 0.4f), (0.95, 1.6f), (0.99, 3));

    /// <summary>
    /// While a clip's path acts, the distance goes into OffOnPath instead, where being apart is
    /// expected within bounds; here each one is a fault.
    /// </summary>
    public readonly TableRow OffElsewhere =
        Faults("drawn against simulated place otherwise, but for 0.15 s after steering and the way back");
    public readonly TableRow PastLimit = new("a figure's worst joint past its limit", 0.1f, (0.999, 5));
    public readonly TableRow InGrass = new("a figure's lower foot in the grass", 0.001f, (0.999, 0.04f));

    public readonly TableRow BallInBody = Faults("frames with the ball inside somebody who neither stops nor deflects it");
    public readonly TableRow Crowded = Faults("frames in which somebody stands in somebody else", allowedInMatch: 30);
    public readonly TableRow Entangled = Faults("times that one sees limbs in somebody else's", allowedInMatch: 12);
    /// <summary>
    /// The amount grows as the ball passes nearer: a gap of 0.5 adds 1.5.
    /// </summary>
    public readonly TableRow Beaten = Faults("goals that fly through the keeper, or near one who doesn't go for the ball");
    public readonly TableRow Untouched = Faults("fouls in which nobody is seen to touch the other");
    /// <summary>
    /// The amount is the length of the hold in seconds, while each hold is one entry.
    /// </summary>
    public readonly TableRow Held = Faults("men held by the rules for so many seconds while their figure stands at ease");
    public readonly TableRow RunOn = Faults("slides that only the picture shows while the rules let the man run");

    /// <summary>
    /// A new row must be named here too, or it is filled but neither printed nor counted. This
    /// order is the order of printing.
    /// </summary>
    public int Print(int matches) => new[]
    {
        Unanswered, Errors, WrongBand, WrongSide, Gap, StepSlide, KickSlide, RootWay, RootLeaps, Pace, Stops, JointTurn,
        JointLeaps, OffOnPath, OffElsewhere, PastLimit, InGrass,
        BallInBody, Beaten, Crowded, Entangled, Untouched, Held, RunOn,
    }.Sum(row => row.Print(matches));

    /// <summary>
    /// Without a number given, a single event in a match is already too many.
    /// </summary>
    private static TableRow Faults(string title, int allowedInMatch = 0) => new(title, 1) { AllowedInMatch = allowedInMatch };
}
