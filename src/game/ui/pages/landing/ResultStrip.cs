using static Zavo.ZavoConstants;

namespace Zavo;

/// <summary>The last results as coloured letters. Places without a result stay empty.</summary>
public sealed class ResultStrip : Row
{
    private const int Places = 5;

    public ResultStrip()
    {
        (Gap, Height) = (8, 36);
        for (int i = 0; i < Places; i++)
            AddChild(new Badge("") { Name = $"Result{i}", Width = 36, Padding = 0 }.Hidden());
    }

    public void Show(List<MatchResult> results)
    {
        for (int i = 0; i < Math.Min(Places, results.Count); i++)
            SetFixtureResult((Badge)Children[i], results[i]);
    }

    private static void SetFixtureResult(Badge place, MatchResult result)
    {
        (string key, place.Colour) = result switch
        {
            MatchResult.Win => ("zavo-w", Look.Good),
            MatchResult.Lose => ("l", Look.Bad),
            _ => ("d", Look.Quiet),
        };
        place.Label.Value = Translation.GetText(key);
        place.SetActive(true);
    }
}
