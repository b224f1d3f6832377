using Newtonsoft.Json.Linq;
using Platform;
using Zavo;

namespace Desktop;

/// <summary>Somebody who presses everything, while the server fails now and then. "./bench walk" goes the long way.</summary>
public sealed class WalkScene : ClubScene
{
    private const int ShortWalk = 150;

    private RandomWalk walk = null!;

    public WalkScene() : this(ShortWalk, seed: 1) { }

    internal WalkScene(int presses, int seed)
    {
        Step("press whatever there is", driver =>
        {
            walk = new RandomWalk(driver, seed, LetServerFail, Errors);
            walk.Go(presses);
        });
        Step("nothing went wrong", driver =>
            driver.Expect(Errors.Count == 0, $"no error was logged, but: {string.Join("\n", Errors.Distinct().Take(20))}"));
        Step("the club is the server's", static driver =>
        {
            JObject kept = RandomWalk.Club(), stored = Download(driver);
            LeaveOutWhatIsNotShared(kept);
            LeaveOutWhatIsNotShared(stored);
            string[] differing = [.. Differences(kept, stored)];
            driver.Expect(differing.Length == 0, $"game and server agree, but: {string.Join("\n", differing)}");
        });
    }

    public IReadOnlyCollection<string> Visited => walk.Visited;

    private static void LeaveOutWhatIsNotShared(JObject club)
    {
        // The server keeps the language in which the club was founded; the game keeps the consent in another place.
        club.Remove("Language");
        club.Remove("GDPRRejectedData");
        // With a data pack, footballers have other names in the game.
        foreach (JToken offer in club["Spotlight"]!)
            ((JObject)offer).Remove("PlayerData");
    }

    private static JObject Download(Driver driver)
    {
        JObject? stored = null;
        Task<bool> asked = new AjaxRequest().PostAsyncZavo(
            [], AjaxRequest.DataTitles.serverRetrieveData, (reply, _) => stored = RandomWalk.Written(reply.Read<CustomerData>()));
        WaitForFrame(driver, () => asked.IsCompleted);
        return stored ?? throw new DriverException("The server doesn't tell the account.");
    }

    private static IEnumerable<string> Differences(JToken kept, JToken stored)
    {
        if (kept is JArray some && stored is JArray others)
        {
            (some, others) = (Sorted(some), Sorted(others));
            if (some.Count == others.Count)
                return some.Zip(others).SelectMany(static pair => Differences(pair.First, pair.Second));
            (kept, stored) = (some, others);
        }
        if (kept is JObject one && stored is JObject other)
            return one.Properties().Select(static part => part.Name).Union(other.Properties().Select(static part => part.Name))
                .SelectMany(name => Differences(one[name] ?? "nothing", other[name] ?? "nothing"));
        return JToken.DeepEquals(kept, stored) ? [] : [$"{kept.Path}: {Short(kept)}, but on the server {Short(stored)}"];
    }

    /// <summary>The game shows offers and collected players in an order of its own, and may note one twice.</summary>
    private static JArray Sorted(JArray list) =>
        [.. list.DistinctBy(static one => one.ToString()).OrderBy(static one => one.ToString(), StringComparer.Ordinal)];

    private static string Short(JToken value) =>
        value.ToString(Newtonsoft.Json.Formatting.None) is { Length: > 200 } words ? words[..200] : value.ToString();
}
