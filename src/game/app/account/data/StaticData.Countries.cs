namespace Zavo;

public static partial class StaticData
{
    /// <summary>The words of the country table that have a text of their own name.</summary>
    private static readonly HashSet<string> nationalities =
    [
        "Afghanistan", "Albanian", "Algerian", "Angolan", "Antiguan", "Armenian", "Aruba", "Azerbaijani", "Bahraini",
        "Barbadians", "Belarusian", "Belize", "Beninese", "Bermudan", "Bolivian", "Bosnian", "Bulgarian", "Burkinabe",
        "Burundian", "Cameroonian", "Canadian", "Cape Verdean", "Central African", "Chadian", "Comoros", "Congolese",
        "Costa Rican", "Cuban", "Curaçaoan", "Cypriot", "Dominican", "Ecuadorian", "Equatorial Guinean", "Eritrea", "Estonian",
        "Ethiopean", "Faroese", "Fiji", "French Guiana", "Gabonese", "Gambian", "Georgian", "Ghanaian", "Gibraltar",
        "Grenadian", "Guadeloupe", "Guatemalan", "Guinea-Bissau", "Guinean", "Guyanese", "Haitian", "Honduran", "Hong Konger",
        "Hungarian", "Icelandic", "Indian", "Indonesian", "Iranian", "Iraqi", "Israeli", "Ivorian", "Jamaican", "Jersey",
        "Kazakhstani", "Kenyan", "Kittian", "Kosovan", "Kyrgyzstan", "Lao", "Latvian", "Lebanese", "Liberian", "Libyan",
        "Liechtensteiner", "Lithuanian", "Luxembourger", "Macedonian", "Madagascan", "Malaysian", "Maldives", "Malian", "Maltese",
        "Martinique", "Mauritania", "Mayotte", "Moldovian", "Montenegran", "Montserratian", "Moroccan", "Mozambican",
        "Namibian", "New Caledonia", "New Zealander", "Nicaraguan", "Nigerian", "Nigerien", "North Korean", "Northern Irish",
        "Palestinian Territory", "Panamanian", "Papua New Guinea", "Paraguayan", "Peruvian", "Philippines", "Puerto Rican",
        "Rwandan", "Réunion", "Saint Lucia", "Saint Vincent and the Grenadines", "Salvadoran", "Sammarinese", "Samoa",
        "Sao Tome and Principe", "Saudi Arabian", "Senegal", "Senegalese", "Sierra Leonean", "Slovak", "Slovenian",
        "South African", "Surinamese", "Syrian", "Tanzania", "Thai", "Timor-Leste", "Togolese", "Trinidadian", "Tunisian",
        "Turkmen", "Ugandan", "Uzbekistani", "Venezuelan", "Vietnam", "Welsh", "Zambian", "Zimbabwean",
    ];

    /// <summary>The words whose text goes by another name, mostly the country's.</summary>
    private static readonly Dictionary<string, string> nationalityKeys = new()
    {
        ["American"] = "nat-United-States",
        ["Argentinian"] = "nat-Argentina",
        ["Australian"] = "nat-Australia",
        ["Austrian"] = "nat-Austria",
        ["Belgian"] = "nat-Belgium",
        ["Brazilian"] = "nat-Brazil",
        ["Chilean"] = "nat-Chile",
        ["Chinese"] = "nat-China",
        ["Colombian"] = "nat-Colombia",
        ["Croatian"] = "nat-Croatia",
        ["Czech"] = "nat-Czech-Republic",
        ["Danish"] = "nat-Denmark",
        ["Dutch"] = "nat-Netherlands",
        ["Egyptian"] = "nat-Egypt",
        ["English"] = "nat-England",
        ["Finnish"] = "nat-Finland",
        ["French"] = "nat-France",
        ["German"] = "nat-Germany",
        ["Greek"] = "nat-Greece",
        ["Irish"] = "nat-Ireland",
        ["Italian"] = "nat-Italy",
        ["Japanese"] = "nat-Japan",
        ["Jordanian "] = "nat-Jordanian",
        ["Korean"] = "nat-Korea-Republic",
        ["Mauritian "] = "nat-Mauritian",
        ["Mexican"] = "nat-Mexico",
        ["Norwegian"] = "nat-Norway",
        ["Polish"] = "nat-Poland",
        ["Portuguese"] = "nat-Portugal",
        ["Qatari"] = "nat-Qatar",
        ["Romanian"] = "nat-Romania",
        ["Russian"] = "nat-Russia",
        ["Scottish"] = "nat-Scotland",
        ["Serbian"] = "nat-Serbia",
        ["Spanish"] = "nat-Spain",
        ["Swedish"] = "nat-Sweden",
        ["Swiss"] = "nat-Switzerland",
        ["Turkish"] = "nat-Turkey",
        ["Ukrainian"] = "nat-Ukraine",
        ["Uruguayan"] = "nat-Uruguay",
    };

    public static void GetCountryData()
    {
        Countries.Clear();
        foreach (CountryData country in Parse<List<CountryData>>("zavo-country", Resources.Load<string>("zavo-country")))
            Countries[country.ID] = country;
    }

    public static string GetNationality(int id)
    {
        if (!Countries.TryGetValue(id, out CountryData? country))
            return $"UNKNOWN {id}";
        if (nationalityKeys.TryGetValue(country.Nationality, out string? key))
            return Translation.GetText(key);
        return nationalities.Contains(country.Nationality)
            ? Translation.GetText($"nat-{country.Nationality}")
            : $"UNKNOWN {id} {country.Nationality}";
    }
}
