/*
 * Signals a changed club level without carrying it; listeners look it up.
 */
namespace Zavo;

public sealed class ClubLevelChangedEvent : EventBase;
