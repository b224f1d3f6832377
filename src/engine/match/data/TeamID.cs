namespace ME.Data;

public enum TeamID { NONE = -1, HOME = 0, AWAY = 1, BOTH = 2 }
