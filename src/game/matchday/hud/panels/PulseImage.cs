namespace Zavo;

/// <summary>Lets its widget swell and shrink, by a fixed step each frame.</summary>
public sealed class PulseImage : Component
{
    public float upperLimit = 1.5f, lowerLimit = 0.5f, pulseSpeed = 5;

    private bool pulse;
    private float mod = 1, originalScale = 1;

    private Widget Target => (Widget)Object;

    public void StartPulsing() => (pulse, originalScale) = (true, Target.Scale);

    public void StopPulsing() => (pulse, Target.Scale) = (false, originalScale);

    public bool IsPulsing() => pulse;

    protected override void OnUpdate()
    {
        if (!pulse)
            return;
        Target.Scale += mod * pulseSpeed / 60;
        if (mod > 0 ? Target.Scale >= upperLimit : Target.Scale <= lowerLimit)
            mod = -mod;
    }
}
