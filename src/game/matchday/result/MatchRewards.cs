using static Zavo.AddressableData;
using static Zavo.DivisionUpdate;

namespace Zavo;

/// <summary>
/// What a match has brought: a change of division, a pack, money and points of the season pass; and what it has used up.
/// </summary>
internal sealed class MatchRewards : Column
{
    private const float TileWidth = 300, TileHeight = 304;

    private readonly Widget packPanel, smallRewards, divisionChange, promotion, relegated, pack;
    private readonly Widget expiry, expiredCardsPart, expiredCards, expiredAbilitiesPart, expiredAbilities;
    private readonly Text changeText, packName;
    private readonly Image divisionCrest, trophy, packImage;
    private readonly Tile cash, credits, points;

    public MatchRewards()
    {
        // Between the gap for messages and the buttons.
        (Name, Margin, ContentAnchor, Gather) = ("Rewards", (0, 424, 0, 152), Anchor.TopCentre, 0.5f);
        packPanel = new Row
        {
            Name = "Panel1",
            Content =
            [
                divisionChange = Pictured("DivisionUpdate", changeText = Caption(),
                    divisionCrest = Picture("DivImage"), trophy = Picture("TrophyImage").Hidden(),
                    promotion = Arrow("Promotion", Icons.Up, Look.Good), relegated = Arrow("Relegated", Icons.Down, Look.Bad)),
                pack = Pictured("Packs", packName = Caption(), packImage = Picture("Image")).Hidden(),
            ],
        }.Hidden();
        smallRewards = new Row
        {
            Name = "Panel2",
            Content =
            [
                cash = new Tile("Cash", "match-reward-cash", new Coin(Currency.Cash) { Width = 112, Height = 112 }),
                credits = new Tile("Credits", "match-reward-credits", new Coin(Currency.Credits) { Width = 112, Height = 112 }),
                points = new Tile("XP", "match-reward-points",
                    new Icon(Icons.Star, Look.Accent) { IsFilled = true, Width = 112, Height = 112 }),
            ],
        }.Hidden();
        expiry = new Row
        {
            Name = "ExpiringCards", Gap = 64,
            Content =
            [
                expiredCardsPart = Expired("ExpiringCards", "qev-expiring-shiny-cards", expiredCards = new Row { Gap = 8 }),
                expiredAbilitiesPart = Expired(
                    "ExpiringSpecialAbilities", "qev-expiring-abilities",
                    expiredAbilities = new Row { Name = "Ability", Gap = 16 }),
            ],
        }.Hidden();
        Content =
        [
            new Row { Content = [packPanel, smallRewards] },
            expiry,
        ];
    }

    public Widget Points => points;

    public void ShowCash(long amount) => cash.Value.Value = Gain(amount);

    /// <param name="divisionBefore">In which the match was played.</param>
    public void ShowDivisionChange(ResultData result, int divisionBefore)
    {
        packPanel.SetActive(result.DivisionHasChanged());
        divisionChange.SetActive(packPanel.ActiveSelf);
        if (result.divisionUpdate is not { promoType: var change })
            return;
        UIController.Instance.LoadDivisionCrest(divisionCrest, ZavoController.Zavoaccount.Division.DivisionID + 1);
        changeText.Value = Translation.GetText($"match-division-{change}".ToLowerInvariant());
        promotion.SetActive(ZavoController.Zavoaccount.Division.DivisionID > divisionBefore);
        relegated.SetActive(change == PromotionType.Relegation);
        divisionCrest.SetActive(change != PromotionType.Champions);
        trophy.SetActive(change == PromotionType.Champions);
        if (trophy.ActiveSelf)
            UIController.Instance.LoadTrophyImage(trophy, divisionBefore + 1);
        AudioController.Instance.PlaySFX(AudioController.SoundEffect.SHIELD_FALLING);
    }

    public void ShowGains(ResultData result)
    {
        Debug.Log("Post Match: setup rewards screen");
        smallRewards.SetActive(true);
        pack.SetActive(result.matchReward?.packData != null);
        if (result.matchReward?.packData is { } won)
        {
            // A pack is won without a change of division too.
            packPanel.SetActive(true);
            UIController.Instance.LoadPackImage(won.PackID, packImage);
            packName.Value = Translation.GetText(ZavoConstants.GetPackTypeNameForTranslation(won.PackID!));
        }
        cash.SetActive(result.cashAmount > 0);
        ShowCash(result.cashAmount + Math.Max(0, result.divisionUpdate?.cash ?? 0));
        credits.SetActive(result.creditsAmount > 0);
        credits.Value.Value = Gain(result.creditsAmount);
        points.SetActive(result.battlePassData?.BPXPAdded > 0);
        points.Value.Value = Gain(result.battlePassData?.BPXPAdded ?? 0);
        AudioController.Instance.PlaySFX(AudioController.SoundEffect.PACK_RECEIEVE_CASH);
    }

    public void ShowExpiredItems(PostMatchController match)
    {
        expiredCards.Replace();
        expiredAbilities.Replace();
        expiredCardsPart.SetActive(match.expiringCardsAfterMatch.Count > 0);
        expiredAbilitiesPart.SetActive(match.expiringAbilitiesAfterMatch.Count > 0);
        expiry.SetActive(expiredCardsPart.ActiveSelf || expiredAbilitiesPart.ActiveSelf);
        foreach (PlayerData player in match.expiringCardsAfterMatch)
        {
            var photo = new Image { Name = "Value", WaitsForPicture = true, Margin = 8 };
            Load(AddressableSpriteType.LargePlayerCardImage, player.CardType,
                expiredCards.AddChild(
                    new Image { Name = "Card", Width = 80, Height = 110, WaitsForPicture = true, Content = [photo] }));
            PlayerPortrait.Load(player, photo, isAction: true);
        }
        foreach ((int ability, int count) in match.expiringAbilitiesAfterMatch)
        {
            var amount = new Text($"{count}", Look.BodyStrong)
            {
                Name = "Value", Anchor = Anchor.BottomRight, Outline = Look.Veil
            };
            Load(AddressableSpriteType.SpecialAbilities, ability,
                expiredAbilities.AddChild(
                    new Image { Name = "Ability", Width = 80, Height = 80, WaitsForPicture = true, Content = [amount] }));
        }
    }

    public void Clear()
    {
        smallRewards.SetActive(false);
        packPanel.SetActive(false);
    }

    /// <summary>One after the other, from the left.</summary>
    public void DealTiles(float share)
    {
        Widget[] all = [divisionChange, pack, cash, credits, points];
        Widget[] tiles = [.. all.Where(static tile => tile.ActiveSelf)];
        for (int i = 0; i < tiles.Length; i++)
        {
            float dealt = Math.Clamp(share * (tiles.Length + 1) - i, 0, 2) / 2;
            (tiles[i].Opacity, tiles[i].Offset) = (dealt, new Vector2(0, 40 * (1 - dealt) * (1 - dealt)));
        }
    }

    private static string Gain(long amount) => "+" + Helpers.FormatNumberString(amount);

    private static void Load(AddressableSpriteType kind, int id, Image image) =>
        _ = AddressablesController.Instance.LoadAddressableByType(kind, id, image);

    private static Text Caption() => new("", Look.BodyStrong) { Name = "Text", Align = 0.5f, MaxLines = 2 };

    private static Image Picture(string name) => new() { Name = name, WaitsForPicture = true };

    private static Widget Arrow(string name, Shape sign, Colour colour) =>
        new Icon(sign, colour) { Name = name, Anchor = Anchor.TopRight, Width = 64, Height = 64 }.Hidden();

    private static Card Pictured(string name, Widget words, params Widget[] pictures) => new()
    {
        Name = name, Width = TileWidth, Height = TileHeight, Gap = 12,
        Content = [new Widget { Grow = 1, Content = pictures }, words],
    };

    private static Widget Expired(string name, string titleKey, Widget holder) => new Column
    {
        Name = name, Gap = 8, ContentAnchor = Anchor.TopCentre,
        Content = [new Text(Translation.GetText(titleKey), Look.Small) { Name = "Title" }, holder],
    }.Hidden();

    /// <summary>An amount under the sign of what it is.</summary>
    private sealed class Tile : Card
    {
        public Tile(string name, string key, Widget sign)
        {
            (Name, Width, Height, Gap, sign.Anchor) = (name, TileWidth, TileHeight, 4, Anchor.Centre);
            Content =
            [
                new Widget { Grow = 1, Content = [sign] },
                new Widget { Name = "TextPanel", Content = [Value] },
                new Text(Translation.GetText(key), Look.Small) { Align = 0.5f },
            ];
        }

        public Text Value { get; } = new("", Look.Figure with { Figures = true }) { Name = "Value", Align = 0.5f };
    }
}
