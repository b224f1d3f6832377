/*
 * Collects the answers to one key's presses and prints them as table rows under Heading. Add files
 * each answer with whether the stick was held; the public Print then splits the presses by that
 * flag and gives each group to the private Print, which works out the shares, the median and the
 * tally of first signs.
 */
using Platform;

namespace Desktop;

/// <summary>The presses of one key, and what one saw of them.</summary>
internal sealed class KeyRecord(string name, PadButton button)
{
    private const float AtOnce = 0.3f, Soon = 0.5f;

    private readonly List<(bool IsStickHeld, KeyAnswer Answer)> presses = [];

    public PadButton Button => button;

    public int Count => presses.Count;

    public static string Heading =>
        $"{"",-22}{"stick",-7}{"presses",8}{"0.3 s",7}{"0.5 s",7}{"median",8}{"done 0.5 s",12}{"at all",8}   what was seen first";

    public void Add(bool isStickHeld, KeyAnswer answer) => presses.Add((isStickHeld, answer));

    public void Print()
    {
        foreach (bool isStickHeld in (ReadOnlySpan<bool>)[true, false])
            Print(isStickHeld ? "held" : "free",
                [.. presses.Where(press => press.IsStickHeld == isStickHeld).Select(press => press.Answer)]);
    }

    private void Print(string stick, List<KeyAnswer> answers)
    {
        // Leaves out the row of an empty group, for which the median and the shares would have
        // nothing to work on.
        if (answers.Count == 0)
            return;
        IEnumerable<string> seen = answers.GroupBy(answer => answer.What).OrderByDescending(kind => kind.Count())
            .Select(kind => $"{kind.Count()} {kind.Key}");
        // Never is infinite and sorts last: with two of four answers unseen, index 2 already holds
        // infinity, and the row says "never".
        float median = answers.Select(answer => answer.SeenAfter).Order().ElementAt(answers.Count / 2);
        Console.WriteLine($"{name,-22}{stick,-7}{answers.Count,8}{Share(answer => answer.SeenAfter <= AtOnce),7}"
            + $"{Share(answer => answer.SeenAfter <= Soon),7}{(median < 9 ? $"{median * 1000:0} ms" : "never"),8}"
            + $"{Share(answer => answer.DoneAfter <= Soon),12}{Share(answer => answer.DoneAfter < 9),8}   {string.Join(", ", seen)}");

        string Share(Func<KeyAnswer, bool> isSo) => $"{100f * answers.Count(isSo) / answers.Count:0} %";
    }
}
