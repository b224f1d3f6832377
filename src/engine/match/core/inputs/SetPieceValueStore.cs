namespace ME;

/// <summary>How long a side has waited at a restart and whether it waits on.</summary>
public class SetPieceValueStore
{
    public int statesPerformed;
    public int maxInputStates = 20;

    /// <summary>Seconds of one wait.</summary>
    public float timeForInputState = 0.5f;
    public bool isBot;
    public int botStateWaitCount = 5;

    public SetPieceValueStore() { }

    public SetPieceValueStore(int maxInputStates, float timeForInputState)
    {
        this.maxInputStates = maxInputStates;
        this.timeForInputState = timeForInputState;
    }

    public void ResetCounters(bool isBot)
    {
        statesPerformed = 0;
        this.isBot = isBot;
        if (isBot)
            CalculateBotWait();
    }

    public void CalculateBotWait() => botStateWaitCount = 4 + cSoccerEngine.instance.rand.Int(5);

    public void IncrementNumberOfStatesPerformed() => statesPerformed++;

    public bool IsContinuingToWait() => statesPerformed < (isBot ? botStateWaitCount : maxInputStates);

    public float GetStateLength() => timeForInputState;
}
