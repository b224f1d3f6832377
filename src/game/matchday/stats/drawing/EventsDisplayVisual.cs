namespace Zavo;

/// <summary>The colours in which one kind of event is drawn: its two markers, and the ball's way before and after.</summary>
public sealed record EventsDisplayVisual(Colour MainColor, Colour AltColor, Colour PreTrailColor = default,
    Colour PostTrailColor = default);
