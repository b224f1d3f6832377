using static Zavo.CardConstants;

namespace Zavo;

/// <summary>What an exchange can yield: a card of the colour, or a shiny one of the colour below.</summary>
public sealed class ShinyCardExchangeContainer : Row
{
    private readonly Image shinyCardImage, playerCardImage;
    private readonly Text shinyText, playerText, rewardText, orText;

    private PlayerCardType cardType;

    public ShinyCardExchangeContainer()
    {
        ContentAnchor = Anchor.Centre;
        AddChild(new Text("", Look.Section) { Name = "HeaderTextBlue" }.As(out rewardText));
        AddChild(Reward("ShinyCardReward", out shinyCardImage, out shinyText));
        AddChild(new Widget
        {
            Name = "Divider",
            Content = [new Text("", Look.Body with { Colour = Look.Quiet }) { Name = "OrText" }.As(out orText)],
        });
        AddChild(Reward("PlayerCardReward", out playerCardImage, out playerText));
    }

    public void SetCardSelection(PlayerCardType exchangeType)
    {
        cardType = exchangeType;
        UIController.Instance.LoadSmallPlayerCardBacking(shinyCardImage,
            CardData.GetShinyCardEquivalntToTypeExchange(exchangeType));
        UIController.Instance.LoadSmallPlayerCardBacking(playerCardImage, exchangeType);
        SetTranslations();
    }

    public void SetTranslations()
    {
        orText.Value = Translation.GetText("qev-or");
        rewardText.Value = Translation.GetText("zavo-rewards");
        playerText.Value = Translation.GetText(CardData.GetCardTypeTranslation(cardType));
        shinyText.Value =
            Translation.GetText(CardData.GetCardTypeTranslation(CardData.GetShinyCardEquivalntToType(cardType - 1)));
    }

    private static Column Reward(string name, out Image card, out Text label) => new()
    {
        Name = name, Gap = 12, ContentAnchor = Anchor.TopCentre,
        Content =
        [
            new Image
            {
                WaitsForPicture = true, Name = "Image", Width = 168, Height = 232,
                Content = [new Text("", Look.SmallStrong)
                {
                    Name = "HeaderTextBlue", Anchor = Anchor.BottomCentre, Margin = (0, 0, 0, 16)
                }.As(out label)],
            }.As(out card),
        ],
    };
}
