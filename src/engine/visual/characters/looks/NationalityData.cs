/*
 * Turns a nationality text into its enum value through a dictionary built once from the enum's
 * names.
 */
namespace Assets.Character;

public static class NationalityData
{
    /// <summary>The texts that are not simply the name. Two end in a blank, as the player database has them.</summary>
    private static readonly string[] spelledOut =
    [
        "Northern Irish", "Central African", "New Zealander", "Guinea-Bissau", "Sierra Leonean", "Cape Verdean", "Puerto Rican",
        "North Korean", "Costa Rican", "Palestinian Territory", "Mauritian ", "Equatorial Guinean", "South African",
        "French Guiana", "Sao Tome and Principe", "New Caledonia", "Papua New Guinea", "Hong Konger", "Jordanian ",
        "Saint Lucia", "Timor-Leste", "Saint Vincent and the Grenadines", "Saudi Arabian", "Isle of Man", "Brunei Darussalam",
        "British Virgin Islands", "Solomon Islands",
    ];

    /// <summary>
    /// Must stay below spelledOut: static fields are set in textual order, and TextOf reads that
    /// array here. Two members with the same text would make ToDictionary throw.
    /// </summary>
    private static readonly Dictionary<string, Nationality> byText = Enum.GetValues<Nationality>().ToDictionary(TextOf);

    /// <summary>
    /// The match is exact in case and blanks. Null is replaced first, because a null key would
    /// throw.
    /// </summary>
    public static Nationality ConvertToNationalityEnum(string? text) => byText.GetValueOrDefault(text ?? "", Nationality.Unknown);

    /// <summary>
    /// NorthernIrish finds "Northern Irish" once blanks and hyphens are taken out; English finds
    /// nothing and serves as its own text.
    /// </summary>
    private static string TextOf(Nationality nationality) =>
        Array.Find(spelledOut, text => text.Replace(" ", "").Replace("-", "") == $"{nationality}") ?? $"{nationality}";
}
