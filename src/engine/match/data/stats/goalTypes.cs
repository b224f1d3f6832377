namespace ME.Data;

public enum goalTypes { OPEN_PLAY = 0, PENALTY = 1, OWN_GOAL = 4 }
