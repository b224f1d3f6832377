namespace ME.Data;

public enum MatchView { Pitch = 0, Overview = 1, Tactics = 2 }
