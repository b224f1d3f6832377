using System.Text.RegularExpressions;
using Newtonsoft.Json.Linq;
using Platform;

/// <summary>
/// What a stranger would see at once: a raw key, a sentence cut short, a thing that runs out of its row or column.
/// </summary>
internal static class Blemishes
{
    private const float Tolerance = 2;

    public static IEnumerable<string> OnScreen() =>
        from widget in Driver.Shown()
        let blemish = Of(widget)
        where blemish != null
        select $"{widget.Path} {blemish}";

    private static string? Of(Widget widget) => widget switch
    {
        Text text when text.Plain.Contains("###") || Regex.IsMatch(text.Plain, @"\{\w") => $"shows \"{text.Plain}\"",
        Text { IsCut: true } text when IsOurs(text.Plain) => $"cuts \"{text.Plain}\" short",
        { IgnoresLayout: false, Parent: Stack stack } when Overhang(widget, stack) is > Tolerance and var by =>
            $"runs {by:0} out of its box",
        _ => null,
    };

    private static float Overhang(Widget widget, Stack stack) => MathF.Max(
        widget.Area.Right + MathF.Min(0, widget.Margin.Right) - (stack.Size.X - stack.Padding.Right),
        widget.Area.Bottom + MathF.Min(0, widget.Margin.Bottom) - (stack.Size.Y - stack.Padding.Bottom));

    /// <summary>A long name may end in an ellipsis; the game's own words may not, alone or after a number.</summary>
    private static bool IsOurs(string words) =>
        JObject.Parse(Resources.Load<string>($"Translation_File_{Zavo.Translation.GetSavedLanguage()}") ?? "{}").Properties()
            .Select(static entry => Regex.Replace($"{entry.Value}", @"^\{\w+\}", "").Split('{')[0])
            .Any(start => start.Length > 3
                && words.TrimStart([.. "0123456789"]).StartsWith(start, StringComparison.OrdinalIgnoreCase));
}
