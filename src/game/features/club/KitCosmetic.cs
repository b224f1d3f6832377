using static Zavo.ZavoConstants;

namespace Zavo;

public sealed class KitCosmetic(ZavoAccount account) : UserCosmetic(
    CosmeticType.Kit, "zavo-profile-select-kit", account.Cosmetics_Kits, GetItemIDForCosmetic(CosmeticType.Kit, account.Club));
