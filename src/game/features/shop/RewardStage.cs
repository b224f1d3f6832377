namespace Zavo;

/// <summary>Where something new springs up, in rays of light.</summary>
public sealed class RewardStage : Widget
{
    private readonly Image image;

    public RewardStage(Colour light, float height)
    {
        (Name, Height) = ("PackPanel", height);
        AddChild(new Sunburst { Colour = light, Reach = 0.42f, IgnoresLayout = true });
        AddChild(image = new Image { Name = "RewardImage", WaitsForPicture = true, Margin = 40 });
        Add(new ObjectClipPlayer(
            new ObjectClip("CosmeticClaimedReward", 0.5f).Change(0.3f, 1, size => image.Scale = size, Ease.Overshoot)));
    }

    public void Show(AddressableData.AddressableSpriteType kind, int id)
    {
        _ = AddressablesController.Instance.LoadAddressableByType(kind, id, image);
        Get<ObjectClipPlayer>()!.Play("CosmeticClaimedReward");
    }
}
