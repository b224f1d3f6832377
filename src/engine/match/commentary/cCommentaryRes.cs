namespace ME;

public sealed class cCommentaryRes
{
    public string text = "";

    /// <summary>Background, then text.</summary>
    public Colour32[] colours = new Colour32[2];
    public bool flashing;
}
