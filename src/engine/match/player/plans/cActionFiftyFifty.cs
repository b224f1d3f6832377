namespace ME;

/// <summary>A challenge after which play goes on without a stop.</summary>
public class cActionFiftyFifty(cPlayer pl1, cPlayer pl2, v3d velocity) : cAction(Type.FIFTYFIFTY)
{
    public cPlayer player1 = pl1;
    public cPlayer player2 = pl2;
    public v3d velocity = velocity;
}
