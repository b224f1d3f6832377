namespace Zavo;

public sealed class CountryData
{
    public int ID;

    /// <summary>Names the picture of its flag.</summary>
    public string CountryID = "";

    public string? Code;
    public string Name = "";

    /// <summary>What its players are called.</summary>
    public string Nationality = "";

    public int Continent, Economy;
    public float Latitude, Longitude;
    public bool Popular;
    public int FlagID;
    public string? HomeColour1;

    public List<short> internationalTransferAssociationPartners { get; } = [];
    public bool isTransferWindowOpen { get; set; }

    public CountryData() { }

    public CountryData(int id, string countryID, string name, string nationality)
    {
        ID = id;
        CountryID = countryID;
        Name = name;
        Nationality = nationality;
    }

    public static float GetLatitude(int id) => 0;

    public static float GetLongitude(int id) => 0;
}
