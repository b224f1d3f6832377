using System.Text.RegularExpressions;

namespace Zavo;

/// <summary>What stands between the user's words and money and the calls that would act on them.</summary>
public static class Validator
{
    public const int minimumCharacterLength = ZavoConstants.MinimumCharacterLimit;
    public const int maximumCharacterLength = ZavoConstants.MaximumCharacterLimit;
    public const int maxStadiumCharacterLength = 25;

    // A name has fewer blanks than these.
    public const int maxNameSpaceCount = 3;
    public const int maxStadiumSpaceCount = 4;

    /// <summary>Tells the user what is wrong with a name; the kind, such as "Club Name", begins the sentence.</summary>
    public static bool NameIsValid(string kind, string nameEntered)
    {
        if (FindFault(kind, nameEntered ?? "") is not { } fault)
            return true;
        // Each try gets its own answer.
        UIController.Instance.ShowToast(fault, overrideShowing: true);
        return false;
    }

    /// <summary>
    /// Empties the field when a banned word is in it, also inside a longer word. One with a blank on both sides counts by
    /// itself only, or good names would be refused.
    /// </summary>
    public static bool CheckBannedWordFromInputField(TextField inputField, string inputTranslationID, string inputText)
    {
        // A word also ends at a digit or a dash, and where a capital begins one, as in "CityFC".
        string words = Regex.Replace(inputText, @"[^\p{L}\p{M}]", " ");
        words = $" {words} {Regex.Replace(words, @"(?<=\p{Ll})(?=\p{Lu})|(?=\p{Lu}\p{Ll})", " ")} ";
        if (!StaticData.BannedWords.Any(word => word.Length > 0 && words.Contains(word, StringComparison.OrdinalIgnoreCase)))
            return true;
        ZavoController.Instance.Events.Emit(new BannedWordModalOpts(inputTranslationID));
        inputField.Value = "";
        return false;
    }

    public static int GetMaxCharacterLimit(string kind) =>
        kind == ZavoConstants.ClubName ? maximumCharacterLength : maxStadiumCharacterLength;

    public static int GetMaxSpaceLimit(string kind) => kind == ZavoConstants.ClubName ? maxNameSpaceCount : maxStadiumSpaceCount;

    public static List<int> FindOccurrences(string text, char character) =>
        [.. Enumerable.Range(0, text.Length).Where(index => text[index] == character)];

    public static bool NameIsDifferent(string name, UserNameType type) => type switch
    {
        UserNameType.ClubName => name != ZavoController.Zavoaccount.Club.Name,
        UserNameType.StadiumName => name != ZavoController.Zavoaccount.Stadium.Name,
        _ => false,
    };

    public static bool BadgeIsDifferent(int badgeID) => badgeID != ZavoController.Zavoaccount.Club.BadgeID;

    public static bool BannerIsDifferent(int bannerID) => bannerID != ZavoController.Zavoaccount.Club.BannerID;

    public static bool KitIsDifferent(int kitID) => kitID != ZavoController.Zavoaccount.Club.Kit.HomeID;

    /// <summary>Offers a way to more credits when these don't do, unless the caller only asks.</summary>
    public static bool ValidateUserCredits(double cost, bool onlyValidate = false) =>
        CanAfford(ZavoController.Zavoaccount.ZavoCredits - cost, ZavoController.PurchaseTypeZavo.premiumCurrency,
            (int)cost, onlyValidate);

    public static bool ValidateUserCash(long cost, bool onlyValidate = false) =>
        CanAfford(ZavoController.Zavoaccount.ZavoCash - cost, ZavoController.PurchaseTypeZavo.FreeCurrency,
            (int)cost, onlyValidate);

    public static char CheckForEmoji(char character) => Extensions.CheckForEmoji(character);

    private static string? FindFault(string kind, string name)
    {
        string field = Translation.GetServerText(kind);
        if (name.Length < minimumCharacterLength || name.Length > GetMaxCharacterLimit(kind))
        {
            return Translation.GetText("zavo-name-length").Replace("{Name}", field).Replace("{Min}", $"{minimumCharacterLength}")
                .Replace("{Max}", $"{GetMaxCharacterLimit(kind)}");
        }
        if (string.IsNullOrWhiteSpace(name) || name.Contains('\0') || !Typeface.Current.CanDraw(name))
            return Translation.GetText("zavo-name-invalid").Replace("{name}", field);
        if (name.Contains("  "))
            return Translation.GetText("zavo-name-contains-doublespace");
        if (name[0] == ' ' || name[^1] == ' ')
            return Translation.GetText("name-has-outer-space").Replace("{Name}", field);
        return FindOccurrences(name, ' ').Count >= GetMaxSpaceLimit(kind)
            ? Translation.GetText("name-has-too-many-spaces").Replace("{Name}", field)
            : null;
    }

    private static bool CanAfford(double left, ZavoController.PurchaseTypeZavo currency, int cost, bool onlyValidate)
    {
        if (left >= 0)
            return true;
        if (!onlyValidate)
            ZavoController.Instance.Events.Emit(new InsuficientFundsModalOpts(currency, cost));
        return false;
    }
}
