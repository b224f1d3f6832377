namespace Zavo;

public enum ProductCategory
{
    Credits, Cash, Pack, Cosmetics, TestPacks, SeasonPass, ClubValue, CosmeticBundle, Player, RewardLadder,
}
