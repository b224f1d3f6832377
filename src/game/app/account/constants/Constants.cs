namespace Zavo;

/// <summary>Values that requests, texts, dates and pages share.</summary>
public static class Constants
{
    public const string ASSET_BUNDLE_BUILD_TYPE = "Android";
    public const string AuthType = "Firebase";
    public const string MATCH_SCENE = "Match";
    public const string GOOGLE_PLAY_LINK_PREFIX = "market://details?id=";
    public const string BUTTON_ON_COLOUR = "009D05FF";
    public const string BUTTON_OFF_COLOUR = "8B0000FF";
    public const string SHOP_BATTLEPASS_PREMIUM = "qev_seasonpass";
    public const string SHOP_BATTLEPASS_LEVELBOOST = "vorn_seasonpass_levelupgrade";
    public const string SHOP_ITEM_TYPE_CASH = "Cash";
    public const string SHOP_ITEM_TYPE_CREDITS = "Credits";

    public const string PREF_LANG = "PrefLang";
    public const string PREFS_CURRENCY = "prefcurrency";
    public const string PREFS_LOCAL_PLATFORM_CID = "prefscid";
    public const string PREFS_LOCAL_PLATFORM_USERNAME = "prefusername";
    public const string PREFS_LOGIN_ATTEMPT_DECLINED = "prefsloginattemptdeclined";
    public const string PREFS_PROMO_ADS_TRACKER = "prefpromoadverts";
    public const string RATE_DONT_SHOW_STATUS_KEY = "RATE_DONT_SHOW_STATUS";
    public const string PREFS_HIGHLIGHT_MODE = "HighlightMode_1.0.5";
    public const string PREFS_HIGHLIGHT_VIEW = "HighlightViewSetting";
    public const string PREFS_MATCH_VIEW = "MatchViewSetting";
    public const string PREFS_MATCH_SPEED = "MatchSpeed";
    public const string PREFS_REPLAYS_ENABLED = "ReplayEnabledSetting";
    public const string PREFS_MATCH_CAMERA_MODE = "MatchCameraModeSetting";
    public const string PREFS_MATCH_QUICK_GOALS = "MatchQuickGoals";
    public const string PREFS_MATCH_QUICK_REPLAYS = "MatchQuickReplays";

    public const string UploadDatapack = "v1/UploadDatapack";
    public const string RetrieveDatapackList = "v1/RetrieveDatapackList";
    public const string SearchDatapacks = "v1/SearchDatapacks";
    public const string SaveDatapackUrl = "SaveDatapackUrl";

    /// <summary>The origin of every time of the server, which counts milliseconds from here.</summary>
    public static readonly DateTime UnixEpochTime = DateTime.UnixEpoch;

    public static readonly bool ZULU_MODE;

    /// <summary>Raised once the chosen language has been read; dates are then written in their translated form.</summary>
    public static bool usingRTL { get; set; }

    /// <summary>Language code to the language's own name.</summary>
    public static readonly IReadOnlyDictionary<string, string> AVAILABLE_LANGUAGES = new OrderedDictionary<string, string>
    {
        ["en_EN"] = "English",
        ["es_ES"] = "Español",
        ["fr_FR"] = "Français",
        ["de_DE"] = "Deutsch",
        ["id_ID"] = "Indonesian",
        ["it_IT"] = "Italiano",
        ["ms_MY"] = "Malay",
        ["pt_BR"] = "Português",
        ["tr_TR"] = "Türkçe",
        ["th_TH"] = "ภาษาไทย",
    };

    /// <summary>The machine's language, by its English name, to the code that the game starts with.</summary>
    public static readonly IReadOnlyDictionary<string, string> DEFAULT_LANGUAGE = new Dictionary<string, string>
    {
        ["Spanish"] = "es_ES",
        ["French"] = "fr_FR",
        ["German"] = "de_DE",
        ["Indonesian"] = "id_ID",
        ["Italian"] = "it_IT",
        ["Portuguese"] = "pt_BR",
        ["Turkish"] = "tr_TR",
        ["Thai"] = "th_TH",
    };

    public static readonly IReadOnlyDictionary<int, string> instructionMentalityStrings = new Dictionary<int, string>
    {
        [1] = "inst-mentality-1",
        [2] = "inst-defensive",
        [3] = "qev-normal-mentality",
        [4] = "qev-attacking-mentality",
        [5] = "inst-mentality-5",
    };

    /// <summary>The address of the data-pack service; without one, data packs are not on offer.</summary>
    public static string DATAPACK_ADDRESS =>
        Settings.GetText("dataPackAddress") is { Length: > 0 } set ? set : AjaxRequest.ServerAddress;
}
