/*
 * Tallies positions by the third that PitchAreaCalculator gives them, and returns the tallies as
 * counts or percentages, ordered by rising x.
 */
namespace ME;

/// <summary>Counts places by the third of the pitch they lie in.</summary>
public class ThirdData
{
    public int leftThird, centerThird, rightThird;

    public void AddPosition(Vector3 position)
    {
        switch (PitchAreaCalculator.GetPitchThird(position))
        {
            case 1: leftThird++; break;
            case 2: centerThird++; break;
            default: rightThird++; break;
        }
    }

    public int GetTotalData() => leftThird + centerThird + rightThird;
    public float[] GetThirdData() => [leftThird, centerThird, rightThird];

    public float[] GetThirdPercentages()
    {
        // With no positions the divisor is 1 instead of 0, giving zeros rather than NaN. Counts of
        // 1, 1 and 2 give 25, 25 and 50.
        float total = MathF.Max(GetTotalData(), 1f);
        return [leftThird / total * 100f, centerThird / total * 100f, rightThird / total * 100f];
    }
}
