/*
 * Asks for an item animation by object name, with the amount.
 */
namespace Zavo;

public sealed class ItemReceivedAnimationEvent(string animationObjName, int amount) : AnimationEvent
{
    public readonly string AnimationObjName = animationObjName;
    public readonly int Amount = amount;
}
