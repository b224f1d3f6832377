namespace Zavo;

/// <summary>Money in few characters, and amounts that step as people count.</summary>
public static class MonetaryHelpers
{
    public static string GetValueText(double value, string currencySymbol = "") => throw new NotImplementedException();

    public static double ToNearest(double num, double nearest) => Math.Round(num / nearest) * nearest;

    public static int toNearest(double num, double nearest) => (int)ToNearest(num, nearest);

    public static int toNearestUp(double num, double nearest) => (int)(Math.Ceiling(num / nearest) * nearest);

    public static int RoundMonetaryValue(double num) => throw new NotImplementedException();

    public static double IncrementMonetaryValue(double value, bool round) => throw new NotImplementedException();

    public static double DecrementMonetaryValue(double value, bool round) => throw new NotImplementedException();

    public static void SetCurrency(string countryCode) => throw new NotImplementedException();

    public static void SetCurrency(int currency) => throw new NotImplementedException();
}
