namespace Zavo;

/// <summary>Some footballers, of whom the user may take one.</summary>
public sealed class PlayerPicks
{
    public bool Picked;
    public List<PlayerData> PlayerData = [];
}
