namespace ME;

public enum eFoulSeverity { NORMAL, WARNING, YELLOW_CARD, RED_CARD }
