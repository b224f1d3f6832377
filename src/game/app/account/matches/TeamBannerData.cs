/*
 * Names a team's banner by its ID alone, 0 until set.
 */
namespace Zavo;

public sealed class TeamBannerData
{
    public int ID;
}
