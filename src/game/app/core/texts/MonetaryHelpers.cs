/*
 * Shortens amounts for display, rounds and steps them by size, and keeps the user's currency.
 * GetValueText has Abbreviate pick unit and decimals, then trims the zeros. Rounding and stepping
 * take the first table row whose limit fits, so the rows must stay in ascending order, with
 * infinity last to catch the rest. The currency is a number in the settings, which the country
 * sets just while none is stored.
 */
namespace Zavo;

/// <summary>Money in few characters, and amounts that step as people count.</summary>
public static class MonetaryHelpers
{
    private const int Pound = 1, Euro = 2, Dollar = 3;
    private const double Thousand = 1_000, Million = 1_000_000, Billion = 1_000_000_000;

    private static readonly string[] euroCountries =
    [
        "AT", "BE", "BG", "CY", "CZ", "DE", "EE", "ES", "FI", "FR", "GR", "HR", "HU", "IE", "IT", "LT", "LU", "LV", "MT", "NL",
        "PL", "PT", "RO", "SE", "SI", "SK",
    ];

    /// <summary>Amounts below the limit are rounded to the step.</summary>
    private static readonly (double Below, double Step)[] roundings =
    [
        (250, 10), (1_000, 25), (5_000, 50), (10_000, 100), (50_000, 500), (100_000, 1_000), (500_000, 5_000), (Million, 10_000),
        (10 * Million, 100_000), (50 * Million, 500_000), (double.PositiveInfinity, Million),
    ];

    /// <summary>Amounts below the limit grow by the step; those up to and with the limit shrink by it.</summary>
    private static readonly (double Below, double Step)[] steps =
    [
        (50, 2), (100, 5), (500, 25), (1_000, 50), (5_000, 250), (10_000, 500), (50_000, 2_500), (100_000, 5_000),
        (500_000, 25_000), (Million, 50_000), (5 * Million, 250_000), (10 * Million, 500_000), (double.PositiveInfinity, Million),
    ];

    /// <summary>1,234,567 as "1.25M".</summary>
    public static string GetValueText(double value, string currencySymbol = "")
    {
        (double shown, string unit, string format) = Abbreviate(Math.Abs(value));
        string number = unit.Length == 0
            ? shown.ToString(format, Writing.Culture)
            : ((float)shown).ToString(format, Writing.Culture);
        // Zeros go only where there is a separator: "1.500" becomes "1.5" and "10.00" becomes
        // "10", but a plain "100" must not shrink to "1".
        if (number.AsSpan().IndexOfAnyExceptInRange('0', '9') >= 0)
            number = number.TrimEnd('0').TrimEnd('.').TrimEnd(',').TrimEnd('/');
        // The minus stands before the currency sign, as the number was made from the absolute
        // value.
        return (value < 0 ? "- " : "") + currencySymbol + number + unit;
    }

    /// <summary>Halves go to the even neighbour.</summary>
    public static double ToNearest(double num, double nearest) => Math.Round(num / nearest) * nearest;

    /// <summary>
    /// The rounded amount must fit in an int, which ends at 2,147,483,647; RoundMonetaryValue is
    /// bound by this too.
    /// </summary>
    public static int toNearest(double num, double nearest) => (int)ToNearest(num, nearest);

    /// <summary>
    /// Exact multiples stay: with a step of 25, 100 stays 100 and 101 becomes 125. Negative amounts
    /// move towards zero, -30 to -25.
    /// </summary>
    public static int toNearestUp(double num, double nearest) => (int)(Math.Ceiling(num / nearest) * nearest);

    /// <summary>
    /// A limit itself belongs to the next row: 1,000 is rounded by 50, not 25. So 1,030 gives 20.6
    /// steps, rounded to 21, which is 1,050.
    /// </summary>
    public static int RoundMonetaryValue(double num) =>
        toNearest(num, Array.Find(roundings, rounding => num < rounding.Below).Step);

    public static double IncrementMonetaryValue(double value, bool round)
    {
        // Strictly below, where the decrement includes the limit, so that a step up and a step
        // down undo each other there: 1,000 grows by 250 to 1,250, and 950 by 50 to 1,000. With
        // rounding, 51 becomes 56 and then 55.
        double step = Array.Find(steps, entry => value < entry.Below).Step;
        return round ? ToNearest(value + step, step) : value + step;
    }

    public static double DecrementMonetaryValue(double value, bool round)
    {
        // 1,000 still shrinks by 50, to 950. There is no floor at zero: 0 goes to -2.
        double step = Array.Find(steps, entry => value <= entry.Below).Step;
        return round ? ToNearest(value - step, step) : value - step;
    }

    /// <summary>By the user's country, unless he has a currency already.</summary>
    public static void SetCurrency(string countryCode)
    {
        // Codes are compared exactly as written; one that is neither "GB" nor in the list gives
        // the dollar.
        if (!Settings.Has(Constants.PREFS_CURRENCY))
            SetCurrency(countryCode == "GB" ? Pound : euroCountries.Contains(countryCode) ? Euro : Dollar);
    }

    public static void SetCurrency(int currency)
    {
        Settings.Set(Constants.PREFS_CURRENCY, currency);
        if (Scenes.Find("SettingsModal")?.Find<Text>("Currency/Button/Text") is { } label)
            label.Value = "";
    }

    /// <summary>
    /// Expects an amount of zero or more, since a negative one would fall to the last arm. The
    /// decimals suit the rounding: steps of 25 in thousands are 0.025 and need three, steps of 250
    /// need two, so 12,345 becomes 12,250 and "12.25". InUnits serves the arms where rounding can
    /// reach the next unit: 980,000 rounds to 1,000,000 and is written as 1 million, not 1,000
    /// thousand.
    /// </summary>
    private static (double Shown, string Unit, string Format) Abbreviate(double amount)
    {
        string million = Translation.GetText("million"), thousand = Translation.GetText("thousand");
        return amount switch
        {
            >= Billion => (amount / Billion, "bn", "F"),
            >= 10 * Million => InUnits(ToNearest(amount, 500_000), Billion, "bn", Million, million),
            >= Million => (ToNearest(amount, 250_000) / Million, million, "F"),
            >= 500_000 => InUnits(ToNearest(amount, 50_000), Million, million, Thousand, thousand),
            >= 100_000 => (ToNearest(amount, Thousand) / Thousand, thousand, "F"),
            >= 10_000 => (ToNearest(amount, 250) / Thousand, thousand, "F2"),
            >= Thousand => (ToNearest(amount, 25) / Thousand, thousand, "F3"),
            _ => (amount, "", "F"),
        };
    }

    /// <summary>An amount that was rounded up into the next unit is written in that one.</summary>
    private static (double, string, string) InUnits(double amount, double large, string largeName,
        double small, string smallName) =>
        amount >= large ? (amount / large, largeName, "F") : (amount / small, smallName, "F");
}
