using static Zavo.ZavoConstants;

namespace Zavo;

public sealed class KitCosmetic(ZavoAccount account) : UserCosmetic(
    CosmeticType.Kit, "zavo-profile-select-kit", account.Cosmetics_Kits, GetItemIDForCosmetic(CosmeticType.Kit, account.Club));

public sealed class BadgeCosmetic(ZavoAccount account) : UserCosmetic(
    CosmeticType.Badge, "zavo-profile-choose-badge", account.Cosmetics_Badges,
    GetItemIDForCosmetic(CosmeticType.Badge, account.Club));

public sealed class NamePlateCosmetic(ZavoAccount account) : UserCosmetic(
    CosmeticType.Nameplate, "zavo-profile-choose-nameplate", account.Cosmetics_Banners,
    GetItemIDForCosmetic(CosmeticType.Nameplate, account.Club));

public sealed class CosmeticDeselect : EventBase;

public sealed class NewSelectionCosmetic(int itemID) : EventBase
{
    public readonly int ItemID = itemID;
}
