namespace ME.Data;

public sealed class MatchdayStadiumPiece(MatchdayStadiumPos location, int level, bool isCorner)
{
    public MatchdayStadiumPos location = location;
    public int level = level;
    public int roofType = 1;
    public bool isCorner = isCorner;
    public bool underConstruction;
    public bool leftCap = true;
    public bool rightCap = true;

    public void SetRoofType(int type) => roofType = type;

    public void SetConstruction(bool underConstruction) => this.underConstruction = underConstruction;

    public void SetCap(bool leftCap, bool rightCap) => (this.leftCap, this.rightCap) = (leftCap, rightCap);
}
