namespace ME;

/// <summary>The keeper takes the ball.</summary>
public class cActionCatchBall() : cAction(Type.CATCH_BALL);
