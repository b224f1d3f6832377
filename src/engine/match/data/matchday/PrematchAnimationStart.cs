/*
 * Marks the start of the prematch animation, without data.
 */
namespace ME.MatchdayEvent;

public sealed class PrematchAnimationStart : MatchdayEventBase;
