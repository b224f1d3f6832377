namespace ME.Data;

/// <summary>A settled list, kept though most of it has no reader. The engine's tactics are in <see cref="Tactics"/>.</summary>
public static class MatchdayConstants
{
    public const int PLATFORM_TYPE = 1;
    public const bool IS_DESKTOP = false;
    public const string MATCH_SCENE = "Match";
    public const string MATCH_NIGHT_SCENE = "MatchNight";

    public const string PREFS_MATCH_CAMERA_MODE = "MatchCameraModeSetting";
    public const string PREFS_MATCH_SPEED = "MatchSpeed";
    public const string PREFS_HIGHLIGHT_MODE = "HighlightMode_1.0.5";
    public const string PREFS_LAST_HIGHLIGHT_MODE = "LastHighlightMode_1.0.5";
    public const string PREFS_MATCH_VIEW = "MatchViewSetting";
    public const string PREFS_HIGHLIGHT_VIEW = "HighlightViewSetting";
    public const string PREFS_REPLAYS_ENABLED = "ReplayEnabledSetting";
    public const string PREFS_MATCH_QUICK_GOALS = "MatchQuickGoals";
    public const string PREFS_MATCH_QUICK_REPLAYS = "MatchQuickReplays";
    public const string PREFS_LOCAL_PLATFORM_USERNAME = "prefusername";
    public const string PREFS_SHOW_PLAYER_NAMES = "ShowPlayerNames";
    public const string PREFS_SHOW_FITNESS = "ShowPlayerFitness";
    public const string PREFS_MATCH_CAMERA_ZOOM_LEVEL = "MatchZoomLevel";
    public const string HAS_ACCEPTED_TARGETTED_ADS = "hasacceptedtargetedadsnew";

    public const byte CONST_COMPETITION_TYPE_LEAGUE = 2;
    public const byte CONST_COMPETITION_TYPE_CUP = 3;
    public const byte CONST_COMPETITION_TYPE_CONTINENTAL = 4;
    public const byte CONST_COMPETITION_TYPE_FRIENDLY = 5;
    public const byte CONST_COMPETITION_TYPE_PROMOTION_PLAYOFF = 7;
    public const byte CONST_COMPETITION_TYPE_RELEGATION_PLAYOFF = 8;

    public const byte CHANCE_GOAL = 0;
    public const byte CHANCE_SAVED = 1;
    public const byte CHANCE_MISSED = 2;
    public const byte OG_PLAYER_INDEX_MODIFIER = 100;
    public const byte CONST_GOALTYPE_OPENPLAY = 0;
    public const byte CONST_GOALTYPE_PENALTY = 1;
    public const byte CONST_GOALTYPE_OWNGOAL = 4;

    public const byte CONST_TEAM_PICK_STRONGEST = 0;
    public const byte CONST_TEAM_AIM_WIN = 1;
    public const byte CONST_LOW_MORAL = 5;
    public const byte CONST_TRAINING_MAX_INJURIES_PER_CLUB = 5;

    public const byte CONST_TACTICS_FORWARDS_MIXED = 1;
    public const byte CONST_TACTICS_FORWARDS_WORK_INTO_BOX = 2;
    public const byte CONST_TACTICS_FORWARDS_SHOOT_ON_SIGHT = 3;
    public const byte CONST_TACTICS_ATTACKINGSTYLE_MIXED = 1;
    public const byte CONST_TACTICS_ATTACKINGSTYLE_BOTHFLANKS = 2;
    public const byte CONST_TACTICS_ATTACKINGSTYLE_LEFTFLANK = 3;
    public const byte CONST_TACTICS_ATTACKINGSTYLE_RIGHTFLANK = 4;
    public const byte CONST_TACTICS_ATTACKINGSTYLE_MIDDLE = 5;
    public const byte CONST_TACTICS_WIDTH_NARROW = 1;
    public const byte CONST_TACTICS_WIDTH_NORMAL = 2;
    public const byte CONST_TACTICS_WIDTH_WIDE = 3;
    public const byte CONST_TACTICS_PASSINGSTYLE_SHORT = 1;
    public const byte CONST_TACTICS_PASSINGSTYLE_MIXED = 2;
    public const byte CONST_TACTICS_PASSINGSTYLE_DIRECT = 3;
    public const byte CONST_TACTICS_PASSINGSTYLE_LONGBALL = 4;
    public const byte CONST_TACTICS_PRESSING_OWNAREA = 1;
    public const byte CONST_TACTICS_PRESSING_OWNHALF = 2;
    public const byte CONST_TACTICS_PRESSING_ALLOVER = 3;
    public const byte CONST_TACTICS_TACKLINGSTYLE_NORMAL = 3;
    public const byte CONST_TACTICS_TACKLINGSTYLE_HARD = 4;
    public const byte CONST_TACTICS_TACKLINGSTYLE_AGGRESSIVE = 5;
    public const byte CONST_TACTICS_MIDFIELDERS_MIXED = 1;
    public const byte CONST_TACTICS_MIDFIELDERS_THROUGH_BALLS = 2;
    public const byte CONST_TACTICS_MIDFIELDERS_RUN_AT_DEFENCE = 3;
    public const byte CONST_TACTICS_WINGERS_MIXED = 1;
    public const byte CONST_TACTICS_WINGERS_OVERLAPPING_RUNS = 2;
    public const byte CONST_TACTICS_WINGERS_EARLY_CROSSES = 3;
    public const byte CONST_TACTICS_WINGERS_WORK_INTO_BOX = 4;
    public const byte CONST_TACTICS_BUILD_UP_PLAY_SLOW = 1;
    public const byte CONST_TACTICS_BUILD_UP_PLAY_MEDIUM = 2;
    public const byte CONST_TACTICS_BUILD_UP_PLAY_QUICK = 3;
    public const byte CONST_TACTICS_COUNTER_ATTACK_TRUE = 1;
    public const byte CONST_TACTICS_COUNTER_ATTACK_FALSE = 2;
    public const byte CONST_TACTICS_BACKLINE_DEEP = 1;
    public const byte CONST_TACTICS_BACKLINE_NORMAL = 2;
    public const byte CONST_TACTICS_BACKLINE_VERY_HIGH = 3;
    public const byte CONST_TACTICS_TEMPO_SLOW = 1;
    public const byte CONST_TACTICS_TEMPO_NORMAL = 2;
    public const byte CONST_TACTICS_TEMPO_FAST = 3;
    public const byte CONST_TACTICS_WORKRATE_LOW = 1;
    public const byte CONST_TACTICS_WORKRATE_NORMAL = 2;
    public const byte CONST_TACTICS_WORKRATE_HIGH = 3;
    public const byte CONST_TACTICS_FORMATION_FLUIDITY_LOW = 1;
    public const byte CONST_TACTICS_FORMATION_FLUIDITY_NORMAL = 2;
    public const byte CONST_TACTICS_FORMATION_FLUIDITY_HIGH = 3;
    public const byte CONST_TACTICS_TIME_WASTING_LOW = 1;
    public const byte CONST_TACTICS_TIME_WASTING_NORMAL = 2;
    public const byte CONST_TACTICS_TIME_WASTING_HIGH = 3;
    public const byte CONST_TACTICS_MENTALITY_VDEF = 1;
    public const byte CONST_TACTICS_MENTALITY_DEF = 2;
    public const byte CONST_TACTICS_MENTALITY_NORMAL = 3;
    public const byte CONST_TACTICS_MENTALITY_ATT = 4;
    public const byte CONST_TACTICS_MENTALITY_VATT = 5;
    public const byte CONST_TACTICS_CREATIVITY_DISCIPLINED = 1;
    public const byte CONST_TACTICS_CREATIVITY_NORMAL = 2;
    public const byte CONST_TACTICS_CREATIVITY_ADVENTUROUS = 3;

    public const byte CONST_POSITION_DESC_KEEPER = 1;
    public const byte CONST_POSITION_DESC_MODERN_KEEPER = 2;
    public const byte CONST_POSITION_DESC_STOPPER = 10;
    public const byte CONST_POSITION_DESC_GENERAL_DEF = 11;
    public const byte CONST_POSITION_DESC_BALL_PLAYING_DEF = 12;
    public const byte CONST_POSITION_DESC_FULLBACK = 13;
    public const byte CONST_POSITION_DESC_WINGBACK = 14;
    public const byte CONST_POSITION_DESC_BALL_WINNING_MID = 20;
    public const byte CONST_POSITION_DESC_DEEP_PLAYMAKER = 21;
    public const byte CONST_POSITION_DESC_BOX_TO_BOX_MID = 22;
    public const byte CONST_POSITION_DESC_GENERAL_MID = 23;
    public const byte CONST_POSITION_DESC_PLAY_MAKER = 24;
    public const byte CONST_POSITION_DESC_WIDE_MID = 25;
    public const byte CONST_POSITION_DESC_WINGER = 27;
    public const byte CONST_POSITION_DESC_ADV_PLAYMAKER = 28;
    public const byte CONST_POSITION_DESC_SUPPORT_STRIKER = 29;
    public const byte CONST_POSITION_DESC_TARGET_MAN = 40;
    public const byte CONST_POSITION_DESC_FINISHER = 41;
    public const byte CONST_POSITION_DESC_WIDE_FWD = 42;
    public const byte CONST_POSITION_DESC_DEEP_FWD = 43;
    public const byte CONST_POSITION_DESC_GENERAL_FWD = 44;

    public const byte NO_SPONSOR = 0;
    public const byte SPONSOR_A = 1;
    public const byte SPONSOR_B = 2;
    public const byte SPONSOR_C = 3;
    public const byte SPONSOR_D = 4;
    public const byte TOTAL_SPONSORS = 4;

    public const int KeepAliveTimeMS = 100;
    public const int MatchTimerIntervalMS = 50;
    public const int MatchEndDelayMS = 1000;
    public const int BaseGameJoinWaitMS = 15000;
    public const int SpectatorLimit = 5;
    public const int ClientLoadGracePeriodMS = 5000;
    public const int UserLeftBotScoreRate = 20;
    public const bool TestMode = false;
    public const int TestMaxGameJoinWaitMS = 20000;
    public const int TestSpeedMultiplier = 1;
    public const bool TestAlwaysWin = false;
    public const bool TestNoBotForce = false;
    public const bool TestEndImmediately = false;

    public const byte MsgOpponentFound = 1;
    public const byte MsgRejoinedMatch = 2;
    public const byte MsgDisallowJoin = 3;
    public const byte MsgSpectatorLimit = 4;
    public const byte MsgMatchDataReady = 5;
    public const byte MsgSpectatorReady = 6;
    public const byte MsgScoreSync = 7;
    public const byte MsgStateUpdate = 8;
    public const byte MsgMatchEnd = 9;
    public const byte MsgMatchEndSpectator = 10;
    public const byte MsgShowTaunt = 11;
    public const byte MsgServerError = 12;
    public const byte MsgOpponentLeft = 13;
    public const byte MsgKeepAlive = 15;
    public const byte MsgSpectatorUpdate = 16;
    public const byte MsgTacticsResume = 19;
    public const byte MsgTacticsStart = 20;
    public const byte MsgCancelAccepted = 21;
    public const byte MsgFixture = 22;
    public const byte MsgServerLiveTime = 23;
    public const byte MsgMinorityReport = 24;

    public const byte UserMsgSendTaunt = 102;
    public const byte UserMsgSetupComplete = 104;
    public const byte UserMsgStateReceived = 105;
    public const byte UserMsgCancel = 107;
    public const byte UserMsgTacticsPause = 110;
    public const byte UserMsgTactics = 111;
    public const byte UserMsgTacticsOpened = 112;
    public const byte UserMsgTacticsUnpause = 113;
    public const byte UserMsgTacticsSync = 114;
    public const byte UserMsgTacticsCancel = 115;
    public const byte UserMsgPlaybackPause = 117;
    public const byte UserMsgPlaybackUnpause = 118;
    public const byte UserMsgGetFixture = 119;
    public const byte UserMsgSendTactics = 120;
    public const byte UserMsgKeepAlive = 121;

    public const int TutorialLevel1Stages = 2;
    public const int MaxTutorialWins = 3;
    public const int PLAYER_CARD_STANDARD = 0;
    public const int PLAYER_CARD_SUPERB = 1;
    public const int PLAYER_CARD_ELITE = 2;
    public const int PLAYER_CARD_STANDARD_ABILITY_USES = 2;
    public const int PLAYER_CARD_SUPERB_ABILITY_USES = 2;
    public const int PLAYER_CARD_ELITE_ABILITY_USES = 1;

    public const int ZOOM_LEVEL_DEFAULT = 1;

    public enum ZoomLevel { Narrow = 0, Normal = 1, Wide = 2, Sideline = 3 }

    public enum CameraMode { Panoramic = 0, TV = 1, Stadium = 2, Sideline = 3 }

    public static bool LIVE_SCORES_ENABLED = false;
    public static List<string>? g_countrydata_playable_list;

    public static int DefensivePosMask = 127;
    public static int AttackingPosMask = 65408;
    public static readonly int DefenceRightMask = 72;
    public static readonly int DefenceLeftMask = 18;
    public static readonly int MidfieldRightMask = 37440;
    public static readonly int MidfieldCentreMask = 2336;
    public static readonly int MidfieldLeftMask = 9360;
    public static readonly int ForwardCentreMask = 57344;
}
