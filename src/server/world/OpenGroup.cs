namespace Server;

/// <summary>A row of groups.json: clubs of the world, by their ids, whom any player may join. The first leads them.</summary>
public sealed record OpenGroup(string Code, int[] Clubs);
