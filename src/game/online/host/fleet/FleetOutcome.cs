namespace Zavo;

/// <summary>What the fleet service made of a request.</summary>
public readonly record struct FleetOutcome(bool Success, string Error = "")
{
    public static FleetOutcome Done => new(true);
}
