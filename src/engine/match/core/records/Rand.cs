namespace ME;

/// <summary>A small generator of its own for presentation. The match never draws here.</summary>
public class Rand(int seed)
{
    private const int a = 16807, m = 2147483647, q = 127773, r = 2836;

    private int seed = seed;
    /// <summary>Stands in for the draws of seed 0, which would give 0 for ever.</summary>
    private int frig;

    public int getSeed() => seed;
    public void setSeed(int value) => seed = value;

    public int Next()
    {
        seed = a * (seed % q) - r * (seed / q);
        if (seed < 0)
            seed += m;
        else if (seed == 0)
            seed = frig++;
        return seed;
    }

    public int Int(int max)
    {
        int draw = Next();
        return max switch { -1 => 0, 0 => draw, _ => draw % max };
    }

    public float Float() => Next() % 999999 / 1000000f;
    public float minMax(float min, float max) => min + Float() * (max - min);
    public float minMax(cRange range) => minMax(range.min, range.max);
    public int Toss(float chance) => Float() < chance ? 1 : -1;
    public T? list<T>(IReadOnlyList<T> values) => values.Count == 0 ? default : values[Next() % values.Count];

    public float bellCurve(int draws)
    {
        float sum = 0f;
        for (int i = 0; i < draws; i++)
            sum += Float();
        return sum / draws - 0.5f;
    }
}
