/*
 * Binds the shared cosmetic base to badges, with the account's collection and its club's badge.
 */
using static Zavo.ZavoConstants;

namespace Zavo;

public sealed class BadgeCosmetic(ZavoAccount account) : UserCosmetic(
    CosmeticType.Badge, "zavo-profile-choose-badge", account.Cosmetics_Badges,
    GetItemIDForCosmetic(CosmeticType.Badge, account.Club));
