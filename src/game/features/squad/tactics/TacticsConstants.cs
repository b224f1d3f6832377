/*
 * Declares an enum that files with a static using name directly.
 */
namespace Zavo;

public static partial class TacticsConstants
{
    public enum TacticsCardView { Info, Roles, Consumables }
}
