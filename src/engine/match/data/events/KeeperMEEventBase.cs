/*
 * Gives keeper events a common type; it only forwards arguments and leaves recording to derived
 * classes.
 */
namespace ME;

public class KeeperMEEventBase : MEEvent
{
    public KeeperMEEventBase(float st, MEEventType type, Person subject, MEBallData? ball) : base(st, type, subject, ball) { }

    public KeeperMEEventBase(ParsedMatchEventData data) : base(data) { }
}
