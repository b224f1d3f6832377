/*
 * Picks the clip that shows a deed of the match, together with the moment within the clip at which
 * the deed itself happens, so that a caller can start the clip early enough. Of decides by the
 * type of event and gives null where no movement fits; for saves it asks Save, which also weighs
 * where the ball is.
 */
using System.Numerics;
using ME;
using Platform;

namespace Content;

/// <summary>Which movement shows what a person does.</summary>
internal static class DeedMovements
{
    /// <summary>
    /// Metres to either side within which a keeper catches; from exactly this distance on he dives.
    /// </summary>
    private const float WithinReach = 0.7f;

    /// <summary>The lead is how long before the deed its movement begins.</summary>
    public static (Clip Clip, float Lead)? Of(MatchFilm.Deed deed, MatchFilm.Spot spot, Vector3 ball) => deed.Type switch
    {
        MEEventType.Pass or MEEventType.PassSpace or MEEventType.Shot or MEEventType.KeeperKick
            or MEEventType.GoalKick or MEEventType.FreeKick
            or MEEventType.Corner => (Movements.Kick, GroundKicks.Contact),
        MEEventType.KeeperDeflectBall or MEEventType.KeeperTakeBall or MEEventType.KeeperSmotherBall => Save(spot, ball),
        MEEventType.Tackle when deed.Event is TackleMEEvent { ForceSlide: true } =>
            (MatchMovements.Slide, MatchMovements.SlideContact),
        MEEventType.FallOver or MEEventType.Fouled => (MatchMovements.Fall, 0),
        MEEventType.ThrowIn => (MatchMovements.Throw, MatchMovements.ThrowContact),
        MEEventType.GoalCelebration => (MatchMovements.Cheer, 0),
        _ => null,
    };

    private static (Clip Clip, float Lead) Save(MatchFilm.Spot keeper, Vector3 ball)
    {
        (float sin, float cos) = MathF.SinCos(keeper.Facing);
        // The vector is the keeper's right, level with the ground, so the ball's height doesn't
        // count. Facing 0 gives (1, 0, 0): a ball 0.5 m along X is caught, one at 1.2 m brings a
        // dive to the right, and one at -1.2 m a dive to the left.
        float toTheRight = Vector3.Dot(ball - keeper.Place, new Vector3(cos, 0, -sin));
        return MathF.Abs(toTheRight) < WithinReach
            ? (MatchMovements.Catch, MatchMovements.CatchContact)
            : (toTheRight > 0 ? MatchMovements.DiveRight : MatchMovements.DiveLeft, MatchMovements.DiveContact);
    }
}
