/*
 * Shows results as a row of badges that are all made, hidden, in the constructor. SetClubsForm
 * then fills them from the left and hides the rest, so the same strip can be used again for
 * another club.
 */
using static Zavo.ZavoConstants;

namespace Zavo;

/// <summary>The last results as coloured letters. Places without a result stay empty.</summary>
public sealed class ResultStrip : Row
{
    private const int FormPlaces = 5;

    /// <summary>More places than the usual five stand closer together.</summary>
    public ResultStrip(int places = FormPlaces)
    {
        // Five places take 5 x 36 + 4 x 8 = 212; ten take 10 x 30 + 9 x 4 = 336, where the usual
        // sizes would need 432.
        float width = places > FormPlaces ? 30 : 36;
        (Gap, Height) = (places > FormPlaces ? 4 : 8, 36);
        for (int i = 0; i < places; i++)
            AddChild(new Badge("") { Name = $"Result{i}", Width = width, Padding = 0 }.Hidden());
    }

    public void SetClubsForm(List<MatchResult> results)
    {
        // Results beyond the last place are dropped. The cast throws if a child other than a Badge
        // is ever added.
        foreach ((int i, Badge place) in Children.Cast<Badge>().Index())
        {
            if (i < results.Count)
                SetFixtureResult(place, results[i]);
            else
                place.SetActive(false);
        }
    }

    private static void SetFixtureResult(Badge place, MatchResult result)
    {
        (place.Label.Value, place.Colour) = (GetResultText(result), GetResultSprite(result));
        place.SetActive(true);
    }

    /// <summary>
    /// Whatever is neither won nor lost gets the letter for a draw; GetResultSprite has the same
    /// default, so letter and colour agree.
    /// </summary>
    private static string GetResultText(MatchResult result) => Translation.GetText(result switch
    {
        MatchResult.Win => "zavo-w",
        MatchResult.Lose => "l",
        _ => "d",
    });

    private static Colour GetResultSprite(MatchResult result) => result switch
    {
        MatchResult.Win => Look.Good,
        MatchResult.Lose => Look.Bad,
        _ => Look.Premium,
    };
}
