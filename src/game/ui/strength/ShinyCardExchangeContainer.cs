/*
 * Sets two cards side by side with "or" between them, to show what an exchange can bring.
 * SetCardSelection keeps the chosen type, loads both pictures and ends with the words.
 * SetTranslations works from the kept type, so it can be called alone when the language changes,
 * but it needs a selection made before.
 */
using static Zavo.CardConstants;

namespace Zavo;

/// <summary>What an exchange can yield: a card of the colour, or a shiny one of the colour below.</summary>
public sealed class ShinyCardExchangeContainer : Column
{
    private readonly Image shinyCardImage, playerCardImage;
    private readonly Text shinyText, playerText, rewardText, orText;
    /// <summary>
    /// Kept for SetTranslations, which gets no type of its own.
    /// </summary>
    private PlayerCardType cardType;

    public ShinyCardExchangeContainer()
    {
        ContentAnchor = Anchor.Centre;
        AddChild(new Text("", Look.Section) { Name = "HeaderTextBlue" }.As(out rewardText));
        AddChild(new Row
        {
            Gap = 48, ContentAnchor = Anchor.Centre,
            Content =
            [
                Reward("PlayerCardReward", out playerCardImage, out playerText),
                new Text("", Look.Section with { Colour = Look.Quiet }) { Name = "OrText" }.As(out orText),
                Reward("ShinyCardReward", out shinyCardImage, out shinyText),
            ],
        });
    }

    public void SetCardSelection(PlayerCardType exchangeType)
    {
        cardType = exchangeType;
        UIController.Instance.LoadSmallPlayerCardBacking(shinyCardImage,
            CardData.GetShinyCardEquivalntToTypeExchange(exchangeType));
        UIController.Instance.LoadSmallPlayerCardBacking(playerCardImage, exchangeType);
        // Comes after cardType is set, as the names of both cards are worked out from it.
        SetTranslations();
    }

    public void SetTranslations()
    {
        orText.Value = Translation.GetText("qev-or");
        rewardText.Value = Translation.GetText("zavo-rewards");
        playerText.Value = Translation.GetText(CardData.GetCardTypeTranslation(cardType));
        // Goes one step down in the enum and takes the shiny card that belongs there: for a type
        // with the value 3, the shiny one of 2. The order of the enum's values therefore matters
        // here.
        shinyText.Value =
            Translation.GetText(CardData.GetCardTypeTranslation(CardData.GetShinyCardEquivalntToType(cardType - 1)));
    }

    /// <summary>
    /// Hands the image and the label out through parameters, so the constructor can put them
    /// straight into its readonly fields. That is allowed in a constructor but not in an ordinary
    /// method.
    /// </summary>
    private static Column Reward(string name, out Image card, out Text label) => new()
    {
        Name = name, Gap = 12, ContentAnchor = Anchor.TopCentre,
        Content =
        [
            new Image
            {
                WaitsForPicture = true, Name = "Image", Width = 270, Height = 380, KeepsAspect = false, Corner = Look.Corner,
                Content = [new Icon(Icons.Person, Look.Ink.WithAlpha(0.7f)) { Width = 140, Height = 140 }],
            }.As(out card),
            new Text("", Look.BodyStrong) { Name = "HeaderTextBlue" }.As(out label),
        ],
    };
}
