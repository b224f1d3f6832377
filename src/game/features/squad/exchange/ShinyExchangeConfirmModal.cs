using static Zavo.CardConstants;

namespace Zavo;

/// <summary>For the same price: a card that stays, or a shiny one for some games.</summary>
public sealed class ShinyExchangeConfirmModal : BaseModalUI
{
    private readonly Row choices;
    private readonly Text alsoLost;
    private PlayerCardType cardType;
    private int[] playersList = [];

    private ShinyExchangeConfirmModal(out Widget page) => page = new Widget
    {
        Content =
        [
            new ModalFrame(1_080)
            {
                Content =
                [
                    new Text(Translation.GetText("qev-shiny-explanation"), Look.Body with { Colour = Look.Quiet })
                    {
                        Name = "ShinyExplanation", Align = 0.5f, MaxLines = 2,
                    },
                    new Row { Name = "Content" }.As(out choices),
                    new Text("", Look.Body with { Colour = Look.Premium }) { Name = "AlsoLost", MaxLines = 4 }.As(out alsoLost),
                ],
            },
        ],
    };

    public static Widget Create() =>
        new ShinyExchangeConfirmModal(out Widget page) { ModalID = UIConstants.Modal.ShinyExchangeConfirm }.On(page);

    public override void InitModal(BaseModalEvent opts)
    {
        var request = (ShinyExchangeConfirmOpts)opts;
        (cardType, playersList) = (request.cardType, request.playersList);
        alsoLost.Value = LostWithCards.Describe(Account.GetPlayers(playersList));
        alsoLost.SetActive(alsoLost.Value.Length > 0);
        AddChoice("PermanentCard", cardType);
        choices.AddChild(new Text(Translation.GetText("qev-or"), Look.Section with { Colour = Look.Quiet })
        {
            Name = "CenterContainer"
        });
        AddChoice("ShinyCard", CardData.GetShinyCardEquivalntToTypeExchange(cardType));
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        AnalyticsEventLogger.LogEvent("exchangeStarted", "clubLevel", $"{Account.ClubLevel}", false);
        SetModalTitle(Translation.GetText("qev-select-exchange-reward"));
    }

    private void AddChoice(string name, PlayerCardType type)
    {
        bool isShiny = CardData.IsShinyCard(type);
        string games = $"{CardData.GetNumberOfGames(type)}";
        string lasts = isShiny
            ? Translation.GetText("qev-lasts-games").Replace("{x}", games)
            : Translation.GetText("exchange-stays");
        choices.AddChild(new Card
        {
            Name = name, Grow = 1, Floats = false, Fill = Look.Raised,
            Content =
            [
                new Text(Translation.GetText($"qev-card-{type}"), Look.Section) { Name = "Title", Align = 0.5f },
                new Image
                {
                    Name = "Card", WaitsForPicture = true, KeepsAspect = false, Width = 270, Height = 380, Corner = Look.Corner,
                    Anchor = Anchor.Centre,
                    Content =
                    [
                        new Icon(Icons.Person, Look.Ink.WithAlpha(0.7f)) { Width = 140, Height = 140 },
                        new Badge(games, Look.Premium) { Name = "Image", Anchor = Anchor.TopRight, Margin = 16 }.Hidden(!isShiny),
                    ],
                }.As(out Image backing),
                new Text(lasts, Look.Body with { Colour = Look.Quiet }) { Name = "Text", Align = 0.5f },
                new CostButton(ButtonKind.Main, () => Choose(isShiny)) { Name = "x_Button_Cash" }.As(out CostButton pay),
            ],
        });
        pay.ShowCost(ExchangeRules.CostOf(cardType), ZavoController.PurchaseTypeZavo.FreeCurrency);
        UIController.Instance.LoadPlayerCardBackingImage(backing, type);
    }

    private void Choose(bool shinyRequested)
    {
        if (Validator.ValidateUserCash(ExchangeRules.CostOf(cardType)))
            Request(new ExchangePlayers(playersList, Receive, shinyRequested));
    }

    private void Receive(object card)
    {
        Events.Emit(new ExchangeCompleteEvent((Player)card));
        CloseModal();
    }
}
