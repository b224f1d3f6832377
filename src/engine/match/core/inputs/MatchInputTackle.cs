namespace ME;

public class MatchInputTackle(float time, cPlayer player) : MatchInput(Type.Tackle, time, player)
{
    public cPlayer playerPerforming = player;
}
