/*
 * Describes a team's stadium; its name, colour and pieces may be null.
 */
namespace Zavo;

public sealed class TeamStadiumData
{
    public string? Name, Color;
    public int Pitch;
    public TeamStadiumPieces[]? StadiumPieces;
}
