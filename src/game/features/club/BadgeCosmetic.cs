namespace Zavo;

public sealed class BadgeCosmetic(ZavoAccount account)
    : UserCosmetic(ZavoConstants.CosmeticType.Badge, "zavo-profile-choose-badge", account.Cosmetics_Badges, account.Club.BadgeID);
