using System.Globalization;

namespace Zavo;

/// <summary>One figure of two players, whose bars share the width between them.</summary>
public sealed class StatisticsRow : Component
{
    private readonly Text statOneText, statTwoText, statNameText;
    private readonly Image player1Img, player2Img;

    private StatisticsRow(out Widget row) => row = new Column
    {
        Gap = 8,
        Content =
        [
            new Row
            {
                Content =
                [
                    new Text("", Look.BodyStrong with { Figures = true }) { Name = "P1StatVal", Width = 96 }.As(out statOneText),
                    new Text("", Look.Small) { Name = "StatName", Grow = 1, Align = 0.5f }.As(out statNameText),
                    new Text("", Look.BodyStrong with { Figures = true })
                    {
                        Name = "P2StatVal", Width = 96, Align = 1,
                    }.As(out statTwoText),
                ],
            },
            new Widget
            {
                Name = "StatBars", Height = 12,
                Content =
                [
                    new Image { Name = "Player1", Colour = Look.Accent, Corner = 6 }.As(out player1Img),
                    new Image { Name = "Player2", TurnDegrees = 180, Colour = Look.Information, Corner = 6 }.As(out player2Img),
                ],
            },
        ],
    };

    public static Widget Create(out StatisticsRow behaviour)
    {
        behaviour = new StatisticsRow(out Widget row);
        return behaviour.On(row);
    }

    public void InitStatBar(float statOne, float statTwo, string statName)
    {
        statNameText.Value = statName;
        statOneText.Value = statOne.ToString(CultureInfo.InvariantCulture);
        statTwoText.Value = statTwo.ToString(CultureInfo.InvariantCulture);
        InitBarValue(statOne, statTwo);
    }

    public void InitBarValue(float statOne, float statTwo)
    {
        StartRoutine(MoveBar(player1Img, statOne / (statOne + statTwo)));
        StartRoutine(MoveBar(player2Img, statTwo / (statOne + statTwo)));
    }

    /// <summary>From the middle to its share, the slower the smaller it is. Two zeros have none and stay.</summary>
    private static IEnumerable<Wait> MoveBar(Image bar, float target)
    {
        bar.FillAmount = 0.5f;
        float speed = target > 0 ? target : 1;
        while (bar.FillAmount < target && target > 0.5f)
        {
            bar.FillAmount += speed * Clock.Delta;
            yield return Wait.NextFrame;
        }
        while (bar.FillAmount > target && target < 0.5f)
        {
            bar.FillAmount = MathF.Max(0, bar.FillAmount - speed * Clock.Delta);
            yield return Wait.NextFrame;
        }
    }
}
