/*
 * Carries the explanation of a cross: a description and a target zone that is null until set.
 */
namespace ME;

public class cCrossDecisionData
{
    public cRect? targetPlayerZone;
    public string description = "";
}
