namespace Zavo;

/// <summary>What stands between the user's words and money and the calls that would act on them.</summary>
public static partial class Validator
{
    public const int minimumCharacterLength = 3;
    public const int maximumCharacterLength = 18;
    public const int maxStadiumCharacterLength = 25;

    /// <summary>A name has fewer blanks than this.</summary>
    public const int maxNameSpaceCount = 3;
    public const int maxStadiumSpaceCount = 4;

    public static bool NameIsValid(string kind, string nameEntered) => throw new NotImplementedException();

    public static bool CheckBannedWordFromInputField(TextField inputField, string inputTranslationID, string inputText) =>
        throw new NotImplementedException();

    public static int GetMaxCharacterLimit(string kind) =>
        kind == ZavoConstants.ClubName ? maximumCharacterLength : maxStadiumCharacterLength;

    public static int GetMaxSpaceLimit(string kind) => kind == ZavoConstants.ClubName ? maxNameSpaceCount : maxStadiumSpaceCount;

    public static List<int> FindOccurrences(string text, char character) => throw new NotImplementedException();

    public static bool NameIsDifferent(string name, UserNameType type) => throw new NotImplementedException();

    public static bool BadgeIsDifferent(int badgeID) => throw new NotImplementedException();

    public static bool BannerIsDifferent(int bannerID) => throw new NotImplementedException();

    public static bool KitIsDifferent(int kitID) => throw new NotImplementedException();

    public static bool ValidateUserCredits(double cost, bool onlyValidate = false) => throw new NotImplementedException();

    public static bool ValidateUserCash(long cost, bool onlyValidate = false) => throw new NotImplementedException();

    public static char CheckForEmoji(char character) => Extensions.CheckForEmoji(character);
}
