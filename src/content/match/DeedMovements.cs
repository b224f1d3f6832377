using ME;
using Platform;

namespace Content;

/// <summary>Which movement shows what a person does.</summary>
internal static class DeedMovements
{
    /// <summary>The lead is how long before the deed its movement begins.</summary>
    public static (Clip Clip, float Lead)? Of(MatchFilm.Deed deed, WatchedMatch watched) => deed.Type switch
    {
        MEEventType.Pass or MEEventType.PassSpace or MEEventType.Shot or MEEventType.KeeperKick or MEEventType.GoalKick or MEEventType.FreeKick
            or MEEventType.Corner => (Movements.Kick, KickMovement.ContactSeconds),
        _ => null,
    };
}
