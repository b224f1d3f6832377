namespace Zavo;

/// <summary>Every text that the user reads, by its key, in his language.</summary>
public static partial class Translation
{
    public static string GetText(string key) => throw new NotImplementedException();

    /// <summary>Fills "{name}" in a text, whatever the case in which it is written.</summary>
    public static string TemplateReplace(string originalString, IReadOnlyDictionary<string, string> replacements) =>
        throw new NotImplementedException();

    public static void LoadTranslationFromFile() => throw new NotImplementedException();

    public static string GetSavedLanguage() => throw new NotImplementedException();

    public static string GetJsonLanguageCodeFromSystemLanguage(string systemLanguage) =>
        Constants.DEFAULT_LANGUAGE.GetValueOrDefault(systemLanguage, "en_EN");

    public static string GetLanguageISOCultureCode(string displayName) => throw new NotImplementedException();

    /// <summary>Marks words that still need a key.</summary>
    public static string TextNeedsDeciding(string text)
    {
        Debug.LogError("Translation::TextNeedsDeciding() String of text needs deciding / translating : " + text);
        return text;
    }
}
