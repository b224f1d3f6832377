/*
 * Carries form totals, not differences, fixed at construction; the time goes to the base.
 */
namespace ME;

public class cFormSection(float t, float success, float tries, float addons) : cMatchSection(t)
{
    public readonly float success = success;
    public readonly float tries = tries;
    public readonly float addons = addons;
}
