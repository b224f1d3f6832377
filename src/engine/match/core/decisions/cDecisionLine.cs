namespace ME;

/// <summary>A line of the pitch that a decision compared a place with, as the side sees it that attacks the far end.</summary>
public sealed record cDecisionLine(
    string description, cDecisionOperator direction, cDecisionAxis axis, float axisValue, bool valid);
