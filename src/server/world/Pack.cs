namespace Server;

/// <summary>A row of packs.json. Each card has its chances by colour.</summary>
public sealed record Pack(string Type, int ID, string Name, int? Cash, int? Credits, Dictionary<CardType, double>[] Cards)
{
    /// <summary>Where packs come from; an unopened one is counted under type#source#id.</summary>
    public static readonly string[] Sources = ["Shop", "Match", "SeasonPass", "DailyLogin", "RewardLadder", "Division"];

    public string Key(string source) => $"{Type}#{source}#{ID}";
}
