/*
 * Groups the four optional kits of a club, chosen by home and keeper flags.
 */
namespace Assets.Character;

public sealed class ClubCustomKits(int id)
{
    public readonly int ClubID = id;
    public KitImporterKit? homeKit, awayKit, keeperHome, keeperAway;

    /// <summary>
    /// Returns the field itself by reference, so callers can fill a slot as well as read it.
    /// </summary>
    public ref KitImporterKit? Slot(bool isHome, bool isKeeper) =>
        ref isKeeper ? ref isHome ? ref keeperHome : ref keeperAway : ref isHome ? ref homeKit : ref awayKit;

    public string GetClubName() => (homeKit ?? awayKit ?? keeperAway ?? keeperHome)?.ClubName ?? "NO NAME";
}
