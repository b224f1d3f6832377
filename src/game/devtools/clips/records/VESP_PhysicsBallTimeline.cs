/*
 * Records the ball flights of a time window and hands them back to a live path timeline.
 */
namespace VisualEngine.StandalonePlayer;

public sealed class VESP_PhysicsBallTimeline
{
    public VESP_TravelSection[] BallPath = [];

    /// <summary>
    /// Only the start counts: for 10 to 14, a flight starting at 13.9 is kept however long it
    /// lasts.
    /// </summary>
    public static VESP_PhysicsBallTimeline Of(PhysicsBallPathTimeline path, float start, float end) => new()
    {
        BallPath =
        [
            .. path.GetBallTravelPath().Where(flight => start <= flight.StartTime && flight.StartTime <= end)
                .Select(VESP_TravelSection.Of),
        ],
    };

    public void PopulateOriginal(PhysicsBallPathTimeline target) =>
        target.OverrideBallTravelPath([.. BallPath.Select(static flight => flight.ConvertToOriginal())]);
}
