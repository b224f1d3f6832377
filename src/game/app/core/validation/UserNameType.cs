namespace Zavo;

public enum UserNameType { ClubName, StadiumName }
