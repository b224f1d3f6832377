namespace Zavo;

/// <summary>One firing of a visual effect. It ends itself when the shown time reaches its end.</summary>
public sealed class SpecialEffectBehaviour(VisualEffectEvent visualEffectEvent) : Component
{
    private readonly float _endTime = visualEffectEvent.EndTime;

    public VisualEffectEvent VisualEffectEvent { get; } = visualEffectEvent;

    internal void Begin()
    {
        Guard.Run(this, () => VisualEffectEvent.Fire(VisualEffectEvent.StartTime));
        SeController.instance.OnFrameUpdate += Follow;
    }

    private void Follow(float time)
    {
        if (time < _endTime)
            return;
        SeController.instance.OnFrameUpdate -= Follow;
        VisualEffectEvent.EndEventDelegate?.Invoke(VisualEffectEvent.Player);
        Remove();
    }
}
