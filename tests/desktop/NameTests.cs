/*
 * Compares the names that the source code asks for with those the game registers. The constructor
 * registers the content; each test then gathers names from the registries and patterns from
 * NamesInCode, and AreAllIn looks for a registered name to fit each pattern. Dialogs and pictures
 * are found by their enumerators through Mentions, since they are not passed as plain texts.
 */
using System.Text.RegularExpressions;
using Desktop;
using Platform;
using Zavo;

/// <summary>Pages, pictures, sounds and scenes are asked for by name, and a name that nobody registered gives nothing.</summary>
public sealed class NameTests
{
    /// <summary>What is named by a menu, a step or an event that nothing in the game brings about.</summary>
    private static readonly string[] neverAskedFor =
    [
        "Modals/ApplyConsumableModal", "Modals/RewardPackModal", "UI/MatchSkipOverlay", "UI/PlayerStatsScreen",
    ];

    public NameTests() => GameStart.RegisterContent();

    /// <summary>
    /// Names registered later come from the code as patterns too and are searched as if they were
    /// names. That works because ".+" in an asked pattern also fits the characters ".+" in a
    /// registered one.
    /// </summary>
    [Fact]
    public void Every_resource_that_is_loaded_is_registered() => AreAllIn(
        Resources.Names.Concat(RegisteredLater(@"Resources\.Register")),
        NamesInCode.PassedTo(@"Resources\.Load", @"Resources\.LoadAsync", @"Resources\.Instantiate"), atLeast: 120);

    [Fact]
    public void Every_scene_that_is_loaded_is_registered() => AreAllIn(
        Scenes.Names.Concat(RegisteredLater(@"Scenes\.Register")),
        NamesInCode.PassedTo(@"Scenes\.Load"), atLeast: 5);

    [Fact]
    public void Every_page_that_is_opened_is_registered() => AreAllIn(
        Resources.Names.Concat(PagesOf(ShopScreenGroup.Create())),
        [
            .. from page in NamesInCode.PassedTo("ChangeScreen")
               select ($"{UIConstants.ScreenResourcePath}{page.Pattern}Screen", page.File),
        ], atLeast: 40);

    /// <summary>
    /// A closing brace at the start of a line ends a type, so each file is cut there, and a request
    /// that is never created can be left out without losing the other types of its file.
    /// </summary>
    [Fact]
    public void Every_dialog_that_is_named_is_registered() => AreAllIn(Resources.Names,
    [
        .. from source in NamesInCode.Sources
           from type in source.Text.Split("\n}\n")
           where !IsRequestThatNobodyRaises(type)
           from use in Mentions((source.File, type), "Modal")
           select ($"{UIConstants.ModalResourcePath}{use.Name}Modal", use.File),
    ], atLeast: 150);

    /// <summary>
    /// The file that maps the kinds to keys is left out, as it mentions them without asking for a
    /// picture. A key alone is not enough: at least one character must follow it.
    /// </summary>
    [Fact]
    public void Every_kind_of_picture_that_is_asked_for_is_drawn() => AreAllIn(Resources.Names,
    [
        .. from source in NamesInCode.Sources
           where source.File != "AddressableData.cs"
           from use in Mentions(source, "AddressableSpriteType")
           let key = AddressableData.GetKeyByType(Enum.Parse<AddressableData.AddressableSpriteType>(use.Name))
           select (Regex.Escape(key) + ".+", use.File),
    ], atLeast: 30);

    private static void AreAllIn(
        IEnumerable<string> registered, IReadOnlyCollection<(string Pattern, string File)> named, int atLeast)
    {
        // If the reading of the source broke and found nothing, nothing would be missing either;
        // the lower bound keeps that from passing.
        Assert.True(named.Count >= atLeast, $"Only {named.Count} names were found in the code; is it read rightly?");
        // With one name to a line, ^ and $ hold the pattern to a whole name, and since a dot
        // doesn't match a line break, ".+" can't run on into the next.
        string all = string.Join('\n', registered);
        string missing = string.Join('\n', from name in named
                                           where !neverAskedFor.Contains(name.Pattern)
                                           where !Regex.IsMatch(all, $"^{name.Pattern}$", RegexOptions.Multiline)
                                           select $"{name.Pattern} in {name.File}");
        Assert.True(missing == "", $"Not registered:\n{missing}");
    }

    /// <summary>A window and a match register some themselves, just before they load them.</summary>
    private static IEnumerable<string> RegisteredLater(string register) =>
        NamesInCode.PassedTo(register).Select(static name => name.Pattern);

    /// <summary>
    /// Skips whatever follows RequiredModalIDs on the same line, longer words that merely end in
    /// the kind, and the enumerator None.
    /// </summary>
    private static IEnumerable<(string Name, string File)> Mentions((string File, string Text) source, string kind) =>
        from Match use in Regex.Matches(source.Text, $@"(?<!RequiredModalIDs.*)(?<!\w){kind}\.([A-Z]\w+)")
        where use.Groups[1].Value != "None"
        select (use.Groups[1].Value, source.File);

    /// <summary>
    /// True if the text declares a class ending in Opts and no source file holds a "new" of it. A
    /// text without such a class is never left out.
    /// </summary>
    private static bool IsRequestThatNobodyRaises(string text) =>
        Regex.Match(text, @"class (\w+Opts)\b") is { Success: true } request
            && !NamesInCode.Sources.Any(source => Regex.IsMatch(source.Text, $@"new {request.Groups[1].Value}\("));

    /// <summary>
    /// Children without a BaseScreenUI are not pages and would add names that can't be opened.
    /// </summary>
    private static IEnumerable<string> PagesOf(SceneObject group) =>
        group.Children.Where(static page => page.Get<BaseScreenUI>() != null)
            .Select(static page => $"{UIConstants.ScreenResourcePath}{page.Name}Screen");
}
