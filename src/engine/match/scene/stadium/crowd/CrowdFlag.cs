namespace ME.Crowds;

/// <summary>Gives a flag the colour and badge of those who hold it. All of one kind and side share a material.</summary>
public sealed class CrowdFlag : Component
{
    public const string BadgeProperty = "Texture2D_b39babd7402e4d9db55071ecf472ee29";
    public const string ColourProperty = "Color_8d692324eca64d38beb925b5809eeed0";

    public static Dictionary<FlagTemplate, Material> s_flagTemplateMaterialMapHome = [], s_flagTemplateMaterialMapAway = [];

    public static void ForgetMaterials() => (s_flagTemplateMaterialMapHome, s_flagTemplateMaterialMapAway) = ([], []);

    public void SetFlagDetails(CrowdSegment segment, FlagTemplate template)
    {
        if (((Model?)Get<MeshModel>() ?? Get<SkinnedModel>()) is not { } cloth)
            return;
        TeamID side = segment.teamForSegment;
        Dictionary<FlagTemplate, Material> made = side == TeamID.HOME
            ? s_flagTemplateMaterialMapHome
            : s_flagTemplateMaterialMapAway;
        if (!made.ContainsKey(template))
            made[template] = cloth.Material!.Copy().Set(BadgeProperty, GetTeamIcon(side)).Set(ColourProperty, GetTeamColor(side));
        cloth.Material = made[template];
    }

    public static Picture? GetTeamIcon(TeamID toGet) =>
        toGet == TeamID.HOME ? SeController.instance.homeBadge : SeController.instance.awayBadge;

    public static Colour GetTeamColor(TeamID toGet)
    {
        FixtureInformation.FixtureData fixture = SeController.instance.match.fixtureInfo;
        return MatchdayHelpers.HexToColour((toGet == TeamID.HOME ? fixture.home : fixture.away).colour);
    }

    protected override void OnDestroyed() => ForgetMaterials();
}
