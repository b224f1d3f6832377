/*
 * Bare signal for the animations after a match, sent through EventManager.
 */
namespace Zavo;

public sealed class PostMatchAnimationsEvent : EventBase;
