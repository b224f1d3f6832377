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

    private static readonly (int code, string name)[] Names =
    [
        (PLAYER_IN_CONTROL, nameof(PLAYER_IN_CONTROL)),
        (GOAL, nameof(GOAL)),
        (HITTING_POST, nameof(HITTING_POST)),
        (FOUL, nameof(FOUL)),
        (KICK_OFF, nameof(KICK_OFF)),
        (THROW_IN, nameof(THROW_IN)),
        (GOAL_KICK, nameof(GOAL_KICK)),
        (CORNER, nameof(CORNER)),
        (FREE_KICK, nameof(FREE_KICK)),
        (PENALTY, nameof(PENALTY)),
        (KEEPER_KICK, nameof(KEEPER_KICK)),
        (INTERCEPT, nameof(INTERCEPT)),
        (FREE_BALL, nameof(FREE_BALL)),
        (SLIDING_TACKLE, nameof(SLIDING_TACKLE)),
        (MATCH_END, nameof(MATCH_END)),
        (FIRST_HALF_END, nameof(FIRST_HALF_END)),
        (SECOND_HALF_END, nameof(SECOND_HALF_END)),
        (ET_FIRST_HALF_END, nameof(ET_FIRST_HALF_END)),
        (ET_SECOND_HALF_END, nameof(ET_SECOND_HALF_END)),
        (PENALTIES_END, nameof(PENALTIES_END)),
        (KEEPER_KICK_PREPARE, nameof(KEEPER_KICK_PREPARE)),
        (KEEPER_MAKING_SAVE, nameof(KEEPER_MAKING_SAVE)),
        (OUT_OF_PLAY, nameof(OUT_OF_PLAY)),
        (KICK_OFF_PREPARE, nameof(KICK_OFF_PREPARE)),
        (THROW_IN_PREPARE, nameof(THROW_IN_PREPARE)),
        (GOAL_KICK_PREPARE, nameof(GOAL_KICK_PREPARE)),
        (CORNER_PREPARE, nameof(CORNER_PREPARE)),
        (PENALTY_PREPARE, nameof(PENALTY_PREPARE)),
        (KICK_OFF_DECISION, nameof(KICK_OFF_DECISION)),
        (TACTICS_CHANCE, nameof(TACTICS_CHANCE)),
        (GOAL_CELEBRATION, nameof(GOAL_CELEBRATION)),
        (END_GOAL_CELEBRATION, nameof(END_GOAL_CELEBRATION)),
        (FREE_KICK_PREPARE, nameof(FREE_KICK_PREPARE)),
        (MATCH_END_DEPART, nameof(MATCH_END_DEPART)),
        (HALF_END_DEPART, nameof(HALF_END_DEPART)),
        (HALF_END_DEPART_END, nameof(HALF_END_DEPART_END)),
        (FIRST_HALF_DEPART, nameof(FIRST_HALF_DEPART)),
        (SECOND_HALF_DEPART, nameof(SECOND_HALF_DEPART)),
        (ET_FIRST_HALF_DEPART, nameof(ET_FIRST_HALF_DEPART)),
        (ET_SECOND_HALF_DEPART, nameof(ET_SECOND_HALF_DEPART)),
        (PENALTIES_DEPART, nameof(PENALTIES_DEPART)),
        (HALF_TIME, nameof(HALF_TIME)),
        (PRE_ET, nameof(PRE_ET)),
        (ET_HALF_TIME, nameof(ET_HALF_TIME)),
        (PRE_PENALTIES, nameof(PRE_PENALTIES)),
        (KICKOFF_RETURN, nameof(KICKOFF_RETURN)),
        (MATCH_FIRST_STATE, nameof(MATCH_FIRST_STATE)),
        (KICKOFF_LINEUP_SHAKE, nameof(KICKOFF_LINEUP_SHAKE)),
        (KICKOFF_LINEUP_TO_FORMATION, nameof(KICKOFF_LINEUP_TO_FORMATION)),
        (YELLOW_CARD, nameof(YELLOW_CARD)),
        (RED_CARD, nameof(RED_CARD)),
        (SENDING_OFF, nameof(SENDING_OFF)),
        (TACKLE, nameof(TACKLE)),
        (CARD_DECISION, nameof(CARD_DECISION)),
        (NO_CARD, nameof(NO_CARD)),
        (SECOND_YELLOW_CARD, nameof(SECOND_YELLOW_CARD)),
        (INJURY_ASSESS, nameof(INJURY_ASSESS)),
        (INJURY_PHYSIO_RUN_ON, nameof(INJURY_PHYSIO_RUN_ON)),
        (INJURY_PHYSIO_ASSESS, nameof(INJURY_PHYSIO_ASSESS)),
        (INJURY_MEDICS_ASSESS, nameof(INJURY_MEDICS_ASSESS)),
        (INJURY_NO_WITHDRAWAL, nameof(INJURY_NO_WITHDRAWAL)),
        (INJURY, nameof(INJURY)),
        (INJURY_WITHDRAWAL, nameof(INJURY_WITHDRAWAL)),
        (INJURY_TEMP_WITHDRAWAL, nameof(INJURY_TEMP_WITHDRAWAL)),
        (TACTICS_START, nameof(TACTICS_START)),
        (TACTICS_PREPARE, nameof(TACTICS_PREPARE)),
        (TACTICS_FAIL, nameof(TACTICS_FAIL)),
        (TACTICS_END, nameof(TACTICS_END)),
        (SUB_START, nameof(SUB_START)),
        (SUB_END, nameof(SUB_END)),
        (SWAP_START, nameof(SWAP_START)),
        (SWAP_END, nameof(SWAP_END)),
        (INST_START, nameof(INST_START)),
        (INST_END, nameof(INST_END)),
        (DEBUG_STANDSTILL, nameof(DEBUG_STANDSTILL)),
        (SHOOTOUT_PREPARE, nameof(SHOOTOUT_PREPARE)),
        (SHOOTOUT_BALL_RETURN, nameof(SHOOTOUT_BALL_RETURN)),
        (SHOOTOUT_RUN_DOWN, nameof(SHOOTOUT_RUN_DOWN)),
        (SHOOTOUT_RUN_UP, nameof(SHOOTOUT_RUN_UP)),
        (SHOOTOUT_PENALTY, nameof(SHOOTOUT_PENALTY)),
        (SHOOTOUT_IN_PLAY, nameof(SHOOTOUT_IN_PLAY)),
        (SHOOTOUT_LOOP, nameof(SHOOTOUT_LOOP)),
        (SHOOTOUT_CELEBRATE, nameof(SHOOTOUT_CELEBRATE)),
        (SHOOTOUT_END, nameof(SHOOTOUT_END)),
        (POST_FIFTY_FIFTY, nameof(POST_FIFTY_FIFTY)),
    ];

    /// <summary>Empty for a number without a name.</summary>
    public static string GetConstantName(int code)
    {
        foreach ((int known, string name) in Names)
        {
            if (known == code)
                return name;
        }
        return "";
    }
}
