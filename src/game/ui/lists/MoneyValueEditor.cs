/*
 * Holds an amount as a millions number plus six single digits, and reports each change made by
 * wheel or typing. SetValue fills it from outside without a report. Edits change millionsVal or
 * the wheel digits and then pass through UpdateValue, which adds up the amount, recolours the
 * digits and invokes Callback. The six lower digits are stored only as the text of the wheels, so
 * that text must stay one digit each.
 */
using System.Globalization;

namespace Zavo;

/// <summary>
/// An amount up to 999,999,999 on digit wheels: the millions turn as one, the six below each by itself and without carrying
/// over. A press on a group types it. The digits turn red above what the club has.
/// </summary>
public sealed partial class MoneyValueEditor : Component
{
    private const int TopMillions = 999, Million = 1_000_000;

    private int millionsVal;
    private double maxAmount;

    /// <summary>
    /// Written only by UpdateValue; SetValue leaves it alone, while GetNewValue gives the amount
    /// now shown.
    /// </summary>
    public double totalValue { get; private set; }
    public OnAmountChanged? Callback { get; set; }

    /// <summary>For whole amounts from 0 on; tells nobody.</summary>
    public void SetValue(double transferOffer, double clubBalance)
    {
        // The cast drops any fraction. 12,345,678 then splits into 12 for the millions and
        // "345678" for the wheels.
        long amount = (long)transferOffer;
        maxAmount = clubBalance;
        millionsVal = (int)(amount / Million);
        ShowMillions();
        // Zero padding gives every wheel a digit: 5,000,042 leaves "000042".
        string rest = (amount % Million).ToString("000000", CultureInfo.InvariantCulture);
        for (int i = 0; i < wheels.Length; i++)
            wheels[i].Digit.Value = $"{rest[i]}";
        SetTextColour();
    }

    public double GetNewValue() =>
        (double)millionsVal * Million + int.Parse(
            string.Concat(wheels.Select(static wheel => wheel.Digit.Value)), CultureInfo.InvariantCulture);

    public void SetMillions(TextField input)
    {
        // Accepts plain digits only; an empty field fails to parse and leaves the amount as it
        // was.
        if (int.TryParse(input.Value, NumberStyles.None, CultureInfo.InvariantCulture, out int typed))
        {
            millionsVal = Math.Min(typed, TopMillions);
            UpdateMillions();
        }
        input.Value = "";
    }

    public void SetThousands(TextField input) => SetGroup(input, firstWheel: 0);

    public void SetHundreds(TextField input) => SetGroup(input, firstWheel: 3);

    public void ChangeMillions(int by)
    {
        // A step out of the range from 0 to 999 is refused, so the millions don't wrap around.
        if (millionsVal + by is < 0 or > TopMillions)
            return;
        millionsVal += by;
        UpdateMillions();
    }

    public void ChangeWheel(int index, int by)
    {
        int digit = wheels[index].Digit.Value[0] - '0' + by;
        // From 9 a step up gives 10 and is refused, so the wheel stays at 9 and its neighbour
        // isn't touched.
        if (digit is < 0 or > 9)
            return;
        wheels[index].Digit.Value = $"{digit}";
        UpdateValue();
    }

    public void UpdateMillions()
    {
        ShowMillions();
        UpdateValue();
    }

    public void UpdateValue()
    {
        totalValue = GetNewValue();
        SetTextColour();
        Callback?.Invoke(totalValue);
    }

    public void SetTextColour()
    {
        // An amount equal to the balance still counts as affordable.
        Colour colour = GetNewValue() > maxAmount ? Look.Bad : Look.Ink;
        foreach (Text digit in millionDigits.Concat(wheels.Select(static wheel => wheel.Digit)))
            digit.Colour = colour;
    }

    /// <summary>Without leading zeros, but at least one digit.</summary>
    private void ShowMillions()
    {
        // Padding with spaces lines the number up with the three digits: 7 becomes two empty
        // digits and "7", and 0 still shows "0".
        string text = $"{millionsVal}".PadLeft(millionDigits.Length);
        for (int i = 0; i < millionDigits.Length; i++)
            millionDigits[i].Value = text[i] == ' ' ? "" : $"{text[i]}";
    }

    private void SetGroup(TextField input, int firstWheel)
    {
        string typed = input.Value;
        input.Value = "";
        if (typed.Length == 0)
            return;
        // Typing "45" gives "045", so a short entry fills the group from the right.
        typed = typed.PadLeft(3, '0')[^3..];
        for (int i = 0; i < 3; i++)
            wheels[firstWheel + i].Digit.Value = $"{typed[i]}";
        UpdateValue();
    }
}
