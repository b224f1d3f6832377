namespace Zavo;

public sealed class NamePlateCosmetic(ZavoAccount account)
    : UserCosmetic(
        ZavoConstants.CosmeticType.Nameplate, "zavo-profile-choose-nameplate", account.Cosmetics_Banners, account.Club.BannerID);
