namespace Zavo;

/// <summary>A club on the pages around a match: its badge, and its name on its nameplate.</summary>
internal sealed class ClubPlate : Column
{
    private const float RiseSeconds = 0.5f;

    private readonly Image badge, nameplate;
    private readonly Text name;
    private readonly Rays rays;

    public ClubPlate(float badgeWidth)
    {
        (Gap, ContentAnchor, Width) = (16, Anchor.TopCentre, 520);
        Content =
        [
            new Widget
            {
                Width = badgeWidth, Height = badgeWidth * 1.1f,
                Content =
                [
                    rays = new Rays { Anchor = Anchor.Centre, Width = badgeWidth * 3.4f, Height = badgeWidth * 3.4f }.Hidden(),
                    badge = new Image { Name = "Badge", WaitsForPicture = true },
                ],
            },
            new Panel(Look.Surface)
            {
                Anchor = Anchor.TopEdge, Height = 80, Corner = Look.SmallCorner, Clips = true,
                Content =
                [
                    nameplate = new Image { Name = "NamePlate", WaitsForPicture = true, KeepsAspect = false },
                    new Panel(Look.GroundTop.WithAlpha(0.35f)) { Corner = 0 },
                    name = new Text("", Look.Section) { Name = "teamname", Align = 0.5f, Margin = (24, 0) },
                ],
            },
        ];
    }

    public void Show(TeamData team)
    {
        name.Value = team.Name ?? "";
        UIController.Instance.PopulateNameplate(nameplate, team.Banner?.ID ?? 1);
        UIController.Instance.PopulateEmblem(badge, team.Badge?.ID ?? 0, ZavoConstants.CosmeticType.Badge);
    }

    /// <summary>The winner stands in the light, the loser steps back.</summary>
    public void ShowOutcome(ResultMood felt)
    {
        // Among the menus the page is kept from one result to the next.
        rays.SetActive(felt.IsWin);
        if (felt.IsWin)
            rays.Rise();
        badge.Scale = felt.IsWin ? 1.5f : 1;
        badge.ScaleTo(felt.IsWin ? 1.12f : felt.IsLoss ? 0.88f : 1, RiseSeconds);
        badge.FadeTo(felt.IsLoss ? 0.6f : 1, RiseSeconds);
    }

    public void ShowOwnClub()
    {
        Club club = ZavoController.Zavoaccount.Club;
        Show(new TeamData
        {
            Name = ClubNames.Shown(club), Badge = new TeamBadgeData { ID = club.BadgeID },
            Banner = new TeamBannerData { ID = club.BannerID },
        });
    }
}
