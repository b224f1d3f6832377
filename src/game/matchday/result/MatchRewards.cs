using static Zavo.AddressableData;
using static Zavo.DivisionUpdate;

namespace Zavo;

/// <summary>
/// What a match has brought: a change of division or a mark on the way to it, packs, money, points and levels of the season
/// pass; and what it has used up.
/// </summary>
internal sealed class MatchRewards : Column
{
    private const float TileWidth = 300, TileHeight = 304;

    private readonly Widget packPanel, smallRewards, divisionChange, promotion, relegated, pack, divisionPack;
    private readonly Widget seasonPass, levelBar;
    private readonly Widget expiry, expiredCardsPart, expiredCards, expiredAbilitiesPart, expiredAbilities;
    private readonly Text changeText, packName, divisionPackName, newLevel;
    private readonly Image divisionCrest, trophy, packImage, divisionPackImage;
    private readonly Tile cash, credits, points;

    public MatchRewards()
    {
        // Below the gap for messages.
        (Name, Anchor, Margin, ContentAnchor) = ("Rewards", Anchor.TopCentre, (0, 424, 0, 0), Anchor.TopCentre);
        packPanel = new Row
        {
            Name = "Panel1",
            Content =
            [
                divisionChange = Pictured("DivisionUpdate", changeText = Caption(),
                    divisionCrest = Picture("DivImage"), trophy = Picture("TrophyImage").Hidden(),
                    promotion = Arrow("Promotion", Icons.Up, Look.Good), relegated = Arrow("Relegated", Icons.Down, Look.Bad)),
                divisionPack = Pictured("DivisionPack", divisionPackName = Caption(),
                    divisionPackImage = Picture("Image")).Hidden(),
                pack = Pictured("Packs", packName = Caption(), packImage = Picture("Image")).Hidden(),
            ],
        }.Hidden();
        smallRewards = new Row
        {
            Name = "Panel2",
            Content =
            [
                cash = new Tile("Cash", "match-reward-cash", new Coin(Currency.Coins) { Width = 112, Height = 112 }),
                credits = new Tile("Credits", "match-reward-credits", new Coin(Currency.Gems) { Width = 112, Height = 112 }),
                points = new Tile("XP", "match-reward-points",
                    new Icon(Icons.Star, Look.Accent) { IsFilled = true, Width = 112, Height = 112 }),
            ],
        }.Hidden();
        seasonPass = new Card
        {
            Name = "SeasonPass", Width = 760, Padding = (32, 16), Gap = 8,
            Content =
            [
                levelBar = LevelBar.Create(includeOverflowXP: true, showsTime: false),
                newLevel = new Text("", Look.BodyStrong with { Colour = Look.Premium })
                {
                    Name = "NewLevel", Align = 0.5f,
                }.Hidden(),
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
            new Row { Gap = 48, ContentAnchor = Anchor.MiddleAcross, Content = [seasonPass, expiry] },
        ];
    }

    public Widget Points => points;

    public void ShowCash(long amount) => cash.Value.Value = Gain(amount);

    /// <param name="divisionBefore">In which the match was played.</param>
    public void ShowDivisionChange(ResultData result, int divisionBefore)
    {
        string? mark = result.DivisionHasChanged() ? null : FindMarkPassed();
        packPanel.SetActive(result.DivisionHasChanged() || mark != null);
        divisionChange.SetActive(packPanel.ActiveSelf);
        divisionPack.SetActive(result.HasDivisionReward());
        if (mark != null)
            ShowMark(mark);
        if (result.divisionUpdate is not { promoType: var change })
            return;
        UIController.Instance.LoadDivisionCrest(divisionCrest, ZavoController.Zavoaccount.Division.DivisionID + 1);
        changeText.Value = Translation.GetText($"match-division-{change}".ToLowerInvariant());
        promotion.SetActive(change is PromotionType.Promotion or PromotionType.Champions);
        relegated.SetActive(change == PromotionType.Relegation);
        divisionCrest.SetActive(change != PromotionType.Champions);
        trophy.SetActive(change == PromotionType.Champions);
        if (trophy.ActiveSelf)
            UIController.Instance.LoadTrophyImage(trophy, divisionBefore + 1);
        if (result.HasDivisionReward())
        {
            string won = result.divisionUpdate.reward;
            UIController.Instance.LoadPackImage(won, divisionPackImage);
            divisionPackName.Value = Translation.GetText($"match-pack-{change}".ToLowerInvariant())
                .Replace("{Pack}", SeasonWidgets.PackName(won));
        }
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
        ShowSeasonPass(result.battlePassData);
        AudioController.Instance.PlaySFX(AudioController.SoundEffect.PACK_RECEIEVE_CASH);
    }

    public void ShowExpiredItems(PostMatchController match)
    {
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
        seasonPass.SetActive(false);
    }

    /// <summary>One after the other, from the left.</summary>
    public void DealTiles(float share)
    {
        Widget[] all = [divisionChange, divisionPack, pack, cash, credits, points, seasonPass];
        Widget[] tiles = [.. all.Where(static tile => tile.ActiveSelf)];
        for (int i = 0; i < tiles.Length; i++)
        {
            float dealt = Math.Clamp(share * (tiles.Length + 1) - i, 0, 2) / 2;
            (tiles[i].Opacity, tiles[i].Offset) = (dealt, new Vector2(0, 40 * (1 - dealt) * (1 - dealt)));
        }
    }

    /// <summary>The points that decide the division's season are reached before its last match.</summary>
    private static string? FindMarkPassed()
    {
        ZavoAccount account = ZavoController.Zavoaccount;
        (UsersDivision now, UsersDivision? before) = (account.Division, account.PreviousDivision);
        if (before?.DivisionID != now.DivisionID || ZavoMetaData.GetDivisionDataByID(now.DivisionID) is not { } rules)
            return null;

        bool isTop = now.GetNextDivisionID() == now.DivisionID;
        return Passes(rules.ChampionCriteria) ? "match-title-safe"
            : !isTop && Passes(rules.PromoCriteria) ? "match-promotion-safe"
            : Passes(rules.MidTableCriteria) ? "match-survival-safe"
            : null;

        bool Passes(int mark) => before.TotalPoints < mark && now.TotalPoints >= mark;
    }

    private void ShowMark(string key)
    {
        int division = ZavoController.Zavoaccount.Division.DivisionID;
        bool isTitle = key == "match-title-safe";
        changeText.Value = Translation.GetText(key);
        promotion.SetActive(key == "match-promotion-safe");
        relegated.SetActive(false);
        divisionCrest.SetActive(!isTitle);
        trophy.SetActive(isTitle);
        UIController.Instance.LoadDivisionCrest(divisionCrest, division + 1);
        UIController.Instance.LoadTrophyImage(trophy, division + 1);
        AudioController.Instance.PlaySFX(AudioController.SoundEffect.SHIELD_FALLING);
    }

    private void ShowSeasonPass(BattlePassData? gained)
    {
        seasonPass.SetActive(gained?.BPXPAdded > 0);
        levelBar.Get<LevelBar>()!.FillUp(gained?.BPXPAdded ?? 0);
        newLevel.SetActive(gained?.BPLevelUpAmt > 0);
        if (!newLevel.ActiveSelf)
            return;

        int level = SeasonPassRules.Pass.Level;
        IEnumerable<string> rewards =
            from reached in Enumerable.Range(level - gained!.BPLevelUpAmt + 1, gained.BPLevelUpAmt)
            from isPremium in (bool[])[false, true]
            where SeasonPassRules.IsWaiting(reached, isPremium)
            select Describe(SeasonPassRules.RewardOf(reached, isPremium)!);
        string[] title = [Translation.GetText("zavo-season-pass"), Translation.WithNumber("zavo-level", level)];
        newLevel.Value = string.Join(" · ", title.Concat(rewards));
    }

    private static string Describe(RewardItem reward) => reward is PackReward pack
        ? SeasonWidgets.PackName(pack.PackID ?? "")
        : $"{SeasonWidgets.AmountOf(reward)} {reward.GetName()}".Trim();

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
