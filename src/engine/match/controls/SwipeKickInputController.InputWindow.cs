/*
 * Holds the end time of the state that carries out a gesture, with flags for waiting and for
 * having got it; setting the time ends the wait, and a reset clears all three.
 */
namespace ME;

/// <summary>Whether a gesture waits for the state that carries it out.</summary>
public partial class SwipeKickInputController
{
    public float InputStateEndTime = -1;
    public bool GotInputStateEndTime;
    public bool WaitingForInputStateEndTime;

    public void SetStateFromInputEndTime(float time)
    {
        InputStateEndTime = time;
        GotInputStateEndTime = true;
        WaitingForInputStateEndTime = false;
    }

    public void SetAbleToInput(float time)
    {
        if (WaitingForInputStateEndTime)
            ResetAbleToInput(time);
    }

    public void ResetAbleToInput(float time)
    {
        // The end itself still belongs to the window: with an end of 12, a call at 12 changes
        // nothing.
        if (time <= InputStateEndTime)
            return;
        InputStateEndTime = -1;
        GotInputStateEndTime = false;
        WaitingForInputStateEndTime = false;
    }
}
