using Newtonsoft.Json.Linq;

namespace Server;

/// <summary>
/// What tactics may hold. The server keeps them as they come, so it takes nothing that the client can't read back.
/// </summary>
public static class TacticsForm
{
    private const int LongestList = 16;

    /// <summary>A number is the largest allowed, and a list shows one entry. Any field may be left out.</summary>
    private static readonly JObject Form = MakeForm();

    public static void Check(JObject tactics)
    {
        if (FirstMisfit(tactics, Form) is { } misfit)
            throw new Refusal($"These tactics can't be read at \"{misfit.Path}\".", Refusal.Unreadable);
    }

    private static JToken? FirstMisfit(JToken value, JToken? form) => (value, form) switch
    {
        (JObject fields, JObject) =>
            fields.Properties().Select(field => FirstMisfit(field.Value, form[field.Name])).FirstOrDefault(IsThere),
        (JArray { Count: <= LongestList } list, JArray) =>
            list.Select(entry => FirstMisfit(entry, form[0])).FirstOrDefault(IsThere),
        (JValue { Value: null, Parent: JArray }, JObject) when form["pos"] != null => null,
        (JValue { Value: bool }, JValue { Value: bool }) => null,
        (JValue { Value: long number }, JValue { Value: long most }) when number <= most && number >= Least(most) => null,
        (JValue { Value: long or double and > -1e9 and < 1e9 }, JValue { Value: double }) => null,
        _ => value,
    };

    private static bool IsThere(JToken? misfit) => misfit != null;

    private static long Least(long most) => most == byte.MaxValue ? 0 : int.MinValue;

    private static JObject MakeForm()
    {
        const long Small = byte.MaxValue, Whole = int.MaxValue;
        long[] numbers = [Whole];
        JObject instructions = Json.From(new
        {
            formationid = Small, plyrinst = numbers, ChemistryScores = numbers, playerRoles = new[] { new { value = Whole } },
            FormationGrid = new[] { new { pos = numbers, defaultInstructions = numbers } },
        });
        string[] flags =
            ["counterattack", "menbehindball", "playoffside", "sweeperKeeper", "tightmarking", "useplaymaker", "usetargetman"];
        string[] takers =
            ["captain", "penaltytaker", "deadballtakerleft", "deadballtakerright", "cornertakerleft", "cornertakerright"];
        string[] options =
        [
            "attackingstyle", "width", "mentality", "passingstyleid", "pressingid", "tacklingstyle", "tempoid", "workrateid",
            "formationFluidityid", "timewasting", "attforwards", "attmidfielders", "attwingers", "attbuildupplay", "backline",
            "creativity", .. takers,
        ];
        foreach (string flag in flags)
            instructions[flag] = false;
        foreach (string taker in takers)
            instructions[taker + "id"] = Whole;
        foreach (string option in options)
            instructions[option] = Json.From(new { value = Small });
        return Json.From(new { inst = instructions, lineUp = numbers, time = 0.0, pending = false, ready = false });
    }
}
