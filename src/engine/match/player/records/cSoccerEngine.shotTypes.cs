/*
 * Numbers the kinds of shot and the heights to aim at; an unset shotTypes field reads as NULL,
 * which is distinct from NONE.
 */
namespace ME;

public partial class cSoccerEngine
{
    public enum shotTypes
    {
        NULL = 0,
        KICK = 1,
        PLACED = 2,
        DRIVE = 3,
        HEADER = 4,
        CHIP = 5,
        VOLLEY = 6,
        FLYING_VOLLEY = 7,
        OVERHEAD_KICK = 8,
        BACKHEEL = 9,
        DIVING_HEADER = 10,
        NONE = 11,
    }

    public enum shotAimHeight { LOW = 0, MIDDLE = 1, HIGH = 2 }
}
