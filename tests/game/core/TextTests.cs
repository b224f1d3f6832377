using System.Globalization;
using System.Runtime.CompilerServices;
using System.Text.RegularExpressions;
using Content;
using Newtonsoft.Json.Linq;
using Platform;

namespace Zavo.Tests;

/// <summary>What the user reads: that it is there in his language, and how numbers, times and positions are written.</summary>
public sealed partial class TextTests : Fresh
{
    public TextTests()
    {
        Settings.Open(null);
        GameData.Register();
        Speak("en_EN");
    }

    [Fact]
    public void Every_text_that_the_game_asks_for_is_there_in_English()
    {
        var texts = TextsOf("en_EN");
        var missing =
            from file in Directory.EnumerateFiles(Path.Combine(Root(), "src", "game"), "*.cs", SearchOption.AllDirectories)
            from Match match in AskedFor().Matches(File.ReadAllText(file))
            let key = match.Groups["key"].Value
            where !texts.ContainsKey(key) && !Resources.Has(key)
            select $"{key} in {Path.GetFileName(file)}";
        Assert.Empty(missing.Distinct());
    }

    public static IEnumerable<object[]> Tables =>
        from language in Constants.AVAILABLE_LANGUAGES.Keys
        from table in new[] { "Translation_File_", "Commentary_" }
        select new object[] { table, language };

    /// <summary>A placeholder that only one language has would stay empty in the other or be seen as it is.</summary>
    [Theory]
    [MemberData(nameof(Tables))]
    public void Every_language_says_the_same_things_as_English(string table, string language)
    {
        JObject texts = TextsOf(language, table);
        JObject english = TextsOf("en_EN", table);
        Assert.Equal(KeysOf(english), KeysOf(texts));
        var changed = english.Properties().Where(text =>
            !Placeholders(text.Value).SequenceEqual(Placeholders(texts[text.Name])) || $"{texts[text.Name]}" == "");
        Assert.Empty(changed.Select(static text => text.Name));
    }

    /// <summary>Else a line may begin with the mark.</summary>
    [Theory]
    [InlineData("Translation_File_")]
    [InlineData("Commentary_")]
    public void In_French_a_mark_stays_with_the_word_before_it(string table) =>
        Assert.DoesNotContain(TextsOf("fr_FR", table).Properties(), static text => LooseMark().IsMatch($"{text.Value}"));

    public static TheoryData<string> Languages => [.. Constants.AVAILABLE_LANGUAGES.Keys];

    /// <summary>It greets with one thing to ask about for each of its topics.</summary>
    [Theory]
    [MemberData(nameof(Languages))]
    public void The_help_desk_answers_its_own_questions_and_all_that_it_offers(string language)
    {
        Speak(language);
        string[] questions = [.. HelpDesk.Topics.Select(static topic => Translation.GetText($"help-{topic}"))];
        Assert.Equal(questions, questions.Select(TopicOf));

        string offer = Translation.GetText("support-greeting").Split('!')[1];
        string[] offers = language == "th_TH" ? offer.Split(' ') : Listed().Split(offer);
        Assert.Equal(questions, offers.Select(TopicOf).Where(static topic => topic != null));
    }

    [Theory]
    [InlineData("en_EN", "How do I sell players?", "money")]
    [InlineData("en_EN", "How can I train my players?", "training")]
    [InlineData("de_DE", "Wie verkaufe ich Spieler?", "money")]
    [InlineData("de_DE", "Welche Farbe hat mein bester Spieler?", "cards")]
    [InlineData("de_DE", "Ist das Spiel gespeichert?", "saving")]
    [InlineData("de_DE", "Wie komme ich in die nächste Liga?", "league")]
    [InlineData("fr_FR", "Comment tirer ?", "controls")]
    [InlineData("it_IT", "Come si gioca?", "controls")]
    [InlineData("tr_TR", "Para nasıl kazanılır?", "money")]
    [InlineData("tr_TR", "Oyuncuları nasıl satarım?", null)]
    [InlineData("tr_TR", "MAÇ NASIL OYNANIR?", "controls")]
    [InlineData("tr_TR", "mac nasil oynanir", "controls")]
    [InlineData("tr_TR", "ust kumeye nasil cikarim", "league")]
    [InlineData("es_ES", "Como cambio el idioma", null)]
    [InlineData("fr_FR", "A quoi sert l'entrainement ?", "training")]
    [InlineData("pt_BR", "Como treino meus jogadores?", "training")]
    [InlineData("ms_MY", "Bagaimana melatih pemain?", "training")]
    [InlineData("th_TH", "ซ้อมนักเตะยังไง", "training")]
    public void The_help_desk_tells_players_from_playing(string language, string question, string? topic)
    {
        Speak(language);
        Assert.Equal(topic == null ? null : Translation.GetText($"help-{topic}"), TopicOf(question));
    }

    /// <summary>The server knows its packs by their English names only.</summary>
    [Theory]
    [InlineData("de_DE", "afrika", "African names for all")]
    [InlineData("de_DE", "Griechische", "Greek names for all")]
    [InlineData("th_TH", "ชื่อไทย", "Thai names for all")]
    [InlineData("tr_TR", "ingiliz", "English names for all")]
    [InlineData("fr_FR", "francais", "French names for all")]
    [InlineData("de_DE", "weltreise", "A grand tour")]
    [InlineData("fr_FR", "noms", "names")]
    [InlineData("de_DE", "original", "original")]
    [InlineData("en_EN", "names", "names")]
    [InlineData("de_DE", "Mine alone", "Mine alone")]
    public void Data_packs_are_found_by_the_names_that_are_shown(string language, string typed, string sent)
    {
        Speak(language);
        Assert.Equal(sent, SearchDataPackServerCall.InEnglish(typed));
    }

    [Theory]
    [MemberData(nameof(Languages))]
    public void Every_data_pack_is_found_by_its_whole_name(string language)
    {
        Speak(language);
        KeyValuePair<string, string>[] packs =
        [
            .. from text in Translation.GetServerTexts()
            where text.Key.EndsWith(" names for all") || text.Key is "Original names" or "A grand tour"
            select text,
        ];
        Assert.Equal(30, packs.Length);
        Assert.All(packs, static pack => Assert.All(
            new[] { pack.Value, Writing.InCapitals(pack.Value), Helpers.GetSearchedText(pack.Value) },
            typed => Assert.Contains(SearchDataPackServerCall.InEnglish(typed), pack.Key, StringComparison.OrdinalIgnoreCase)));
    }

    [Theory]
    [InlineData("tr_TR", "Fikstür ilk iş", "FİKSTÜR İLK İŞ")]
    [InlineData("en_EN", "First in line", "FIRST IN LINE")]
    [InlineData("de_DE", "Großer Preis", "GROSSER PREIS")]
    public void Capitals_are_those_of_the_language(string language, string words, string capitals)
    {
        Speak(language);
        Assert.Equal(capitals, Writing.InCapitals(words));
    }

    [Theory]
    [InlineData("Harrowby City", "HAR")]
    [InlineData("VfB Ostheim", "VFB")]
    [InlineData("Au", "AU")]
    [InlineData("", "")]
    [InlineData("FC Metz", "FC ")]
    [InlineData("Kırşehir", "KIR")]
    [InlineData("Roßlau", "ROS")]
    [InlineData("สุโขทัย", "สุโข")]
    [InlineData("พะเยา", "พะ")]
    [InlineData("เเเเเ", "เ")]
    [InlineData("🇹🇷 Kırşehir", "🇹🇷 K")]
    public void A_club_is_known_by_its_first_three_letters(string name, string letters) =>
        Assert.Equal(letters, MatchDayUIScoreBoard.Abbreviate(name));

    [Theory]
    [InlineData("en_EN", "1,234,567", "12.5%")]
    [InlineData("de_DE", "1.234.567", "12,5\u00A0%")]
    [InlineData("fr_FR", "1\u202F234\u202F567", "12,5\u00A0%")]
    [InlineData("tr_TR", "1.234.567", "%12,5")]
    public void Numbers_are_those_of_the_language(string language, string whole, string percent)
    {
        Speak(language);
        Assert.Equal((whole, percent), (Helpers.FormatNumberString(1_234_567), Writing.Percent(12.5, "0.0")));
    }

    [Theory]
    [InlineData("fr_FR", "Tête de {X}, que {x} détourne", "Ulver", "Tête d'Ulver, qu'Ulver détourne")]
    [InlineData("fr_FR", "Faute de {X}", "Öberg", "Faute d'Öberg")]
    [InlineData("fr_FR", "Faute de {X}", "Haldane", "Faute de Haldane")]
    [InlineData("es_ES", "Se van {Y} y {X}", "Iwarsson", "Se van {Y} e Iwarsson")]
    [InlineData("es_ES", "Se van {Y} y {X}", "Yilmazer", "Se van {Y} y Yilmazer")]
    [InlineData("es_ES", "Se van {Y} y {X}", "Hierro", "Se van {Y} y Hierro")]
    [InlineData("es_ES", "El {X} ataca. ¡Gol del {X}!", "Los Pibes", "Los Pibes ataca. ¡Gol de Los Pibes!")]
    [InlineData("es_ES", "Al {X} le gusta el {X}", "Elche", "Al Elche le gusta el Elche")]
    [InlineData("pt_BR", "O {X} ataca. Gol do {X}!", "Os Brabos", "Os Brabos ataca. Gol de Os Brabos!")]
    [InlineData("pt_BR", "Gols pelo {X}, ao {X}, no {X}", "A Coruña", "Gols por A Coruña, a A Coruña, em A Coruña")]
    [InlineData("pt_BR", "O {X} ataca. Gol do {X}!", "AS Roma", "O AS Roma ataca. Gol do AS Roma!")]
    [InlineData("en_EN", "The head of {X}", "Ulver", "The head of Ulver")]
    public void The_word_before_a_name_suits_it(string language, string text, string name, string filled)
    {
        Speak(language);
        Assert.Equal(filled, Translation.TemplateReplace(text, new Dictionary<string, string> { ["X"] = name }));
    }

    [Fact]
    public void A_text_that_a_language_lacks_comes_in_English()
    {
        Resources.Register("Translation_File_it_IT", static () => """{"confirm": "Conferma", "close": null}""");
        Speak("it_IT");
        Assert.Equal("Conferma", Translation.GetText("string-confirm"));
        Assert.Equal("Close", Translation.GetText("close"));
        Assert.Equal("###no-such-text###", Translation.GetText("no-such-text"));
    }

    [Theory]
    [InlineData("Thai", "th_TH")]
    [InlineData("German", "de_DE")]
    [InlineData("Japanese", "en_EN")]
    public void The_first_start_speaks_the_machines_language(string machine, string language) =>
        Assert.Equal(language, Translation.GetJsonLanguageCodeFromSystemLanguage(machine));

    [Fact]
    public void A_stored_language_that_does_not_exist_is_replaced()
    {
        Settings.Set(Constants.PREF_LANG, "ja_JP");
        Assert.Contains(Translation.GetSavedLanguage(), Constants.AVAILABLE_LANGUAGES.Keys);
    }

    [Theory]
    [InlineData(0, "£0")]
    [InlineData(999, "£999")]
    [InlineData(-2_500, "- £2.5K")]
    [InlineData(12_340, "£12.25K")]
    [InlineData(500_000, "£500K")]
    [InlineData(975_000, "£1M")]
    [InlineData(1_125_000, "£1M")]
    [InlineData(1_234_567, "£1.25M")]
    [InlineData(9_999_999_999, "£10bn")]
    public void Money_is_written_in_few_characters(double amount, string text)
    {
        CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;
        Assert.Equal(text, MonetaryHelpers.GetValueText(amount, "£"));
    }

    [Theory]
    [InlineData(0, 0, 0, 0, "0s")]
    [InlineData(0, 0, 5, 30, "5m: 30s")]
    [InlineData(0, 4, 12, 0, "4h: 12m")]
    [InlineData(0, 1, 0, 59, "1h: 0m")]
    [InlineData(9, 0, 0, 0, "9d: 0h")]
    [InlineData(12, 3, 0, 0, "12 days")]
    public void A_countdown_shows_its_two_largest_units(int days, int hours, int minutes, int seconds, string text) =>
        Assert.Equal(text, Helpers.FormatTimeWithIdentifiers(new TimeSpan(days, hours, minutes, seconds)));

    [Theory]
    [InlineData(ME.Data.PlayerPosition.GK, "GK")]
    [InlineData(ME.Data.PlayerPosition.DL | ME.Data.PlayerPosition.DC, "D LC")]
    [InlineData(ME.Data.PlayerPosition.DR | ME.Data.PlayerPosition.DMR, "D, DM R")]
    [InlineData(ME.Data.PlayerPosition.ML | ME.Data.PlayerPosition.FR, "M L, F R")]
    public void Positions_are_written_by_line_and_side(ME.Data.PlayerPosition position, string text) =>
        Assert.Equal(text, Helpers.getFormationPositionNameByString(Helpers.GetPlayerPositionString(position)));

    [Fact]
    public void A_month_without_a_fifth_sunday_has_none()
    {
        Assert.Equal(new DateTime(2026, 3, 29), TimeDateHelpers.GetNthDayOfMonth(5, DayOfWeek.Sunday, 3, 2026));
        Assert.Equal(DateTime.MinValue, TimeDateHelpers.GetNthDayOfMonth(5, DayOfWeek.Sunday, 4, 2026));
        Assert.Equal(new DateTime(2027, 1, 3), TimeDateHelpers.GetNthDayOfMonth(1, DayOfWeek.Sunday, 13, 2026));
    }

    [Theory]
    [InlineData("en_EN", 1, "1 player")]
    [InlineData("en_EN", 6, "6 players")]
    [InlineData("tr_TR", 6, "6 oyuncu")]
    public void One_thing_is_not_spoken_of_as_many(string language, int count, string text)
    {
        Speak(language);
        Assert.Equal(text, Translation.WithNumber("zavo-total-players-title", count));
    }

    [Fact]
    public void Keys_are_called_by_what_this_keyboard_has_on_them()
    {
        Input.KeyLabels = new Dictionary<Key, string> { [Key.W] = "Z", [Key.A] = "Q" };
        Assert.Equal("Run with Z, Q, S and D, or with the left stick.",
            InputDevice.WithKeys(Translation.GetText("qev-screenshot-text-move")));
        Input.KeyLabels = new Dictionary<Key, string>();
    }

    /// <summary>The question that the help desk answers. Nobody types the marks between the words of a Thai text.</summary>
    private static string? TopicOf(string asked)
    {
        var desk = new HelpDesk();
        desk.Send(asked.Replace("\u200B", ""));
        return desk.Conversation[^1].Topic;
    }

    private static void Speak(string language)
    {
        Settings.Set(Constants.PREF_LANG, language);
        Translation.LoadTranslationFromFile();
    }

    private static JObject TextsOf(string language, string table = "Translation_File_") =>
        JObject.Parse(Resources.Load<string>(table + language)!);

    private static IEnumerable<string> KeysOf(JObject texts) => texts.Properties().Select(static text => text.Name).Order();

    private static IEnumerable<string> Placeholders(JToken? text) =>
        Placeholder().Matches((string)text!).Select(static match => match.Value).Order();

    private static string Root([CallerFilePath] string here = "") => Path.GetFullPath(Path.Combine(here, "../../../.."));

    /// <summary>
    /// Keys written out where they are looked up, and those of the tables, which have the game's own beginnings.
    /// </summary>
    [GeneratedRegex("""Translation\.GetText\(\s*"(?<key>[\w-]*\w)"|"(?<key>(?:zavo|qev|loading|playerdesc)-[\w-]*\w)["]""")]
    private static partial Regex AskedFor();

    [GeneratedRegex(@"\{[^}]+\}|<[^>]+>|%[a-z]")]
    private static partial Regex Placeholder();

    [GeneratedRegex(",? (?:or|oder|ou|o|ya da|atau) |[,.] ")]
    private static partial Regex Listed();

    [GeneratedRegex(" [!?:;]")]
    private static partial Regex LooseMark();
}
