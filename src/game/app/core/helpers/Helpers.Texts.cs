namespace Zavo;

public static partial class Helpers
{
    public static string FormatNumberString(double number) => throw new NotImplementedException();

    public static string FormatTimeWithIdentifiers(TimeSpan span) => throw new NotImplementedException();

    public static string GetDayString(int days) => throw new NotImplementedException();

    public static string FormatShortDateForVersion(DateTime date) => TimeDateHelpers.FormatShortDateForVersion(date);

    public static string GetPlayerPosString(PlayerPosition position) => throw new NotImplementedException();

    public static string GetPlayerPositionString(PlayerPosition position) => throw new NotImplementedException();

    public static string getFormationPositionNameByString(string text) => throw new NotImplementedException();

    public static string GetPlayerDescriptionString(int roleID) => throw new NotImplementedException();

    public static int SwitchPosXFormationDataLeftToRight(int x) => x is >= 0 and <= 6 ? 6 - x : 3;

    public static string FormatName(string text) => throw new NotImplementedException();

    public static string GetNormalisedText(string text) => throw new NotImplementedException();

    public static string GetCosmeticTypeName(Product product) => throw new NotImplementedException();

    public static bool EmailValidation(string text) => throw new NotImplementedException();

    public static string GetLocale() => "en-EN";
}
