namespace ME;

public class LastTackle(cPlayer player, float time)
{
    public cPlayer playerTackled = player;
    public float timeOfTackle = time;

    public void UpdateData(cPlayer player, float time)
    {
        playerTackled = player;
        timeOfTackle = time;
    }
}
