using static Zavo.CardConstants;
using static Zavo.ZavoConstants;
using static Zavo.ZavoController;

namespace Zavo;

/// <summary>A pack. What may be in it is shown, and the pack is bought, in the dialog that it opens.</summary>
public sealed class PackTile : ShopTile
{
    public PackTile(Product product, PurchaseTypeZavo currency) : base(
        product, currency, Translation.GetServerText(product.Name), LightOf(TypeOf(product)),
        new Image { Name = "Image", WaitsForPicture = true, Margin = 16 }.As(out Image image), Contents(product))
    {
        (Title.Style, ChecksFunds) = (Look.Section, false);
        UIController.Instance.LoadPackSprite(TypeOf(product), image);
        Ask = () => Instance.Events.Emit(new PackConfirmModalOpts(product, currency));
        Add(new ObjectClipPlayer(new ObjectClip(ShopPackFloatAnimation.Clip, 0.5f)
            .Change(0, 1, shown => (Opacity, Offset) = (shown, new Vector2(0, 80 * (1 - shown))))));
    }

    internal static PackType TypeOf(Product product) =>
        Enum.TryParse($"{product.ImageReference}", out PackType type) ? type : PackType.Diamond;

    internal static Colour LightOf(PackType type) => type switch
    {
        PackType.Bronze => Colour.Hex("#D9884A"),
        PackType.Silver => Look.Quiet,
        PackType.Gold => Look.Premium,
        PackType.Diamond => Look.Information,
        _ => Colour.Hex("#A678FF"),
    };

    /// <summary>Such as "11 players + Kit".</summary>
    private static string Contents(Product product)
    {
        if (PackData.Of(product) is not { } pack)
            return "";
        int players = pack.CountPlayers();
        IEnumerable<string> cosmetics = pack.Slots()
            .Where(static slot => slot.itemID == (int)PackItemsServer.Cosmetic)
            .Select(static slot => Helpers.GetCosmeticTypeName((CosmeticType)slot.CosmeticType)).Distinct();
        return string.Join(
            " + ", players == 0 ? cosmetics : cosmetics.Prepend(Translation.WithNumber("zavo-total-players-title", players)));
    }
}
