namespace ME.Data;

public sealed class MatchdayStadium
{
    public string? Name;
    public int Capacity;
    public int Attendance;
    public int PitchType = -1;
    public MatchdayStadiumPiece[]? Pieces;

    public void Populate(string name, int capacity, int attendance)
    {
        Name = name;
        Capacity = capacity;
        Attendance = attendance;
    }

    public void SetPitchType(int type) => PitchType = type;

    public void SetPieces(MatchdayStadiumPiece[] pieces)
    {
        Pieces = pieces;
        foreach (MatchdayStadiumPiece piece in pieces)
            if (Enum.IsDefined(piece.location))
                piece.isCorner = (int)piece.location % 2 == 1;
    }
}
