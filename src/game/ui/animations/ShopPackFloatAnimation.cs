namespace Zavo;

/// <summary>Lets the shop's packs float in, after what they are playing now.</summary>
public sealed class ShopPackFloatAnimation(List<SceneObject> packTiles) : AnimationBase
{
    public const string Clip = "ShopPackShow";

    public override void SetData()
    {
        foreach (SceneObject tile in packTiles)
        {
            if (tile.Get<ObjectClipPlayer>() is { } player && !(player.Default?.Name == Clip && player.IsPlaying))
                player.PlayQueued(Clip);
        }
    }
}
