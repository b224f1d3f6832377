/*
 * Draws the ground for a level, a building state and the two home colours, and fades it in. Show
 * notes the state as wanted, has the picture painted and adds it only if that state is still
 * wanted.
 */
namespace Zavo;

/// <summary>The picture of the club's ground in the club's colours. A new state fades in over the old one.</summary>
public sealed class ClubGround : Widget
{
    private const float FadeSeconds = 0.5f;

    private (int Level, bool IsBuilding, Colour First, Colour Second) wanted;
    private Image? shown;

    public async void Show(int level, bool isBuilding)
    {
        Kit kit = ZavoController.Zavoaccount.Club.Kit;
        (int, bool, Colour First, Colour Second) state =
            (level, isBuilding, Helpers.HexToColour(kit.HomePrimaryColour), Helpers.HexToColour(kit.HomeSecondaryColour));
        if (state == wanted)
            return;
        wanted = state;
        var draw = Resources.Load<Func<int, bool, Colour, Colour, DrawnPicture>>("ClubGround")!;
        DrawnPicture picture = draw(level, isBuilding, state.First, state.Second);
        await picture.PaintAhead();
        // A later call may have changed the wanted state during the painting, or the widget may be
        // gone; this picture is then dropped.
        if (!IsAlive || state != wanted)
            return;

        // The old picture begins to fade after 0.5 seconds, when the new one is fully there, so no
        // gap shows between them. Destroy is bound to the old image here, before the field gets
        // the new one.
        shown?.FadeTo(0, FadeSeconds, delay: FadeSeconds).Then(shown.Destroy);
        shown = AddChild(new Image(picture)
        {
            Name = isBuilding ? $"Level{level}Building" : $"Level{level}", Width = picture.Size.X, Height = picture.Size.Y,
            Anchor = Anchor.Centre,
            Opacity = 0,
        });
        shown.FadeTo(1, FadeSeconds);
    }
}
