using static Zavo.CardConstants;

namespace Zavo;

/// <summary>All that a pack held, side by side, the best card first.</summary>
public sealed class PackSummary : ScrollView
{
    private const int MostColumns = 7, MostShownLarge = 5;
    private const float SlotWidth = 216, CardHeight = 304, SecondsBeforeSlots = 0.5f;

    private readonly List<Widget> rewardContainers = [];
    private readonly Grid slots;

    public PackSummary()
    {
        Name = "Summary";
        Scrolled = new Widget { Padding = 16, Content = [new Grid { Name = "Slots", Anchor = Anchor.Centre }.As(out slots)] };
    }

    /// <summary>The cards that the club had before.</summary>
    public OrderedDictionary<int, Player> duplicatePlayersDict { get; set; } = [];

    public async void CreateSmallCardForPlayer(Player player)
    {
        var holder = new Widget { Name = "Card", Height = CardHeight, ContentAnchor = Anchor.BottomCentre, Interactable = false };
        Widget slot = AddSlot(holder);
        // A shiny card that comes again lasts longer instead.
        if (duplicatePlayersDict.ContainsKey(player.PlayerID) && !CardData.IsShinyCard(player.CardType))
            slot.AddChild(DuplicateNote(player));
        SceneObject? card = await AddressablesController.Instance.CreatePlayerOwnedCard(player, CardSize.Small, holder);
        card?.Get<PlayerCardBase>()!.HideAccountTrainingContent(player.PlayerData);
    }

    /// <summary>Gives the image for the reward's picture.</summary>
    public Image CreateNonPlayerReward(string amount, string name)
    {
        AddSlot(new Card
        {
            Name = "Reward", Height = CardHeight, Floats = false,
            Content =
            [
                new Image { Name = "ItemImage", Grow = 1, WaitsForPicture = true }.As(out Image picture),
                new Text(amount, Look.Section) { Name = "Amount", Align = 0.5f }.Hidden(amount == ""),
                new Text(name, Look.Small) { Name = "RewardName", Align = 0.5f, MaxLines = 2 }.Hidden(name == ""),
            ],
        });
        return picture;
    }

    public void StartPackSummary(Action shown)
    {
        // Rows of nearly equal length.
        int rows = Math.Max(1, (rewardContainers.Count + MostColumns - 1) / MostColumns);
        slots.Columns = Math.Max(1, (rewardContainers.Count + rows - 1) / rows);
        slots.Width = slots.Columns * (SlotWidth + slots.Gap) - slots.Gap;
        slots.Scale = rewardContainers.Count <= MostShownLarge ? 1.4f : 1;

        AudioController.Instance.PlaySFX(AudioController.SoundEffect.PACK_SUMMARY);
        Tween.Delay(this, SecondsBeforeSlots, () =>
        {
            foreach ((int i, Widget slot) in rewardContainers.Index())
            {
                slot.SiblingIndex = 0;
                slot.SetActive(true);
                slot.Arrive(delay: 0.04f * (rewardContainers.Count - 1 - i));
            }
            shown();
        });
    }

    private static Row DuplicateNote(Player player)
    {
        var icon = new Image { Name = "ClubValueIcon", Width = 36, Height = 36, Anchor = Anchor.Centre, WaitsForPicture = true };
        _ = AddressablesController.Instance.LoadAddressableByType(AddressableData.AddressableSpriteType.DraftPoints, 0, icon);
        string words = Translation.GetText("zavo-duplicate-club-value")
            .Replace("{Number}", Helpers.FormatNumberString(Helpers.CalculateClubValueForPlayers(player)));
        return new Row
        {
            Name = "Duplicate", Gap = 8,
            Content = [icon, new Text(words, Look.Small with { Size = 20 }) { Name = "Text", Grow = 1, MaxLines = 3 }],
        };
    }

    private Widget AddSlot(Widget shown)
    {
        rewardContainers.Add(slots.AddChild(new Column { Name = "Slot", Gap = 8, Content = [shown] }.Hidden()));
        return rewardContainers[^1];
    }
}
