using static Zavo.ZavoConstants;

namespace Zavo;

/// <summary>The last results as coloured letters, the newest at the end.</summary>
public sealed class ResultStrip : Row
{
    private const int FormPlaces = 5;

    /// <summary>More places than the usual five stand closer together.</summary>
    public ResultStrip(int places = FormPlaces)
    {
        float width = places > FormPlaces ? 30 : 36;
        (Gap, Height) = (places > FormPlaces ? 4 : 8, 36);
        for (int i = 0; i < places; i++)
            AddChild(new Badge("") { Name = $"Result{i}", Width = width, Padding = 0 }.Hidden());
    }

    /// <summary>Matches that are still to be played have empty places before the others.</summary>
    public bool ShowsUnplayed { get; init; }

    public void SetClubsForm(List<MatchResult> results)
    {
        int unplayed = ShowsUnplayed ? Math.Max(0, Children.Count - results.Count) : 0;
        foreach ((int i, Badge place) in Children.Cast<Badge>().Index())
        {
            place.SetActive(i < unplayed + results.Count);
            if (i < unplayed)
                (place.Label.Value, place.Colour) = ("", Look.Line);
            else if (place.ActiveSelf)
                SetFixtureResult(place, results[i - unplayed]);
        }
    }

    private static void SetFixtureResult(Badge place, MatchResult result) =>
        (place.Label.Value, place.Colour) = (GetResultText(result), GetResultSprite(result));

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
