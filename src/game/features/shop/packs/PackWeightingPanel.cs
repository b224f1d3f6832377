using static Zavo.CardConstants;

namespace Zavo;

/// <summary>The chance of each colour for each card of a pack, with that of its shiny kind beside it.</summary>
public sealed class PackWeightingPanel : Column
{
    private readonly DropRateList list;
    private bool isInitialised;

    /// <summary>The way back to the offer.</summary>
    public Widget Closing { get; }

    public PackWeightingPanel(Action close)
    {
        (Name, Gap, Back) = ("WeightingsPanel", 16, close);
        Closing = new QuonButton(icon: Icons.Back, clicked: close) { Name = "CloseWeights" }.Square();
        AddChild(new Row
        {
            ContentAnchor = Anchor.MiddleLeft,
            Content =
            [
                Closing,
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
        foreach ((PackContents slot, string number) in DropRateList.Together(pack))
        {
            bool isDrawn = slot.packData is [_, ..];
            list.AddSlot(number, isDrawn ? Translation.GetText("qev-shiny") : "");
            if (isDrawn)
                AddDrawnCards(StaticData.GetCardPercentages(slot).Keys, slot.packData[0]);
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
                list.AddCardRow(type, TitleOf(type), Chance(type), ShinyChance(shiny));
        }

        string ShinyChance(PlayerCardType type) => listed.Contains((int)type) ? Chance(type) : Writing.Percent(0);

        string Chance(PlayerCardType type) => DropRateList.Percent(chances.GetValueOrDefault((int)type) * 100);
    }
}
