namespace ME;

public class cFoulResult(int isFoul, int cardState, float dangerLevel, int refState)
{
    /// <summary>Foul level; 0 is no foul.</summary>
    public int isFoul = isFoul;
    public int cardState = cardState;
    public float dangerLevel = dangerLevel;
    public int refState = refState;
}
