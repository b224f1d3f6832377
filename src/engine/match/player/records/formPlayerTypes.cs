namespace ME;

/// <summary>The line a player belongs to; lines combine.</summary>
[Flags]
public enum formPlayerTypes
{
    keeper = 1,
    defender = 2,
    midfield = 4,
    backlines = 6,
    forward = 8,
    frontlines = 12,
    outfield = 14,
}
