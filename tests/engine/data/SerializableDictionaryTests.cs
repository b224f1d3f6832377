/*
 * Compares SerializableDictionary with the rules of an ordinary map and pins down what is its own:
 * the order of its entries and the version that guards a walk. The order follows the slots in
 * which entries are stored, and removed slots are used again. The last test covers ESI, which
 * stores values of several kinds under text keys and reads them back through a getter for each
 * kind.
 */
namespace Engine.Tests.Data;

public sealed class SerializableDictionaryTests
{
    /// <summary>
    /// Freed places are used again in reverse order. After -10 -30, key 40 goes where 30 was and 50
    /// where 10 was, which gives 50 20 40. Places still free are skipped in a walk.
    /// </summary>
    [Theory]
    [InlineData("+10 +20 +30 -20 +40", "10 40 30")]
    [InlineData("+10 +20 +30 -10 -30 +40 +50", "50 20 40")]
    [InlineData("+10 +20 +30 -20 -30", "10")]
    [InlineData("+3 +2 +1 +9 +8 +7 +6 +5 -1 +4", "3 2 4 9 8 7 6 5")]
    public void A_new_key_takes_the_place_freed_last(string steps, string order)
    {
        var map = new SerializableDictionary<int, string>();
        foreach (string step in steps.Split(' '))
        {
            int key = int.Parse(step[1..]);
            if (step[0] == '+')
                map.Add(key, $"v{key}");
            else
                Assert.True(map.Remove(key));
        }

        Assert.Equal(order, string.Join(' ', map.Keys));
        Assert.Equal(map.Keys.Select(key => $"v{key}"), map.Values);
        Assert.Equal(map.Keys, map.Select(pair => pair.Key));
    }

    [Fact]
    public void It_holds_what_an_ordinary_map_holds_after_thousands_of_changes()
    {
        // The fixed seed repeats the same changes on a rerun. With 1400 possible keys for 20,000
        // steps, many steps overwrite or remove existing entries, and negative keys bring negative
        // hash codes.
        var chance = new Random(5);
        var map = new SerializableDictionary<int, int>();
        var ordinary = new Dictionary<int, int>();
        for (int i = 0; i < 20_000; i++)
        {
            int key = chance.Next(-700, 700);
            if (chance.Next(5) < 2)
                Assert.Equal(ordinary.Remove(key), map.Remove(key));
            else
                ordinary[key] = map[key] = i;
            // Clearing midway also tests that a map filled once before can be filled again.
            if (i == 9_000)
            {
                map.Clear();
                ordinary.Clear();
            }
        }

        Assert.Equal(ordinary.Count, map.Count);
        Assert.Equal(ordinary.OrderBy(pair => pair.Key), map.OrderBy(pair => pair.Key));
        Assert.All(ordinary.Keys, key => Assert.Equal(ordinary[key], map[key]));
    }

    [Fact]
    public void Wrong_use_is_refused_and_changes_nothing()
    {
        var map = new SerializableDictionary<int, int> { { 1, 1 }, { 7, 2 }, { 3, 3 } };
        SerializableDictionary<int, int>.Enumerator walk = map.GetEnumerator();

        Assert.Equal("Key already exists: 7", Assert.Throws<ArgumentException>(() => map.Add(7, 9)).Message);
        Assert.Equal("9", Assert.Throws<KeyNotFoundException>(() => map[9]).Message);
        Assert.Equal(-1, map[9, -1]);
        // The walk began at version 3, after three additions. It can still move because the
        // refused Add and the failed reads did not change the version.
        Assert.True(walk.MoveNext());

        // Overwriting a value counts as a change even though no key is added, so the walk ends
        // with an exception.
        map[7] = 5;

        Assert.Equal("Enumerator version 3 != Dictionary version 4",
            Assert.Throws<InvalidOperationException>(() => walk.MoveNext()).Message);
        Assert.Throws<ArgumentNullException>(() => new ESI().ContainsKey(null!));
    }

    [Fact]
    public void State_information_reads_back_by_kind_and_keeps_codes_as_numbers()
    {
        var info = new ESI();
        info.Set("side", TeamID.AWAY);
        info.Set("speed", 12.5f);
        info.Set("from", new v3d(1, 2, 3));
        // Set replaces the value of an existing key, while Add refuses it below.
        info.Set("speed", 13f);

        Assert.Equal(1, info.GetInt("side"));
        Assert.Equal(13, info.GetFloat("speed"));
        Assert.Equal(2, info.GetVec("from").vy);
        Assert.Equal(4, info.GetInt("missing", 4));
        Assert.Throws<ArgumentException>(() => info.Add("speed", 1f));
    }
}
