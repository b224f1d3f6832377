/*
 * Records a ball-kicked event with no subject, carrying a list of curve sections.
 */
namespace ME;

public sealed class BallMEEvent : MEEvent
{
    /// <summary>
    /// Starts empty and can't be replaced, so callers fill this same list after construction.
    /// </summary>
    public List<MECurveSection> CurveSections { get; } = [];

    public BallMEEvent(float time) : base(time, MEEventType.BallKicked, null, null) => Record();
}
