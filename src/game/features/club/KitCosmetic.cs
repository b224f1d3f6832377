namespace Zavo;

public sealed class KitCosmetic(ZavoAccount account)
    : UserCosmetic(ZavoConstants.CosmeticType.Kit, "zavo-profile-select-kit", account.Cosmetics_Kits, account.Club.Kit.HomeID);
