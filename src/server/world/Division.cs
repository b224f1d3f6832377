namespace Server;

/// <summary>A row of divisions.json; division 0 is the bottom one, shown as division 10.</summary>
public sealed record Division(
    int ID, int Strength, int Games, int Stay, int Promotion, int Champions,
    Reward[] StayRewards, Reward[] PromotionRewards, Reward[] ChampionsRewards)
{
    public const int Top = 9;
}
