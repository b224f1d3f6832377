/*
 * Signals an edited club without saying what was changed.
 */
namespace Zavo;

public sealed class PostEditClubEvent : EventBase;
