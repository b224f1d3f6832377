namespace Server;

/// <summary>A row of clubs.json.</summary>
public sealed record Club(int Division, string Name, int Badge, int Kit, int Nameplate, int Formation, string Ground)
{
    public int ID { get; set; }

    /// <summary>Its name among the players, on the leaderboard and in groups.</summary>
    public string Uid => $"club-{ID}";

    /// <summary>Its sixteen, in the order of the formation's slots, then the bench.</summary>
    public List<Footballer> Squad { get; } = [];
}
