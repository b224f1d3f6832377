namespace Zavo;

/// <summary>Stands in for a footballer of whom nothing is known yet.</summary>
public sealed class MockPlayerData : PlayerData
{
    public MockPlayerData(int playerID)
    {
        PlayerID = playerID;
        PlayerDataID = -1;
        CountryDataID = 5;
        Forename = "Robin";
        Surname = "Pardle";
    }
}
