namespace ME;

/// <summary>On the sun. It holds the weather of a match that has any.</summary>
public sealed class MatchTimeOfDay : Component
{
    public ParticleModel? weatherParticles;
    public bool weatherEnabled = true;

    public void SetWeatherEffectSpeed(float speed) => weatherParticles?.Speed = speed;
}
