namespace ME;

public enum playerAction { NONE, DIVING }
