/*
 * Holds the fixed names of scene objects, the path prefixes of menu resources, the pages of each
 * group and the translation keys of player attributes. The attribute lists are matched by
 * position, so their order is part of their meaning. Only the Shop group has an entry in the group
 * table; indexing it with another group throws, so use TryGetValue where the group may vary.
 */
namespace Zavo;

/// <summary>The names by which pages, dialogs and their parts are found.</summary>
public static partial class UIConstants
{
    public const string CameraAnchor = "CameraAnchor";
    /// <summary>
    /// Inside this class the bare name ZavoController means this string, not the type.
    /// </summary>
    public const string ZavoController = "ZavoController";
    public const string GameCanvas = "GameCanvas";
    public const string OverlayCanvas = "OverlayCanvas";
    public const string ModalPanel = "ModalPanel";
    public const string BackgroundCanvas = "BackgroundCanvas";
    /// <summary>
    /// The value differs from the constant's name.
    /// </summary>
    public const string LoadingCanvas = "MatchLoadingCanvas";
    public const string Toast = "Toast";
    public const string Screens = "Screens";
    public const string ModalOverlay = "ModalOverlay";
    public const string TopBar = "TopBar";
    public const string BottomBar = "BottomBar";

    /// <summary>
    /// The prefixes end in a slash because Templates appends the member name directly.
    /// </summary>
    public const string ScreenResourcePath = "Screens/";
    public const string ScreenGroupResourcePath = "ScreenGroups/";
    public const string ModalResourcePath = "Modals/";
    public const string CutscenePrefabPath = "CutscenePrefabs/";

    /// <summary>A page belongs to a group only through this table.</summary>
    public static readonly IReadOnlyDictionary<ScreenGroups, IReadOnlyList<Screen>> ScreenGroupContainers =
        new Dictionary<ScreenGroups, IReadOnlyList<Screen>>
        {
            [ScreenGroups.Shop] =
                [Screen.Pack, Screen.Coins, Screen.Cash, Screen.ClubItems, Screen.Spotlight, Screen.ShopHome],
        };

    /// <summary>
    /// Not the same as DefaultPlayerAttributes: finishing stands in for shooting, and the order
    /// differs.
    /// </summary>
    public static readonly IReadOnlyList<string> PlayerCardAttributes =
        ["attr-tackling", "attr-passing", "attr-strength", "attr-finishing", "attr-pace", "attr-dribbling"];

    /// <summary>
    /// Same order as DefaultPlayerAttributes, so index 3 is dribbling in both.
    /// </summary>
    public static readonly IReadOnlyList<string> AbbrieviatedAttributes =
    [
        "qev-attribute-tac-abr", "qev-attribute-sho-abr", "qev-attribute-pas-abr",
        "qev-attribute-dri-abr", "qev-attribute-str-abr", "qev-attribute-pac-abr",
    ];

    /// <summary>
    /// Matches the first six entries of GKPlayerAttributes; the seventh, saving penalties, has no
    /// short form, so index 6 is out of range here.
    /// </summary>
    public static readonly IReadOnlyList<string> AbbrieviatedAttributesGK =
    [
        "qev-attribute-com-abr", "qev-attribute-dis-abr", "qev-attribute-han-abr",
        "qev-attribute-one-abr", "qev-attribute-sto-abr", "qev-attribute-pos-abr",
    ];

    /// <summary>
    /// Makes a new list on each call, so a caller may change its own.
    /// </summary>
    public static List<string> DefaultPlayerAttributes() =>
        ["attr-tackling", "attr-shooting", "attr-passing", "attr-dribbling", "attr-strength", "attr-pace"];

    public static List<string> GKPlayerAttributes() =>
    [
        "attr-commandOfArea", "qev-distribution", "attr-handling", "attr-oneOnOnes",
        "attr-shotStopping", "attr-positioning", "attr-savingPenalties",
    ];
}
