/*
 * Carries no data of its own; its type is the whole message.
 */
namespace Zavo;

public sealed class CosmeticDeselect : EventBase;
