namespace Server;

public enum MatchOutcome { Win, Lose, Draw }
