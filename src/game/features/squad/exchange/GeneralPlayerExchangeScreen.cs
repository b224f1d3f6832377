using static Zavo.CardConstants;

namespace Zavo;

/// <summary>The four steps from one colour of card to the next, and whether the club can take them.</summary>
public sealed class GeneralPlayerExchangeScreen : MenuPart
{
    public enum PlayerExchangeState { Unlocked, LevelLocked, SquadSizeLocked, CardTypeLocked, CardMaxedLocked }

    private const float LockedAlpha = 0.2f;

    /// <summary>By the type that is handed in.</summary>
    private static readonly string[] tileNames = ["CommonExchange", "UncommonExchange", "RareExchange", "EliteExchange"];

    public static Widget Create()
    {
        var panel = new Row { Name = "Tiers" };
        panel.Add(new GeneralPlayerExchangeScreen());
        return panel;
    }

    public static PlayerExchangeState GetState(PlayerCardType from)
    {
        var unlock = (ExchangeFeatureUnlock)StaticData.GetFeatureFor(FeatureUnlockScreenCategory.Exchange, Account.ClubLevel)!;
        if (unlock.FeatureObject.LockedExchangeUpgradeOptionsIndex.Contains((int)from + 1))
            return PlayerExchangeState.LevelLocked;
        if (!ExchangeRules.ValidateExchange(new PlayerExchangeRequirementsInfo()))
            return PlayerExchangeState.SquadSizeLocked;
        if (Account.GetCardTypeCount(from) < ExchangeCardsRequiredAmount)
            return PlayerExchangeState.CardTypeLocked;

        return Account.GetCardTypeCount(from + 1) == TotalOf(from + 1)
            ? PlayerExchangeState.CardMaxedLocked
            : PlayerExchangeState.Unlocked;
    }

    protected override void OnEnabled()
    {
        HearWhileShown<UpdateTranslations>(DrawTiles);
        DrawTiles(null);
    }

    private void DrawTiles(UpdateTranslations? _)
    {
        ((Widget)Object).Replace();
        for (var from = PlayerCardType.Silver; from < PlayerCardType.Gold; from++)
            Object.AddChild(Tile(from, from + 1, GetState(from)));
    }

    private static void InitButtonClick(PlayerCardType from, PlayerCardType to, PlayerExchangeState state)
    {
        if (state == PlayerExchangeState.Unlocked)
            OpenExchangeScreen(from, to);
        else if (state == PlayerExchangeState.LevelLocked)
            UIController.Instance.ChangeScreen(UIConstants.Screen.ClubUpgrade);
        else
            UIController.Instance.ShowToast(Refusal(to, state), overrideShowing: true);
    }

    private static void OpenExchangeScreen(PlayerCardType from, PlayerCardType to) =>
        PlayerExchangeScreen.Open(new PlayerExchangeRequirementsInfo(PlayerExchangeChallengeType.Standard, to, from));

    private static string Refusal(PlayerCardType to, PlayerExchangeState state) => state switch
    {
        PlayerExchangeState.SquadSizeLocked => Translation.GetText("zavo-player-exchange-not-enough-players"),
        PlayerExchangeState.CardTypeLocked => Translation.GetText("zavo-not-enough-players"),
        _ => WithTitle(Translation.GetText("zavo-maxed-out-card-type"), to),
    };

    private static string StateText(PlayerCardType from, PlayerCardType to, PlayerExchangeState state) => state switch
    {
        PlayerExchangeState.Unlocked =>
            WithTitle(Translation.WithNumber("zavo-wildcard-owned", Account.GetCardTypeCount(from)), from),
        PlayerExchangeState.LevelLocked =>
            Writing.InCapitals(Translation.WithNumber("zavo-club-level-unlocked", GetUnlockLevel(to))),
        PlayerExchangeState.SquadSizeLocked =>
            Writing.InCapitals(Translation.GetText("zavo-player-exchange-not-enough-players")),
        PlayerExchangeState.CardTypeLocked =>
            Writing.InCapitals(WithTitle(Translation.GetText("zavo-not-enough-card-type-specific"), from)),
        _ => $"{Account.GetCardTypeCount(to)}/{TotalOf(to)}",
    };

    private static int GetUnlockLevel(PlayerCardType to) =>
        to is >= PlayerCardType.Green and <= PlayerCardType.Gold ? 2 * (int)to : -1;

    private static int TotalOf(PlayerCardType type) =>
        ZavoMetaData.MetaData.PlayerData.CardTypeCriteria[(int)type].TotalPlayerCount;

    private static string WithTitle(string text, PlayerCardType type) => text.Replace("{CardType}", GetCardTypeTitle(type));

    private static string GetCardTypeTitle(PlayerCardType type) =>
        type <= PlayerCardType.Gold ? Translation.GetText($"zavo-{type}-players") : "";

    private static Card Tile(PlayerCardType from, PlayerCardType to, PlayerExchangeState state)
    {
        bool isOpen = state == PlayerExchangeState.Unlocked;
        Action press = () => InitButtonClick(from, to, state);
        return new Card
        {
            Name = tileNames[(int)from], Grow = 1, Floats = false, Clicked = press,
            Fill = Fill.Glow(
                Colour.Lerp(Look.Surface, ZavoConstants.GetPlayerColour((int)to), isOpen ? 0.45f : 0.12f), Look.Surface,
                new Vector2(0.5f, 0.38f), new Vector2(0.9f, 0.45f)),
            Content =
            [
                new Text(Translation.GetText($"qev-card-{to}"), Look.Section) { Name = "ContentHeader", Align = 0.5f },
                new Widget
                {
                    Grow = 1,
                    Content =
                    [
                        Fan(from, to, isOpen ? 1 : LockedAlpha),
                        new Disc(Icons.Lock, Look.Ink, 96) { Name = "Lock" }.Hidden(state != PlayerExchangeState.LevelLocked),
                    ],
                },
                new Text(StateText(from, to, state), Look.SmallStrong)
                {
                    Name = "CardAmount", Align = 0.5f, MaxLines = 2, Height = 60
                },
                new Row
                {
                    ContentAnchor = Anchor.MiddleLeft,
                    Content =
                    [
                        new Text(Translation.GetText("qev-cost"), Look.Small with { Capitals = true }) { Grow = 1 },
                        new Platform.Price(ExchangeRules.CostOf(to), Currency.Cash) { Name = "Cost" },
                    ],
                },
                new QuonButton(Translation.GetText("exchange-cards"), isOpen ? ButtonKind.Main : ButtonKind.Plain, clicked: press)
                {
                    Name = "ExchangeButton",
                },
            ],
        };
    }

    /// <summary>The cards that go, spread out below the one that comes.</summary>
    private static Widget Fan(PlayerCardType from, PlayerCardType to, float opacity)
    {
        var fan = new Widget { Name = "Image", Opacity = opacity };
        fan.AddChild(Backing(to, 190, new Vector2(0, -90), 0));
        fan.AddChild(new Icon(Icons.Up) { Offset = new Vector2(0, 76), Width = 48, Height = 48 });
        for (int i = 0; i < ExchangeCardsRequiredAmount; i++)
        {
            float side = i - (ExchangeCardsRequiredAmount - 1) / 2f;
            fan.AddChild(Backing(from, 80, new Vector2(side * 52, 164 + side * side * 3), side * 7));
        }

        return fan;
    }

    private static Panel Backing(PlayerCardType type, float width, Vector2 offset, float turnDegrees)
    {
        var picture = new Image { WaitsForPicture = true, KeepsAspect = false, Corner = width / 13 };
        picture.Opened = () => UIController.Instance.LoadSmallPlayerCardBacking(picture, type);
        return new Panel(Look.Ink)
        {
            Width = width, Height = width * 1.4f, Corner = width / 12, Padding = 2, Anchor = Anchor.Centre, Offset = offset,
            TurnDegrees = turnDegrees, CatchesPointer = false,
            Content = [picture, new Icon(Icons.Person, Look.Ink.WithAlpha(0.7f)) { Width = width / 2, Height = width / 2 }],
        };
    }
}
