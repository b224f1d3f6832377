using static Zavo.ZavoConstants;

namespace Zavo;

public sealed class NamePlateCosmetic(ZavoAccount account) : UserCosmetic(
    CosmeticType.Nameplate, "zavo-profile-choose-nameplate", account.Cosmetics_Banners,
    GetItemIDForCosmetic(CosmeticType.Nameplate, account.Club));
