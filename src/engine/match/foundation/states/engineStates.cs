namespace ME;

/// <summary>What the match is doing. Saved states hold these numbers, so they never change.</summary>
public static class engineStates
{
    public const int PLAYER_IN_CONTROL = 1;
    public const int GOAL = 2;
    public const int HITTING_POST = 3;
    public const int FOUL = 5;
    public const int KICK_OFF = 6;
    public const int THROW_IN = 7;
    public const int GOAL_KICK = 8;
    public const int CORNER = 9;
    public const int FREE_KICK = 10;
    public const int PENALTY = 11;
    public const int KEEPER_KICK = 12;
    public const int INTERCEPT = 13;
    public const int FREE_BALL = 15;
    public const int SLIDING_TACKLE = 16;

    public const int MATCH_END = 52;
    public const int FIRST_HALF_END = 53;
    public const int SECOND_HALF_END = 54;
    public const int ET_FIRST_HALF_END = 55;
    public const int ET_SECOND_HALF_END = 56;
    public const int PENALTIES_END = 57;
    public const int KEEPER_KICK_PREPARE = 60;
    public const int KEEPER_MAKING_SAVE = 62;

    public const int OUT_OF_PLAY = 100;
    public const int KICK_OFF_PREPARE = 101;
    public const int THROW_IN_PREPARE = 102;
    public const int GOAL_KICK_PREPARE = 103;
    public const int CORNER_PREPARE = 104;
    public const int PENALTY_PREPARE = 106;
    public const int KICK_OFF_DECISION = 111;
    public const int TACTICS_CHANCE = 150;

    public const int GOAL_CELEBRATION = 200;
    public const int END_GOAL_CELEBRATION = 201;
    public const int FREE_KICK_PREPARE = 205;
    public const int MATCH_END_DEPART = 210;
    public const int HALF_END_DEPART = 211;
    public const int HALF_END_DEPART_END = 212;
    public const int FIRST_HALF_DEPART = 213;
    public const int SECOND_HALF_DEPART = 214;
    public const int ET_FIRST_HALF_DEPART = 215;
    public const int ET_SECOND_HALF_DEPART = 216;
    public const int PENALTIES_DEPART = 217;
    public const int HALF_TIME = 218;
    public const int PRE_ET = 219;
    public const int ET_HALF_TIME = 220;
    public const int PRE_PENALTIES = 221;
    public const int KICKOFF_RETURN = 224;
    public const int MATCH_FIRST_STATE = 250;
    public const int KICKOFF_LINEUP_SHAKE = 251;
    public const int KICKOFF_LINEUP_TO_FORMATION = 252;

    public const int YELLOW_CARD = 301;
    public const int RED_CARD = 302;
    public const int SENDING_OFF = 303;
    public const int TACKLE = 304;
    public const int CARD_DECISION = 305;
    public const int NO_CARD = 306;
    public const int SECOND_YELLOW_CARD = 307;

    public const int INJURY_ASSESS = 401;
    public const int INJURY_PHYSIO_RUN_ON = 402;
    public const int INJURY_PHYSIO_ASSESS = 403;
    public const int INJURY_MEDICS_ASSESS = 404;
    public const int INJURY_NO_WITHDRAWAL = 405;
    public const int INJURY = 406;
    public const int INJURY_WITHDRAWAL = 407;
    public const int INJURY_TEMP_WITHDRAWAL = 408;

    public const int TACTICS_START = 500;
    public const int TACTICS_PREPARE = 501;
    public const int TACTICS_FAIL = 502;
    public const int TACTICS_END = 503;
    public const int SUB_START = 504;
    public const int SUB_END = 505;
    public const int SWAP_START = 506;
    public const int SWAP_END = 507;
    public const int INST_START = 508;
    public const int INST_END = 509;

    public const int DEBUG_STANDSTILL = 550;

    public const int SHOOTOUT_PREPARE = 600;
    public const int SHOOTOUT_BALL_RETURN = 601;
    public const int SHOOTOUT_RUN_DOWN = 602;
    public const int SHOOTOUT_RUN_UP = 603;
    public const int SHOOTOUT_PENALTY = 604;
    public const int SHOOTOUT_IN_PLAY = 605;
    public const int SHOOTOUT_LOOP = 606;
    public const int SHOOTOUT_CELEBRATE = 607;
    public const int SHOOTOUT_END = 699;

    public const int POST_FIFTY_FIFTY = 800;

    private static readonly Dictionary<int, string> names = typeof(engineStates).GetFields()
        .Where(static field => field.IsLiteral)
        .ToDictionary(static field => (int)field.GetRawConstantValue()!, static field => field.Name);

    /// <summary>Empty for a number without a name.</summary>
    public static string GetConstantName(int code) => names.GetValueOrDefault(code, "");
}
