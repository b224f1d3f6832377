namespace Zavo;

/// <summary>How far the user has been led through the game. The server only remembers it.</summary>
public sealed class GameStage
{
    public long State { get; set; }
    public long StateStep { get; set; }
    public object? Data { get; set; }
}
