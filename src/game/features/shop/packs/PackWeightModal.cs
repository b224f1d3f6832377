using static Zavo.CardConstants;

namespace Zavo;

/// <summary>For each slot of a pack, the chance that at least one of its cards is of a type.</summary>
public sealed class PackWeightModal : BaseModalUI
{
    private readonly DropRateList list;

    private PackWeightModal(out Widget page) => page = new Widget
    {
        Content = [new ModalFrame(1500) { Content = [new DropRateList(columns: 3).As(out list)] }],
    };

    public static Widget Create() => new PackWeightModal(out Widget page) { ModalID = UIConstants.Modal.PackWeight }.On(page);

    public override void InitModal(BaseModalEvent opts)
    {
        SetModalTitle(Translation.GetText("pack-drop-rates"));
        PackData? pack = PackData.Of(((PackWeightModalOpts)opts).PackProduct);
        foreach ((PackContents slot, string number) in DropRateList.Together(pack))
        {
            list.AddSlot(number);
            if (slot.packData.Count == 0)
                list.AddItemRow(slot, PlayerOf);
            foreach ((int type, float percent) in StaticData.GetCardPercentages(slot).OrderBy(static entry => entry.Key))
                list.AddCardRow((PlayerCardType)type, TitleOf((PlayerCardType)type), DropRateList.Percent(percent));
        }
    }

    private static string PlayerOf(PlayerCardType type) => Translation.GetText("zavo-pn-title-player")
        .Replace("{CardType}", Translation.GetText(CardData.GetCardTypeTranslation(type)));

    private static string TitleOf(PlayerCardType type) => DropRateList.PlainCardTitle(type) ?? Writing.Fill(
        Writing.InCapitals(Translation.GetText("zavo-pn-title-player")), "CardType",
        Translation.GetText(CardData.GetCardTypeTranslation(type)));
}
