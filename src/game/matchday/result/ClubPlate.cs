namespace Zavo;

/// <summary>A club on the pages around a match: its badge, and its name on its nameplate.</summary>
internal sealed class ClubPlate : Column
{
    private readonly Image badge, nameplate;
    private readonly Text name;

    public ClubPlate(float badgeWidth)
    {
        (Gap, ContentAnchor, Width) = (16, Anchor.TopCentre, 520);
        Content =
        [
            badge = new Image { Name = "Badge", WaitsForPicture = true, Width = badgeWidth, Height = badgeWidth * 1.1f },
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
