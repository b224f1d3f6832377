namespace ME;

/// <summary>Puts the badges of the day on a banner.</summary>
public sealed class LoadBannerMaterial : Component
{
    private const int League = 2, Cup = 3, Continental = 4, PromotionPlayoff = 7, RelegationPlayoff = 8;

    public static Material? bannerMaterial;

    // Not at its creation: the stadium is built before the controller has the badges.
    protected override void OnStart()
    {
        if (SeController.instance is not { } scene)
            return;
        MeshModel banner = Get<MeshModel>()!;
        bannerMaterial = banner.Material!.Copy().Set("HomeBadge", scene.homeBadge).Set("AwayBadge", scene.awayBadge);
        if (MatchdayData.matchFixture?.competitionType is League or Cup or Continental or PromotionPlayoff or RelegationPlayoff)
            bannerMaterial.Set("LeagueBadge", scene.leagueBadge);
        banner.Material = bannerMaterial;
    }
}
