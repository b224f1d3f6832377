/*
 * Asks for badge and kit to be refreshed, carrying neither.
 */
namespace Zavo;

public sealed class UpdateBadgeKit : EventBase;
