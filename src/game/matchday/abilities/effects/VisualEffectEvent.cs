/*
 * An event with a length, whose EndEventDelegate is called when the shown time reaches EndTime.
 */
namespace Zavo;

public sealed class VisualEffectEvent : SpecialEffectEvent
{
    public float EndTime;

    public Action<cPlayer>? EndEventDelegate { get; private set; }

    public void SetTerminationDelegate(Action<cPlayer> action) => EndEventDelegate = action;
}
