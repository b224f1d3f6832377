/*
 * Marks the end of the prematch animation, without data.
 */
namespace ME.MatchdayEvent;

public sealed class PrematchAnimationEnd : MatchdayEventBase;
