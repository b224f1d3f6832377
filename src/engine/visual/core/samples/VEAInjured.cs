/*
 * Records an injury, with its severity, attacker and intent.
 */
namespace VisualEngine;

public sealed class VEAInjured() : VEA(VEAType.Injured)
{
    public float severity;
    public VESubject attacker;
    public bool intentional;
}
