using static Zavo.CardConstants;

namespace Zavo;

/// <summary>The chance of each colour for each card of a pack, with that of its shiny kind beside it.</summary>
public sealed class PackWeightingPanel : Column
{
    private readonly DropRateList list;
    private bool isInitialised;

    public PackWeightingPanel(Action close)
    {
        (Name, Gap) = ("WeightingsPanel", 16);
        AddChild(new Row
        {
            ContentAnchor = Anchor.MiddleLeft,
            Content =
            [
                new QuonButton(icon: Icons.Back, clicked: close) { Name = "CloseWeights" }.Square(),
                new Text(Translation.GetText("pack-drop-rates"), Look.Section) { Name = "Title" },
            ],
        });
        list = AddChild(new DropRateList(columns: 3) { Grow = 1 });
    }

    public void SetupWeightingsPanel(PackData pack)
    {
        if (isInitialised)
            return;

        isInitialised = true;
        foreach (PackContents slot in pack.Slots())
        {
            list.AddSlot(slot.packData.Count > 0 ? Translation.GetText("qev-shiny") : "");
            if (slot.packData is [var chances, ..])
                AddDrawnCards(StaticData.GetCardPercentages(slot).Keys, chances);
            else
                list.AddItemRow(slot, TitleOf);
        }
    }

    private static string TitleOf(PlayerCardType type) =>
        DropRateList.PlainCardTitle(type) ?? Translation.GetText("zavo-elite-player");

    private void AddDrawnCards(ICollection<int> listed, OrderedDictionary<int, float> chances)
    {
        foreach (PlayerCardType type in listed.Order().Cast<PlayerCardType>())
        {
            PlayerCardType shiny = CardData.GetShinyCardEquivalntToType(type);
            if (!CardData.IsShinyCard(type) || shiny == type)
                list.AddCardRow(type, TitleOf(type), Chance(type), listed.Contains((int)shiny) ? Chance(shiny) : "0%");
        }

        string Chance(PlayerCardType type) => DropRateList.Percent(chances.GetValueOrDefault((int)type) * 100);
    }
}
