/*
 * Rewards one given footballer and shows him as a card or an action photo. Both picture methods
 * store the image and size in fields and go through ShowOrFetch, which draws at once if StaticData
 * knows him, or else asks the server and looks again when it answers. Granting passes only his id
 * to the account.
 */
namespace Zavo;

public sealed class PlayerReward : RewardItem
{
    public int PlayerID;

    // For the server's answer, when the footballer is not known yet; the latest image wins.
    private Image? targetImage;
    private CardConstants.CardSize cardSize;

    public override string GetName() => Translation.GetText("zavo-new-player");

    public override void GetImage(Image imageToChange, params object[]? args)
    {
        (targetImage, cardSize) = (imageToChange, SizeFrom(args));
        ShowOrFetch(ShowCard);
    }

    /// <summary>His photo in play instead of his card.</summary>
    public void GetActionImage(Image imageToChange, params object[]? args)
    {
        (targetImage, cardSize) = (imageToChange, SizeFrom(args));
        ShowOrFetch(ShowActionPhoto);
    }

    public override void GiveRewardToUser(string placement) => ZavoController.Zavoaccount.AddPlayerByID(PlayerID);

    public override string GetAnimationClip() => "SeasonPassGoldReward";

    /// <summary>
    /// The size must be the first extra argument; null, an empty array or another type gives Small.
    /// </summary>
    private static CardConstants.CardSize SizeFrom(object[]? args) =>
        args is [CardConstants.CardSize size, ..] ? size : CardConstants.CardSize.Small;

    private void ShowOrFetch(Action<PlayerData> show)
    {
        if (StaticData.PlayerDataDict.TryGetValue(PlayerID, out PlayerData? known))
        {
            show(known);
            return;
        }
        ZavoController.Instance.ServerCallController.RequestServerCall(new GetSpecificPlayerData([PlayerID], _ =>
        {
            // The image may have gone while the request was under way. The field is read now, not
            // when the request was sent, so an image set in the meantime is the one filled.
            if (!targetImage.Exists())
                return;
            if (StaticData.PlayerDataDict.TryGetValue(PlayerID, out PlayerData? fetched))
            {
                show(fetched);
                return;
            }
            // An earlier ShowCard may have left this image transparent, which would hide the
            // placeholder.
            targetImage.Colour = Colour.White;
            ImageController.Instance.LoadImage("noimagefound", targetImage, ImageType.Generic, 0);
        }));
    }

    private async void ShowCard(PlayerData player)
    {
        Image image = targetImage!;
        image.Colour = Colour.Clear;
        SceneObject? card = await AddressablesController.Instance.CreatePlayerCard(player, cardSize, image);
        // The card may be missing or already gone once the wait ends.
        if (card.Exists())
            card.SiblingIndex = 0;
    }

    private void ShowActionPhoto(PlayerData player) => PlayerPortrait.Load(player, targetImage!, isAction: true);
}
