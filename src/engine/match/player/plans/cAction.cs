namespace ME;

/// <summary>One step of a plan.</summary>
public class cAction(cAction.Type type)
{
    public enum Type
    {
        NONE = 0,
        PASS = 1,
        LONG_BALL = 2,
        SPACE_BALL = 3,
        TURN = 4,
        SHOOT = 5,
        CONTROL = 6,
        DEFLECTION = 7,
        PUNCH_BALL = 8,
        CATCH_BALL = 9,
        TACKLE = 10,
        HOLD_BALL = 11,
        STANDOFF = 12,
        DRIBBLE = 13,
        POSITION_BALL = 14,
        TUTORIAL_WAIT = 15,
        TUTORIAL_END = 16,
        FIFTYFIFTY = 17,
        POST_FIFTY_FIFTY = 18,
    }

    public Type type = type;
    public Foot foot;
    public ControlHeight height;
    public float ballPosY;
    public bool ShowBallTrail;
    public int SpecialAbilityID;

    /// <summary>Called when the step becomes current.</summary>
    public virtual void startAction(cPlayer player, float interval) { }
}
