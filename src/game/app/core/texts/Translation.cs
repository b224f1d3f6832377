using System.Globalization;

namespace Zavo;

/// <summary>
/// Every text that the user reads, by its key, in his language. A text that his language lacks comes in English.
/// </summary>
public static class Translation
{
    private const string FallbackLanguage = "en_EN";
    private const string OwnPrefix = "string-";

    private static Dictionary<string, string>? texts;

    public static string GetText(string key)
    {
        if (key.StartsWith(OwnPrefix, StringComparison.Ordinal))
            key = key[OwnPrefix.Length..];
        if (texts == null)
            LoadTranslationFromFile();
        if (texts!.TryGetValue(key, out string? text))
            return Constants.ZULU_MODE ? "zzz" : text;
        if (Constants.ZULU_MODE)
            Debug.LogError("no translation for : " + key);
        return $"###{key}###";
    }

    /// <summary>The text with its "{Number}" filled in. For a single thing, a key that ends in "-single" goes before.</summary>
    public static string WithNumber(string key, long number) =>
        GetText(number == 1 && HasText(key + "-single") ? key + "-single" : key).Replace("{Number}", Writing.Whole(number));

    public static bool HasText(string key)
    {
        if (texts == null)
            LoadTranslationFromFile();
        return texts!.ContainsKey(key);
    }

    /// <summary>The server speaks English; its sentences are keys here.</summary>
    public static string GetServerText(string sentence) => HasText(sentence) ? GetText(sentence) : sentence;

    /// <summary>Every sentence of the server that he reads in his language, as he would type it.</summary>
    public static IEnumerable<KeyValuePair<string, string>> GetServerTexts()
    {
        if (texts == null)
            LoadTranslationFromFile();
        return texts!.Where(static text => text.Key.Contains(' '))
            .Select(static text => KeyValuePair.Create(text.Key, text.Value.Replace("\u200B", "")));
    }

    /// <summary>Fills "{name}" in a text, whatever the case in which it is written there.</summary>
    public static string TemplateReplace(string originalString, IReadOnlyDictionary<string, string> replacements)
    {
        foreach ((string name, string value) in replacements)
            originalString = Writing.Fill(originalString, name, value);
        return originalString;
    }

    public static void LoadTranslationFromFile()
    {
        Dictionary<string, string> loaded = [];
        string language = GetSavedLanguage();
        AddTexts(loaded, FallbackLanguage);
        if (language != FallbackLanguage)
            AddTexts(loaded, language);
        texts = loaded;
        // The file's English region is none, and not every system overlooks that.
        Writing.Culture = CultureInfo.GetCultureInfo(language == FallbackLanguage ? "en" : language.Replace('_', '-'));
    }

    /// <summary>They are read again when the next is asked for.</summary>
    internal static void Forget() => (texts, Constants.usingRTL) = (null, false);

    /// <summary>The chosen language; before the first choice, that of the machine.</summary>
    public static string GetSavedLanguage()
    {
        if (!Constants.AVAILABLE_LANGUAGES.ContainsKey(Settings.GetText(Constants.PREF_LANG)))
            Settings.Set(Constants.PREF_LANG, GetJsonLanguageCodeFromSystemLanguage(Machine.Current.Language));
        Constants.usingRTL = true;
        return Settings.GetText(Constants.PREF_LANG);
    }

    /// <summary>By the language's English name.</summary>
    public static string GetJsonLanguageCodeFromSystemLanguage(string systemLanguage) =>
        Constants.DEFAULT_LANGUAGE.GetValueOrDefault(systemLanguage, FallbackLanguage);

    public static string GetLanguageISOCultureCode(string displayName) => displayName switch
    {
        "Español" => "es-ES",
        "Français" => "fr-FR",
        "Deutschland" => "de-DE",
        "Italiano" => "it-IT",
        "Português" => "pt-PT",
        "Polski" => "pl-PL",
        "Nederlands" => "nl-NL",
        "Türkçe" => "tr-TR",
        "Русский" => "ru-RU",
        "Indonesian" => "id-ID",
        "ภาษาไทย" => "th-TH",
        "日本語" => "ja-JP",
        "한국어" => "ko-KR",
        "中文 (简体)" => "zh-CN",
        "中文 (繁體)" => "zh-TW",
        "Zulu" => "zu-ZA",
        _ => "en-US",
    };

    /// <summary>Marks words that still need a key.</summary>
    public static string TextNeedsDeciding(string text)
    {
        Debug.LogError("Translation::TextNeedsDeciding() String of text needs deciding / translating : " + text);
        return text;
    }

    /// <summary>A language without a file adds nothing.</summary>
    private static void AddTexts(Dictionary<string, string> to, string language)
    {
        AddFile(to, "Translation_File_" + language);
        AddFile(to, "Commentary_" + language);
    }

    private static void AddFile(Dictionary<string, string> to, string file)
    {
        if (!Resources.Has(file) || Resources.Load<string>(file) is not { } content)
            return;
        foreach ((string key, JToken? value) in JObject.Parse(content))
        {
            if (value is { Type: not JTokenType.Null })
                to[key] = value is JValue text ? text.ToString(CultureInfo.InvariantCulture) : "";
        }
    }
}
