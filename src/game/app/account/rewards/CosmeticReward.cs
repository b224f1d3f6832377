/*
 * A reward that unlocks one cosmetic, given by its type number and its ID. Kind turns the number
 * into the enum, and both GetImage and GiveRewardToUser branch on it, so a new type needs a case
 * in each. Types without a case are logged and otherwise ignored.
 */
using static Zavo.ZavoConstants;

namespace Zavo;

public sealed class CosmeticReward : RewardItem
{
    public int CosmeticID, CosmeticType;

    /// <summary>
    /// The cast doesn't check the number: an undefined one falls through to the default branches.
    /// Since the field CosmeticType hides the enum's name in expressions, the cases below spell out
    /// ZavoConstants.CosmeticType.
    /// </summary>
    private CosmeticType Kind => (CosmeticType)CosmeticType;

    public override string GetName() => Translation.GetText("zavo-cosmetic");

    public override void GetImage(Image imageToChange, params object[]? args)
    {
        switch (Kind)
        {
            case ZavoConstants.CosmeticType.Kit or ZavoConstants.CosmeticType.Badge or ZavoConstants.CosmeticType.Nameplate
                or ZavoConstants.CosmeticType.Stadium_CornerFlag or ZavoConstants.CosmeticType.Stadium_PitchStyle:
                _ = AddressablesController.Instance.LoadAddressableByType(Kind, CosmeticID, imageToChange);
                break;
            case ZavoConstants.CosmeticType.Stadium_Seat:
                ShowSeats(imageToChange);
                break;
            default:
                Debug.LogError("Cosmetic type not implemented");
                break;
        }
    }

    public override void GiveRewardToUser(string placement)
    {
        ZavoAccount account = ZavoController.Zavoaccount;
        // Picks the account's own list, not a copy, so the Add below changes the account directly.
        List<int>? owned = Kind switch
        {
            ZavoConstants.CosmeticType.Kit => account.Cosmetics_Kits,
            ZavoConstants.CosmeticType.Badge => account.Cosmetics_Badges,
            ZavoConstants.CosmeticType.Nameplate => account.Cosmetics_Banners,
            ZavoConstants.CosmeticType.Stadium_Seat => account.Cosmetics_Stadium_Seats,
            ZavoConstants.CosmeticType.Stadium_CornerFlag => account.Cosmetics_Stadium_CornerFlags,
            ZavoConstants.CosmeticType.Stadium_PitchStyle => account.Cosmetics_Stadium_Pitch,
            _ => null,
        };
        // Null means a type without a case, or an account list that is itself null. An ID already
        // owned is not added again, so giving the same reward twice leaves one entry.
        if (owned == null)
            Debug.LogError("Cosmetic type not implemented");
        else if (!owned.Contains(CosmeticID))
            owned.Add(CosmeticID);
    }

    public override string GetAnimationClip() => "SeasonPassBadge";

    /// <summary>All seats share one white picture, tinted with the colour of the cosmetic.</summary>
    private void ShowSeats(Image imageToChange)
    {
        // Null when the shop isn't loaded or has no seat with this ID; both end in the same logged
        // error, and the image stays as it was.
        Product? seats = ZavoController.Instance.ShopLoader?.Controller
            .GetProductsByCategoryNameAndType(nameof(ProductCategory.Cosmetics), nameof(ZavoConstants.CosmeticType.Stadium_Seat))
            .FirstOrDefault(product => product.ID == CosmeticID);
        if (seats == null)
        {
            Debug.LogError("Seat Image Missing");
            return;
        }
        ImageController.Instance.LoadImage("seats", imageToChange, ImageType.Generic, 0);
        imageToChange.Colour = StadiumCosmetic.GetCosmeticColour(seats.ID);
    }
}
