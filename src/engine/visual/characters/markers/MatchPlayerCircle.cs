/*
 * Drives a player's marker during a match: steering arrow, power bar, rating, energy and their
 * colours. Create finds the references first and then hides the overhead canvas, the control arrow
 * and the rating circle. After that callers change single parts through the overrides, while each
 * update runs FadeName. ShowName and HideName also repaint the arrow, so that it takes on the
 * current alpha of the name.
 */
namespace Assets.Character;

/// <summary>The marker that matches use. It has no flat name, and shows what the user's steering does.</summary>
public sealed class MatchPlayerCircle : PlayerDetailsCircleController
{
    private const float RadiansPerDegree = 0.017453292f;

    public required SceneObject inControlVisual, DirectionArrow, PowerIndicator;
    public required PlateModel inControlArrow, PowerIndicatorFill, RatingCircle, EnergyFill, ratingColour;
    public required LabelModel ratingText;
    public Colour inControlArrowColour = Colour.White;

    public override void Create()
    {
        InitReferences();
        overheadCanvas.SetActive(false);
        inControlArrow.Enabled = false;
        RatingCircle.Object.SetActive(false);
    }

    public override void InitReferences() => FindNameAndRing();

    public override void ShowName()
    {
        base.ShowName();
        TintArrow(inControlArrowColour.WithAlpha(currentAlpha));
    }

    public override void HideName()
    {
        base.HideName();
        TintArrow(inControlArrowColour.WithAlpha(currentAlpha));
    }

    public override void SetName(string name)
    {
        nameText.Text = name;
        SetPlayerNameVisible(false);
    }

    public override void SetColour(Colour colour)
    {
        base.SetColour(colour);
        // Takes the new colour but keeps the alpha already there, so a change of colour does not
        // undo a fade.
        RatingCircle.Colour = colour.WithAlpha(RatingCircle.Colour.A);
        TintArrow(colour.WithAlpha(inControlArrow.Colour.A));
    }

    public override void ShowDirectionArrow(bool show) => DirectionArrow.SetActive(show);

    public override void SetDirectionArrowRotation(float rotation) =>
        DirectionArrow.Rotation = Quaternion.CreateFromAxisAngle(Vector3.UnitY, rotation * RadiansPerDegree);

    public override void ShowPowerIndicator(bool show) => PowerIndicator.SetActive(show);

    public override void SetPowerIndicator(float power) =>
        (PowerIndicatorFill.FillAmount, PowerIndicatorFill.Colour) = (power, PowerBarGradient.Evaluate(power));

    public override void SetPlayerRating(int playerID, int rating)
    {
        MatchdayData hub = MatchdayData.instance;
        // The hub's answer is added to the rating and does not replace it: 80 with an answer of -5
        // shows 75.
        ratingText.Text =
            (rating + (hub.GetNerfedPlayerRating.IsSet ? hub.GetNerfedPlayerRating.Execute(playerID) : 0)).ToString();
        // A match without cards has nobody to ask.
        if (hub.SetPlayerCardBacking.IsSet)
            hub.SetPlayerCardBacking.Execute(new DelegateStructs.PlayerCardImageAssignment(playerID, ratingColour));
    }

    /// <summary>
    /// Switches the parent of the fill, so everything under that parent goes with it.
    /// </summary>
    public void SetQevEnergyVisible(bool visible) => EnergyFill.Object.Parent!.SetActive(visible);

    public void SetQevEnergy(float value) => EnergyFill.FillAmount = value;

    protected override void OnUpdate() => FadeName();

    /// <summary>A club's colour for a mark over the grass, on which night blue or black would be lost.</summary>
    public static Colour OnGrass(Colour colour)
    {
        // Black sums to 0 and gives 1, ending as a grey of 0.8. A sum of 0.6 gives 0.5 and moves
        // 40 percent towards white; from 1.2 up the colour stays as it is.
        float dark = Math.Clamp(1 - (colour.R + colour.G + colour.B) / 1.2f, 0, 1);
        return Colour.Lerp(colour, Colour.White.WithAlpha(colour.A), dark * 0.8f);
    }

    /// <summary>
    /// Stores the colour as given and lightens only what the plate shows; storing the lightened one
    /// would make it paler at every repaint.
    /// </summary>
    private void TintArrow(Colour colour) => inControlArrow.Colour = OnGrass(inControlArrowColour = colour);
}
