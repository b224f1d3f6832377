/*
 * Shows one label over the pitch in either of two shapes, a name box or a numbered disc, and
 * starts out hidden. ShowName and ShowNumber both set the full list of shape properties, so one
 * tag can change from one to the other between calls without leftovers. Both end in Put, which
 * writes the text, places the tag and makes it visible.
 */
using System.Numerics;
using ME.Data;
using Platform;

namespace VelderSpace;

/// <summary>Goes with somebody on the pitch: his name above him, or from high above a disc with his number.</summary>
internal sealed class NameTag : Panel
{
    private const float DiscSize = 40, LitDiscSize = 56;

    private readonly Text words;

    public NameTag()
    {
        (Anchor, IgnoresPointer, EdgeWidth) = (Anchor.TopLeft, true, 3);
        AddChild(new Text("", Look.SmallStrong with { Size = 20, Figures = true }) { Align = 0.5f }.As(out words));
        this.Hidden();
    }

    public void ShowName(string name, bool isLit, Vector2 at)
    {
        (Fill, Edge, Corner, Padding, Width, Height, Pivot) =
            (isLit ? Look.Accent : Look.GroundTop.WithAlpha(0.7f), Colour.Clear, 8, (10, 2), null, null, new Vector2(0.5f, 1));
        words.Colour = isLit ? Look.OnAccent : Look.Ink;
        Put(name, at);
    }

    public void ShowNumber(int number, FixtureInformation.TeamData team, bool isLit, Vector2 at)
    {
        Colour shirt = Colour.Hex("#" + team.colour);
        // Weighted brightness, in which green counts most. Full yellow gives 0.3 + 0.59 = 0.89 and
        // is pale, full blue gives 0.11 and is not; figures and edge are chosen from this to stand
        // out.
        bool isPale = shirt.R * 0.3f + shirt.G * 0.59f + shirt.B * 0.11f > 0.55f;
        float size = isLit ? LitDiscSize : DiscSize;
        (Fill, Edge, Corner, Padding, Width, Height, Pivot) =
            (shirt, isLit ? Look.Accent : isPale ? Look.GroundTop : Look.Ink.WithAlpha(0.8f), size / 2,
                0, size, size, new Vector2(0.5f));
        words.Colour = isPale ? Look.GroundTop : Look.Ink;
        Put($"{number}", at);
    }

    private void Put(string text, Vector2 at)
    {
        words.Value = text;
        // Whole units, or the letters would shimmer.
        Offset = new Vector2(MathF.Round(at.X), MathF.Round(at.Y));
        SetActive(true);
    }
}
