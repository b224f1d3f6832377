using System.Text.RegularExpressions;

namespace Zavo;

/// <summary>What the pages and dialogs have in common that are still to come.</summary>
internal static partial class ComingSoon
{
    /// <summary>In the user's language where there is a word for it, else as the page is called.</summary>
    public static string NameOf(string page)
    {
        string key = "page-name-" + page.ToLowerInvariant();
        return Translation.HasText(key) ? Translation.GetText(key) : WordStart().Replace(page, " $1");
    }

    public static Column Notice() => new()
    {
        Name = "Notice", Gap = 24, ContentAnchor = Anchor.TopCentre, Margin = (0, 24),
        Content =
        [
            new Disc(Icons.Clock, Look.Quiet, 112),
            new Text(Translation.GetText("page-not-there-yet"), Look.Body with { Colour = Look.Quiet })
            {
                Name = "ContentText", Align = 0.5f, MaxLines = 3,
            },
        ],
    };

    [GeneratedRegex("(?<=[a-z])([A-Z])")]
    private static partial Regex WordStart();
}
