namespace Zavo;

/// <summary>The picture of the club's ground in the club's colours. A new state fades in over the old one.</summary>
public sealed class ClubGround : Widget
{
    private const float FadeSeconds = 0.8f;

    private (int Level, bool IsBuilding, Colour First, Colour Second) shown;
    private Image? picture;

    public void Show(int level, bool isBuilding)
    {
        Kit kit = ZavoController.Zavoaccount.Club.Kit;
        var wanted = (level, isBuilding, Helpers.HexToColour(kit.HomePrimaryColour), Helpers.HexToColour(kit.HomeSecondaryColour));
        if (wanted == shown)
            return;
        shown = wanted;
        Image? old = picture;
        picture = AddChild(new Image { WaitsForPicture = true, Name = $"Level{level}" });
        picture.Picture = Resources.Load<Func<int, bool, Colour, Colour, Picture>>("ClubGround")?.Invoke(level, isBuilding, shown.First, shown.Second);
        if (old == null)
            return;
        picture.Opacity = 0;
        picture.FadeTo(1, FadeSeconds);
        old.FadeTo(0, FadeSeconds, delay: FadeSeconds / 2).Then(old.Destroy);
    }
}
