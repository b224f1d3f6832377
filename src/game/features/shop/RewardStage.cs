namespace Zavo;

/// <summary>Where something new springs up, in rays of light.</summary>
public sealed class RewardStage : Widget
{
    private const int Rays = 12;

    private static readonly Shape rays = Shape.Lines([.. Enumerable.Range(0, 3 * Rays).Select(index => Corner(index) * 100)], closed: true);

    private readonly Colour light;
    private readonly Image image;

    public RewardStage(Colour light)
    {
        (Name, Height, this.light) = ("PackPanel", 360, light);
        AddChild(image = new Image { Name = "RewardImage", WaitsForPicture = true, Margin = 40 });
        Add(new ObjectClipPlayer(new ObjectClip("CosmeticClaimedReward", 0.5f).Change(0.3f, 1, size => image.Scale = size, Ease.Overshoot)));
    }

    public void Show(AddressableData.AddressableSpriteType kind, int id)
    {
        _ = AddressablesController.Instance.LoadAddressableByType(kind, id, image);
        Get<ObjectClipPlayer>()!.Play("CosmeticClaimedReward");
    }

    protected override void Paint(Painter painter)
    {
        painter.Save();
        painter.Transform(Matrix3x2.CreateScale(Size.Y / 200) * Matrix3x2.CreateTranslation(Size / 2));
        Fill glow = Fill.Glow(light.WithAlpha(0.4f), light.WithAlpha(0), new(0.5f), new(0.5f));
        painter.Oval(new Rect(-100, -100, 200, 200), glow);
        painter.Draw(rays, glow);
        painter.Restore();
    }

    private static Vector2 Corner(int index) =>
        index % 3 == 0 ? Vector2.Zero : Vector2.Transform(Vector2.UnitX, Matrix3x2.CreateRotation(index * MathF.Tau / (3 * Rays)));
}
