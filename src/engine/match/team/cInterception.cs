namespace ME;

/// <summary>Who cuts out a ball flight, and at which of its points.</summary>
public class cInterception
{
    public cPlayer? player;
    public int index = -1;
    public float space;

    public cInterception()
    {
    }

    public cInterception(cPlayer? player, int index, float space)
    {
        this.player = player;
        this.index = index;
        this.space = space;
    }

    public override string ToString() => player == null
        ? $"NULL | {index}|{space}"
        : $"{player.playerSetup.shortName}|{index}|{space}";
}
