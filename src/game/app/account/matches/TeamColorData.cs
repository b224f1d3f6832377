/*
 * Base of badge and kit: an id and three colours, null until set.
 */
namespace Zavo;

public class TeamColorData
{
    public int id;
    public string? PrimaryColour, SecondaryColour, TertiaryColour;
}
