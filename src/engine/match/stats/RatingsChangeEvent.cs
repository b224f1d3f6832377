namespace ME;

/// <summary>Something that the ratings panel marks beside a player's name.</summary>
public record RatingsChangeEvent(int player, TeamID team, float time, RatingsEventType myType);
