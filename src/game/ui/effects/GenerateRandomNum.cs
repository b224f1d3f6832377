using System.Globalization;

namespace Zavo;

/// <summary>A number that flickers between a player's present value and the highest it could become.</summary>
public sealed class GenerateRandomNum : Component
{
    private const int Highest = 95;

    private int currentStat;

    public required Text text { get; init; }
    public required Text currentStatText { get; init; }

    protected override void OnStart() => currentStat = int.Parse(currentStatText.Value, CultureInfo.InvariantCulture);

    protected override void OnUpdate() =>
        text.Value = $"{(currentStat < Highest ? Chance.Range(currentStat, Highest) : currentStat)}";
}
