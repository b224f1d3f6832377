namespace Zavo;

/// <summary>Two players at one spot, and the sign of what happened between them.</summary>
public sealed class TackleIcon : Row
{
    private readonly MatchEventMarker won = MatchEventMarker.Player(), lost = MatchEventMarker.Player();

    public TackleIcon(Shape sign)
    {
        (Anchor, Gap) = (Anchor.Centre, 2);
        Content = [won, new Icon(sign, Look.Ink) { Width = 24, Height = 24, Anchor = Anchor.Centre }, lost];
    }

    public void SetDetails(int wonNumber, int lostNumber, Colour wonColour, Colour lostColour)
    {
        won.SetText($"{wonNumber}");
        won.SetColor(wonColour);
        lost.SetText($"{lostNumber}");
        lost.SetColor(lostColour);
    }
}
