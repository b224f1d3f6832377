namespace ME;

public enum alerts { NONE, BALL_KICKED, KICK_OFF }
