namespace ME;

[Flags]
public enum formPlayerTypes
{
    keeper = 1,
    defender = 2,
    midfield = 4,
    forward = 8,
    backlines = defender | midfield,
    frontlines = midfield | forward,
    outfield = defender | midfield | forward,
}
