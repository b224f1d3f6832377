namespace ME;

public class MatchInputSlideTackle(float time, cPlayer player) : MatchInput(Type.SlideTackle, time, player)
{
    public cPlayer playerPerforming = player;
}
