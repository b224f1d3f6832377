/*
 * Paints a slanted band, edged in both clubs' colours, that can hide the whole widget. Cover
 * starts a tween that moves place, and Paint works out the band from it: out of view at -1 and 1,
 * covering everything at 0.
 */
using System.Numerics;
using ME.Data;
using Platform;

namespace VelderSpace;

/// <summary>Sweeps over the picture in the clubs' colours while something is left out, and away again.</summary>
internal sealed class Wipe : Widget
{
    private const float SweepSeconds = 0.35f, Slant = 260, Stripe = 46;

    private readonly Colour[] stripes;
    private float place = -1;
    private bool covers;

    public Wipe(FixtureInformation.FixtureData fixture)
    {
        stripes = [Colour.Hex("#" + fixture.home.colour), Colour.Hex("#" + fixture.away.colour)];
        IgnoresPointer = true;
    }

    public void Cover(bool wanted)
    {
        // Asking again for the same state must not start the sweep anew.
        if (covers == wanted)
            return;
        covers = wanted;
        (float from, float to) = wanted ? (-1f, 0f) : (place, 1f);
        // Uncovering starts from wherever the band is, so an early end doesn't make it jump.
        Tween.Run(this, SweepSeconds, t =>
        {
            place = float.Lerp(from, to, t);
            Repaint();
        }, purpose: "sweep");
    }

    protected override void Paint(Painter painter)
    {
        if (MathF.Abs(place) >= 1)
            return;
        // At a width of 1000 the band is 1000 + 2 * (260 + 92) = 1704 wide. At place 0 it runs
        // from -352 to 1352 along the bottom and 260 further right along the top, so slant and
        // stripes lie just outside.
        float whole = Size.X + 2 * (Slant + stripes.Length * Stripe), left = place * whole - Slant
            - stripes.Length * Stripe, right = left + whole;
        Band(painter, Look.GroundBottom, left, right);
        for (int i = 0; i < stripes.Length; i++)
        {
            Band(painter, stripes[i], right - (i + 1) * Stripe, right - i * Stripe);
            Band(painter, stripes[i], left + i * Stripe, left + (i + 1) * Stripe);
        }
    }

    private void Band(Painter painter, Colour colour, float left, float right) => painter.Draw(
        Shape.Lines(
        [
            new Vector2(left + Slant, 0), new Vector2(right + Slant, 0), new Vector2(right, Size.Y), new Vector2(left, Size.Y)
        ], closed: true), colour);
}
