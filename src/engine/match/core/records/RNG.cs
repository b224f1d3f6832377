namespace ME;

public class RNG(int seed = 0)
{
    private readonly Rand rand = new(seed);

    public int GetSeed() => rand.getSeed();
    public void SetSeed(int seed) => rand.setSeed(seed);
    public int GetRand() => rand.Next() % 2147483646;
    public int GetRand(int max) => max == 0 ? 0 : rand.Next() % max;

    /// <summary>Both ends can be drawn.</summary>
    public int GetRand(int min, int max) => max == 0 ? 0 : rand.Next() % (max + 1 - min) + min;

    public double GetRand(double min, double max) => max == 0 ? 0 : rand.minMax((float)min, (float)max);
    public byte GetRandByteLessThan(byte value) => (byte)(value == 0 ? rand.Next() : rand.Next() % value);
    public float BellCurve(int draws) => rand.bellCurve(draws);
}
