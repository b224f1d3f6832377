namespace Platform;

/// <summary>Colours at shares from 0 to 1, given in rising order, and the runs between them.</summary>
public sealed class Gradient(params (float Share, Colour Colour)[] keys)
{
    public Gradient(Colour from, Colour to) : this((0, from), (1, to)) { }

    public Colour Evaluate(float share)
    {
        for (int i = 1; i < keys.Length; i++)
        {
            ((float start, Colour from), (float end, Colour to)) = (keys[i - 1], keys[i]);
            if (share < end)
                return share <= start ? from : Colour.Lerp(from, to, (share - start) / (end - start));
        }
        return keys.Length > 0 ? keys[^1].Colour : Colour.White;
    }
}
