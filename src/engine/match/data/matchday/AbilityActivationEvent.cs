namespace ME.MatchdayEvent;

/// <summary>Who switched a special ability on, and with how many charges. Not sent on a bus.</summary>
public sealed class AbilityActivationEvent
{
    public int PlayerID = -1;
    public int ChargesAtActivation;
    public bool CurrentlyActive;

    public void SetData(int playerID, bool currentlyActive, int currentCharges)
    {
        PlayerID = playerID;
        CurrentlyActive = currentlyActive;
        ChargesAtActivation = currentCharges;
    }

    public bool DoWeHavePlayer() => PlayerID != -1;

    public bool DoWeNeedToDecrementCharges(int charges) => charges != ChargesAtActivation;

    public void Reset() => SetData(-1, false, 0);

    public bool HasPlayerActivated(int playerID) => playerID == PlayerID && CurrentlyActive;
}
