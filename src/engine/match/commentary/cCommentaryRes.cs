namespace ME;

public sealed class cCommentaryRes
{
    /// <summary>Of two lines the weightier one is read first. The least is the bare name of whoever runs with the ball.</summary>
    public enum Weight { Name, Play, Incident, News }

    public string text = "";

    /// <summary>Background, then text.</summary>
    public Colour32[] colours = new Colour32[2];
    public bool flashing;
    public Weight weight;

    /// <summary>The commentary writes the next line into the same one.</summary>
    public cCommentaryRes Copy() => (cCommentaryRes)MemberwiseClone();
}
