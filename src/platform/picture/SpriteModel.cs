/*
 * Builds one upright rectangle around the object's position from the view's right and up
 * directions, so it faces the viewer however the object is turned.
 */
using System.Numerics;

namespace Platform;

/// <summary>A picture that stands in the scene and always looks at the camera.</summary>
public sealed class SpriteModel : FacingModel
{
    public SpriteModel() { }

    public SpriteModel(Picture picture, Vector2 size) => (Picture, Size) = (picture, size);

    public Picture? Picture
    {
        get => Material!.GetPicture("_BaseMap");
        set => Material!.Set("_BaseMap", value);
    }

    /// <summary>Metres.</summary>
    public Vector2 Size { get; set; } = Vector2.One;

    public bool IsMirrored { get; set; }

    /// <summary>
    /// The whole diagonal, twice the distance from the centre to a corner.
    /// </summary>
    public override (Vector3 Centre, float Radius) Bounds => (Object.Position, Size.Length());

    protected override void Make(Vector3 eye, Vector3 right, Vector3 up)
    {
        // A negative half width swaps the left and right corners, which flips the picture.
        Vector3 centre = Object.Position, x = right * Size.X / (IsMirrored ? -2 : 2), y = up * Size.Y / 2;
        Add(Object.ToLocal(centre - x - y), Object.ToLocal(centre - x + y), Object.ToLocal(centre + x + y),
            Object.ToLocal(centre + x - y), Colour.White, Colour.White);
    }
}
