/*
 * Pins down the random generator on which repeatable matches rest: its sequence, the results of
 * its operations and the number of draws each one takes. A draw depends only on the seed left by
 * the one before, so comparing seeds shows whether two generators are in step. An extra draw
 * anywhere would shift everything drawn after it.
 */
namespace Engine.Tests.Foundation;

public class DeterministicRandomTests
{
    /// <summary>
    /// Each draw is the last one times 16807, modulo 2^31 - 1. Zero would stay zero for good, so
    /// after drawing 0 the generator goes on with 1.
    /// </summary>
    [Theory]
    [InlineData(1, new[] { 16807, 282475249, 1622650073, 984943658, 1144108930 })]
    [InlineData(0, new[] { 0, 1, 16807, 282475249 })]
    public void Draws_follow_the_known_sequence(int seed, int[] expected)
    {
        DeterministicRandom chance = new(seed);
        Assert.Equal(expected, expected.Select(_ => chance.Next()).ToArray());
    }

    [Fact]
    public void The_ten_thousandth_draw_is_the_published_one()
    {
        DeterministicRandom chance = new(1);
        for (int i = 1; i < 10000; i++)
            chance.Next();
        Assert.Equal(1043618065, chance.Next());
    }

    /// <summary>
    /// The first draw from seed 1 is 16807, which explains the results: 16807 modulo 10 is 7, and
    /// modulo 5 it is 2, which picks 12. An empty list costs no draw, but Int(0) does.
    /// </summary>
    public static TheoryData<string, Action<DeterministicRandom>, int> Prices => new()
    {
        { "Int of nothing", chance => Assert.Equal(16807, chance.Int(0)), 1 },
        { "Int of -1", chance => Assert.Equal(0, chance.Int(-1)), 1 },
        { "Int", chance => Assert.Equal(7, chance.Int(10)), 1 },
        { "Float", chance => Assert.Equal(0.016807f, chance.Float()), 1 },
        { "Toss", chance => Assert.Equal(1, chance.Toss(0.02f)), 1 },
        { "empty list", chance => Assert.Equal(0, chance.list(new List<int>())), 0 },
        { "empty list of texts", chance => Assert.Equal("", chance.list(new List<string>())), 0 },
        { "list", chance => Assert.Equal(12, chance.list([10, 11, 12, 13, 14])), 1 },
        { "bellCurve", chance => Assert.InRange(chance.bellCurve(4), -0.5f, 0.5f), 4 },
        { "randXY", chance => Assert.Equal(3, v3d.length(chance.randXY(3)), 5), 1 },
        { "randPointInMesh", chance => chance.randPointInMesh([new(0, 0), new(0, 1), new(1, 0), new(1, 1)], 4), 3 },
    };

    [Theory]
    [MemberData(nameof(Prices))]
    public void Every_operation_takes_its_number_of_draws(string name, Action<DeterministicRandom> operation, int draws)
    {
        DeterministicRandom chance = new(1);
        DeterministicRandom counter = new(1);
        operation(chance);
        for (int i = 0; i < draws; i++)
            counter.Next();
        Assert.True(counter.seed == chance.seed, name);
    }

    [Fact]
    public void The_noise_of_a_match_does_not_repeat_its_chance()
    {
        DeterministicRandom match = new(512);
        DeterministicRandom noise = new(DeterministicRandoms.NoiseSeed(512));
        int[] drawn = Enumerable.Range(0, 1000).Select(_ => match.Next()).ToArray();
        // If the noise began with a number from the match's sequence, it would repeat that
        // sequence from there on.
        Assert.DoesNotContain(noise.Next(), drawn);
        Assert.Equal(710702052, DeterministicRandoms.NoiseSeed(512));
        Assert.InRange(DeterministicRandoms.NoiseSeed(-3), 1, DeterministicRandom.m - 1);
    }
}
