namespace ME;

/// <summary>Actions of a person's own, during which formation and team code leave it alone.</summary>
public enum indyTypes { NONE, SLIDING, DIVING, PASSING, FALLING, OCCUPIED, INJURED, SHOOTING, DEFENSIVE }
