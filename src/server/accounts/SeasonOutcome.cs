namespace Server;

/// <summary>How a season in a division ended.</summary>
public enum SeasonOutcome { Relegation, NoChange, Promotion, Champions }
