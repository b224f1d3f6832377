using static Zavo.ZavoConstants;

namespace Zavo;

/// <summary>What the club will wear once its editor is saved.</summary>
public sealed class EditCosmetics(ZavoAccount account)
{
    public UserCosmetic NewBadge { get; } = new(CosmeticType.Badge, "zavo-profile-choose-badge", account.Cosmetics_Badges, account.Club.BadgeID);

    public UserCosmetic NewKit { get; } = new(CosmeticType.Kit, "zavo-profile-select-kit", account.Cosmetics_Kits, account.Club.Kit.HomeID);

    public UserCosmetic NewNamePlate { get; } =
        new(CosmeticType.Nameplate, "zavo-profile-choose-nameplate", account.Cosmetics_Banners, account.Club.BannerID);
}
