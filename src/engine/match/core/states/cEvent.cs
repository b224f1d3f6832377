/*
 * Base of the timed events; a MATCH event makes the next state and then queues its own successor,
 * which keeps the simulation going.
 */
namespace ME;

/// <summary>Something that is due at a moment of simulation time.</summary>
public class cEvent
{
    public enum Type { NONE, MATCH, PERSON, BALL }

    public float time;
    public float creationTime;
    public Type type;

    public cEvent(float time, Type type)
    {
        this.time = time;
        this.type = type;
        creationTime = Match.SimTime;
    }

    public virtual void update()
    {
        if (type != Type.MATCH)
            return;
        cMatch match = cMatch.instance;
        match.generateState();
        // Read after generateState, so that the successor is due when the new state ends.
        match.updater.add(match.nextStateTime, Type.MATCH);
    }
}
