/*
 * Passes itself to its person, who can read from it why he was woken.
 */
namespace ME;

/// <summary>Wakes one person at a chosen time.</summary>
public class cPersonEvent : cEvent
{
    public eventStates state;
    public cPerson person;

    public cPersonEvent(float time, Type type, cPerson person, eventStates state) : base(time, type)
    {
        this.person = person;
        this.state = state;
    }

    public override void update()
    {
        // Set first, so that events created during the update bear this time.
        Match.SimTime = time;
        person.update(time, this);
    }
}
