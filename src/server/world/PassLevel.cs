namespace Server;

/// <summary>A row of season-pass.json: what it takes from the level before, and its one reward.</summary>
public sealed record PassLevel(int Level, int Xp, Reward? Free, Reward? Premium)
{
    /// <summary>All it takes from the start.</summary>
    public int Total { get; set; }
}
