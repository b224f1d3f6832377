namespace Server;

/// <summary>A row of packs.json. Each card has its chances by colour.</summary>
public sealed record Pack(string Type, int ID, string Name, int? Cash, int? Credits, Dictionary<CardType, double>[] Cards)
{
    /// <summary>What it is sure to hold beside its cards. Such a pack is sold once.</summary>
    public int? Kit { get; init; }
    public int? Badge { get; init; }
    public int? Nameplate { get; init; }

    /// <summary>With the numbers by which the client knows the three kinds.</summary>
    public IEnumerable<(int Type, int ID)> Cosmetics =>
        new[] { Kit, Badge, Nameplate }.Index().Where(sure => sure.Item != null).Select(sure => (sure.Index, sure.Item!.Value));

    /// <summary>Where packs come from; an unopened one is counted under type#source#id.</summary>
    public static readonly string[] Sources = ["Shop", "Match", "SeasonPass", "DailyLogin", "RewardLadder", "Division"];

    public string Key(string source) => $"{Type}#{source}#{ID}";
}
