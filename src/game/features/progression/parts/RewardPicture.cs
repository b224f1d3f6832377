/*
 * Shows one reward at a time by replacing its content: a player gets a CardSpace with the image in
 * its holder, anything else just the image.
 */
namespace Zavo;

/// <summary>A reward in a square, be it a picture or a whole card.</summary>
internal sealed class RewardPicture : Widget
{
    private RewardItem? shown;

    public RewardPicture(float side) => (Name, Width, Height, Anchor) = ("RewardImage", side, side, Anchor.Centre);

    public void Show(RewardItem? reward, CardConstants.CardSize cardSize = CardConstants.CardSize.Small)
    {
        // The same reward again changes nothing, even with another cardSize.
        if (reward == shown)
            return;

        shown = reward;
        var image = new Image { Name = "Image", WaitsForPicture = true };
        if (reward is PlayerReward or RandomPlayerReward)
        {
            var space = new CardSpace(Height!.Value, reward.IsPlayerReward() ? cardSize : CardConstants.CardSize.Small);
            space.Holder.AddChild(image);
            this.Replace(space);
        }
        else
        {
            this.Replace(image);
        }

        // The image is already in its place when the reward fills it; without a reward it stays
        // empty.
        reward?.GetImage(image, cardSize);
    }
}
