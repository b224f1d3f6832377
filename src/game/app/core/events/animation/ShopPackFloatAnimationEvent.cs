/*
 * Asks for the shop pack animation; only the inherited Animator can carry data.
 */
namespace Zavo;

public sealed class ShopPackFloatAnimationEvent : AnimationEvent;
