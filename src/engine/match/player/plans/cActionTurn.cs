namespace ME;

/// <summary>A turn with the ball before a kick.</summary>
public class cActionTurn(cFootTurnRes turnInfo) : cAction(Type.TURN)
{
    public cFootTurnRes turnInfo = turnInfo;
}
