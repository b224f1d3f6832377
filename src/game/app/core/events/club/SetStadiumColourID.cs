/*
 * Carries a stadium colour as its ID, not as a colour value.
 */
namespace Zavo;

public sealed class SetStadiumColourID(int colourID) : EventBase
{
    public int ColourID { get; set; } = colourID;
}
