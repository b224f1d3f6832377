namespace Zavo;

public sealed class VisualEffectEvent : SpecialEffectEvent
{
    public float EndTime;
    public Action<cPlayer>? EndEventDelegate;
}
