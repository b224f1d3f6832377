/*
 * Fades the plate in and out: ShowVisual and HideVisual set the direction, and OnUpdate moves
 * colourAlphaScale between 0 and 1 until it reaches the end.
 */
namespace Assets.Character;

/// <summary>Fades the circle of the player in control.</summary>
public sealed class PlayerCircleVisual : Component
{
    public required PlateModel PlayerCircle;
    public float MaxColourAlpha = 0.5f;
    public bool ChangedState, IsOpening;

    private float colourAlphaScale;

    public Colour CircleColour { get; private set; } = new(1, 1, 1, 0.5f);

    public void SetColour(Colour colour) => CircleColour = colour;

    public void ShowVisual() => PlayerCircle.Enabled = ChangedState = IsOpening = true;

    public void HideVisual() => (ChangedState, IsOpening) = (true, false);

    protected override void OnUpdate()
    {
        if (!ChangedState)
            return;
        // Goes on from the present scale, so a fade reversed at 0.4 turns back from 0.4 without a
        // jump.
        colourAlphaScale += IsOpening ? Clock.Delta : -Clock.Delta;
        if (IsOpening && colourAlphaScale >= 1)
            (colourAlphaScale, ChangedState) = (1, false);
        // The plate is disabled only once the fade is over; doing it in HideVisual would cut the
        // fade off.
        if (colourAlphaScale < 0)
            (colourAlphaScale, ChangedState, PlayerCircle.Enabled) = (0, false, false);
        // Overwrites the alpha given to SetColour: a maximum of 0.5 at a scale of 0.5 gives 0.25.
        PlayerCircle.Colour = CircleColour = CircleColour.WithAlpha(MaxColourAlpha * colourAlphaScale);
    }
}
