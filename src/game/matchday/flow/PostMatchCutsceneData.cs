namespace Zavo;

/// <summary>What the scene after a season's last match is told.</summary>
public sealed class PostMatchCutsceneData(MatchdayFixture fixtureInfo, DivisionUpdate.PromotionType promotionType)
{
    private const int TestKit = 5;

    public MatchdayFixture FixtureInfo = fixtureInfo;
    public DivisionUpdate.PromotionType PromotionType = promotionType;

    /// <summary>For trying a scene out without a match.</summary>
    public PostMatchCutsceneData(DivisionUpdate.PromotionType promotionType) : this(new MatchdayFixture(), promotionType) =>
        FixtureInfo.awayTeam.kit.SetKitID(TestKit);
}
