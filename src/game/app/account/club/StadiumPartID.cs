namespace Zavo;

public enum StadiumPartID { Corner, Pitch, Goal }
