/*
 * Holds a shot's type and distance to goal, and turns the type number into a label, NONE for
 * numbers without one.
 */
namespace ME;

public class cShootDecisionData
{
    public int shotType;
    public float distToGoal;

    public static string GetShotTypeName(int shotType) => shotType switch
    {
        1 => "KICK",
        4 => "HEADER",
        6 => "VOLLEY",
        _ => "NONE",
    };
}
