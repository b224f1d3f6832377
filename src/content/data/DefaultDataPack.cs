using Newtonsoft.Json;

namespace Content;

/// <summary>The small pack of player names: made-up ones from a few syllables, the same in every country.</summary>
internal static class DefaultDataPack
{
    /// <summary>The world's footballers, and some to spare.</summary>
    private const int FirstID = 1_000, Players = 5_000;

    private static readonly string[] forenames =
        [
            "Alo", "Bren", "Cato", "Dario", "Emil", "Faro", "Gil", "Hale", "Ivo", "Joris", "Kai",
            "Lio", "Milo", "Nico", "Oren", "Pavo", "Remy"
        ];

    private static readonly string[] beginnings =
        [
            "Ald", "Bar", "Cor", "Del", "Esk", "Fen", "Gar", "Hol", "Jar", "Kel", "Lor", "Mar",
            "Nor", "Ost", "Per", "Rav", "Sel", "Tor", "Val"
        ];

    private static readonly string[] endings =
        ["ano", "beck", "dale", "ek", "ero", "ford", "holm", "ick", "ini", "low", "mont", "net", "ov", "sen", "ton", "wick"];

    /// <summary>The lists' lengths share no factor, so no whole name comes twice.</summary>
    public static string Write() => JsonConvert.SerializeObject(new
    {
        PlayerData = Enumerable.Range(FirstID, Players).Select(static ID => new
        {
            ID, Forename = forenames[ID % forenames.Length],
            Surname = beginnings[ID % beginnings.Length] + endings[ID % endings.Length],
        }),
    });
}
