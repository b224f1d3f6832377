/*
 * Holds a match's time and user type, preset to 3 and Standard.
 */
namespace Zavo;

public sealed class MatchProperties
{
    public float MatchTime = 3;
    public UserType UserType = UserType.Standard;
}
