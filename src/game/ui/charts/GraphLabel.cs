using System.Globalization;

namespace Zavo;

/// <summary>Writes the plain figures of a chart's axis as money or as a month, once, when they appear.</summary>
public sealed class GraphLabel : Component
{
    public enum Format { Number, Currency, Date }

    public Format format { get; set; }

    protected override void OnStart()
    {
        if (Object is not Text label || label.Value.Length == 0)
            return;
        if (format == Format.Date)
            label.Value = ToMonth(label.Value);
        else if (format == Format.Currency)
            label.Value = ToMoney(label.Value);
    }

    /// <summary>What is no date stays as it is, and counts as a number from then on.</summary>
    private string ToMonth(string text)
    {
        if (DateTime.TryParse(text, CultureInfo.CurrentCulture, out DateTime date))
            return $"{TimeDateHelpers.GetShortMonthName(date.Month)} {date.Year}";
        format = Format.Number;
        return text;
    }

    /// <summary>Words before the figure stay.</summary>
    public static string ToMoney(string text)
    {
        int digit = text.IndexOfAny("0123456789".ToCharArray());
        return digit >= 0 && double.TryParse(text[digit..], CultureInfo.CurrentCulture, out double value)
            ? text[..digit] + MonetaryHelpers.GetValueText(value, "£")
            : text;
    }
}
