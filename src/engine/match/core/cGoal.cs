namespace ME;

/// <summary>One of the two goals of a match: -1 for the end at -x, 1 for the other.</summary>
public sealed class cGoal(int sign) : PitchData.Objects.Goal(sign);
