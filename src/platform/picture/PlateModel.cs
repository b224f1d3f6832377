using System.Numerics;

namespace Platform;

/// <summary>
/// A picture or a plain colour in the plane of its object, read from where the object's forward axis comes: a mark on
/// the ground, a bar, a badge.
/// </summary>
public class PlateModel : FacingModel
{
    public PlateModel(Vector2 size, Picture? picture = null) => (Size, Picture) = (size, picture);

    public Picture? Picture
    {
        get => Material!.GetPicture("_BaseMap");
        set => Material!.Set("_BaseMap", value);
    }

    /// <summary>Metres.</summary>
    public Vector2 Size { get; set; }

    public Colour Colour { get; set; } = Colour.White;

    /// <summary>0 shows nothing, 1 all, from the left.</summary>
    public float FillAmount { get; set => field = Math.Clamp(value, 0, 1); } = 1;

    /// <summary>Of plates that lie on each other, the higher order is on top.</summary>
    public int Order { init => Material!.Queue = Material.TransparentQueue + value; }

    public override (Vector3 Centre, float Radius) Bounds => (Object.Position, Size.Length() * Object.LocalScale.X + 1);

    protected override void Make(Vector3 eye, Vector3 right, Vector3 up)
    {
        Colour colour = Colour.WithAlpha(Colour.A * (Object.GetInParents<FadeGroup>()?.Opacity ?? 1));
        float left = -Size.X / 2, end = left + Size.X * FillAmount, top = Size.Y / 2;
        Add(new(left, -top, 0), new(left, top, 0), new(end, top, 0), new(end, -top, 0), colour, colour, FillAmount);
    }
}
