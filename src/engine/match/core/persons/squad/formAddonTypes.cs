namespace ME;

public enum formAddonTypes { GOAL = 1, YELLOW_CARD, OWN_GOAL, RED_CARD, LOSING }
