namespace Zavo;

/// <summary>A footballer's name and photo as a user-made pack wants them.</summary>
public sealed class DataPackPlayerdata
{
    public int ID;
    public string Forename = "", Surname = "", ImageURL = "";
}
