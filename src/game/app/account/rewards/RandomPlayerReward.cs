/*
 * Stands for a footballer not yet drawn, so its picture is a blank card with a silhouette. The
 * GetImage override picks the card type from packData, and the overload hides the given image and
 * builds the card in that image's parent.
 */
namespace Zavo;

public sealed class RandomPlayerReward : RewardItem
{
    /// <summary>For each card, card type to its chance. The first type stands for them all in the picture.</summary>
    public List<OrderedDictionary<string, float>> packData = [];

    public override string GetName() => Translation.GetText("zavo-elite-player");

    public override void GetImage(Image imageToChange, params object[]? args)
    {
        string? first = packData.FirstOrDefault()?.Keys.FirstOrDefault();
        // A first key of "3" gives card type 3. An empty list, an empty first entry or a key that
        // is no number gives Gold.
        GetImage(imageToChange, int.TryParse(first, out int cardType) ? cardType : (int)CardConstants.PlayerCardType.Gold);
    }

    public async void GetImage(Image imageToChange, int cardTypeIdentifier)
    {
        imageToChange.SetActive(false);
        // The image is already hidden here and stays so, whether it has no parent or the parent
        // already holds a card.
        if (imageToChange.Parent is not { } container || container.GetInChildren<PlayerCardBase>() != null)
            return;
        SceneObject? card = await AddressablesController.Instance.CreateBlankPlayerCard(
            CardConstants.CardSize.Small, (CardConstants.PlayerCardType)cardTypeIdentifier, container);
        // Creation may yield nothing, or the card may be gone after the wait; only a living card
        // face is filled in.
        if (card is not PlayerCardFace { IsAlive: true } face)
            return;
        card.SiblingIndex = 0;
        PlayerCardBase view = card.Get<PlayerCardBase>()!;
        view.InitRandomPlayerCard();
        view.ShowInPlaceOfName(() => Writing.InCapitals(GetName()));
        face.Portrait.Picture = Resources.Load<Picture>("starplayersilhouette");
    }

    /// <summary>The server draws the player and sends him with its reply.</summary>
    public override void GiveRewardToUser(string placement) { }

    public override string GetAnimationClip() => "SeasonPassPackReward";
}
