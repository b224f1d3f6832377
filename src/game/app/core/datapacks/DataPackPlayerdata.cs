namespace Zavo;

/// <summary>
/// A footballer's name and photo as a user-made pack wants them. A null in it counts as left out: no match begins with one.
/// </summary>
[JsonObject(ItemNullValueHandling = NullValueHandling.Ignore)]
public sealed class DataPackPlayerdata
{
    public int ID;
    public string Forename = "", Surname = "", ImageURL = "";
}
