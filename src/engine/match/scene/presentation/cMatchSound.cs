namespace ME;

/// <summary>A sound that waits for its shown time. Only the type "play" is heard.</summary>
public sealed record cMatchSound(float time, MatchAudioClip id, string type = "", float volume = 1);
