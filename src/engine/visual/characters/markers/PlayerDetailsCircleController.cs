/*
 * Holds the parts of a player's marker and the state that says which of them are shown. Create
 * must run before the marker is named or coloured, as it looks the parts up by path and puts them
 * in their starting state. Parts that a marker may lack are nullable, and the methods skip them
 * when they are null. The flags for name, fitness and threat remember the last state, so that a
 * repeated request costs nothing.
 */
using System.Globalization;

namespace Assets.Character;

/// <summary>A player's marker: the circle at his feet, his name above his head, and what the editor shows of him.</summary>
public partial class PlayerDetailsCircleController : Component
{
    public SceneObject overheadCanvas = null!, animatedRing = null!;
    public CamFacingBillboard overheadBillboard = null!;
    public LabelModel nameText = null!;
    public FadeGroup nameCanvas = null!;
    public LabelModel? nameText2D, runTypeText, threatText;
    public FadeGroup? nameCanvas2D;
    public LineModel? runTypeLine;
    public PlateModel? feetCircle, longTermFitnessFill;
    /// <summary>
    /// The required parts come from whoever constructs the marker, not from InitReferences, and
    /// Create already uses three of them.
    /// </summary>
    public required PlateModel editSelected, editHovered;
    public required LineModel runVisual, currentRunVisual, formationLine, formationLineTemp;
    public required SceneObject hitbox;
    public CapsuleCollider? hitboxCollider;
    public required MeshModel formationZone;

    /// <summary>
    /// SetPlayer fills these. From the store the ID is a place in the squad, counted from 1 for a
    /// fixture and from 0 for a clip; it isn't PlayerData.id.
    /// </summary>
    public int AssociatedPlayerID, AssociatedPlayerTeam;
    public bool nameVisible, fitnessVisible, threatVisible;
    public Gradient PowerBarGradient = new();
    public Vector3 floorOffset = new(0, 0.02f, 0);

    /// <summary>For its template to call: a marker is named and coloured while its player is still hidden.</summary>
    public virtual void Create()
    {
        // Comes first, since the lines below use what it finds.
        InitReferences();
        // Setting showName to true activates it again, through the FadeGroup found on this object.
        overheadCanvas.SetActive(false);
        nameText.Enabled = true;
        nameText2D?.Enabled = true;
        editSelected.Enabled = editHovered.Enabled = false;
        HideFormationZone();
    }

    public virtual void InitReferences()
    {
        FindNameAndRing();
        // These four may be missing and are then null, whereas FindNameAndRing takes nearly all it
        // looks for as present.
        nameText2D = Object.Find<LabelModel>("2DCanvas/PlayerName2D");
        nameCanvas2D = Object.Find<FadeGroup>("2DCanvas");
        runTypeText = Object.Find<LabelModel>("DebugCanvas/RunType");
        runTypeLine = Object.Find<LineModel>("TypeLine");
    }

    public virtual void SetColour(Colour colour)
    {
        Set2DColour(colour);
        Log.Info($"Set Value Colour {colour}");
    }

    /// <summary>
    /// These do nothing here and are virtual so that a derived marker can act on them.
    /// </summary>
    public virtual void ShowDirectionArrow(bool show) { }
    public virtual void SetDirectionArrowRotation(float rotation) { }
    public virtual void ShowPowerIndicator(bool show) { }
    public virtual void SetPowerIndicator(float power) { }
    public virtual void SetPlayerRating(int playerID, int rating) { }

    public void Set2DColour(Colour colour) => feetCircle?.Colour = colour;

    public void SetPlayer(int playerID, int team) => (AssociatedPlayerID, AssociatedPlayerTeam) = (playerID, team);

    public SceneObject GetAnimatedRing() => animatedRing;

    public PlateModel? GetFeetCircle() => feetCircle;

    public void SetColliderActive(bool active) { }

    public static void SetAllFitnessVisible(bool value)
    {
        foreach (PlayerDetailsCircleController marker in Scenes.FindAll<PlayerDetailsCircleController>())
            marker.SetFitnessVisible(value);
    }

    public void SetFitnessVisible(bool visible)
    {
        if (visible == fitnessVisible)
            return;
        // The parent is switched, so whatever else hangs beside the fill goes with it. The flag is
        // kept even when there is no fill.
        longTermFitnessFill?.Object.Parent!.SetActive(visible);
        fitnessVisible = visible;
    }

    public void SetFitness(float longTerm, float shortTerm) => longTermFitnessFill?.FillAmount = longTerm;

    public void SetThreatVisible(bool visible)
    {
        if (visible == threatVisible)
            return;
        threatText?.Object.Parent!.SetActive(visible);
        threatVisible = visible;
    }

    /// <summary>
    /// The invariant culture keeps the decimal point a dot, whatever the machine's locale.
    /// </summary>
    public void SetThreat(float threat) => threatText?.Text = threat.ToString(CultureInfo.InvariantCulture);

    protected void FindNameAndRing()
    {
        overheadCanvas = Object.Find("OverheadCanvas")!;
        // Billboard, text and fade group are looked up from the canvas, so that has to be found
        // before them.
        overheadBillboard = overheadCanvas.Get<CamFacingBillboard>()!;
        nameText = overheadCanvas.Find<LabelModel>("NameLabel/PlayerName")!;
        nameCanvas = overheadCanvas.Get<FadeGroup>()!;
        feetCircle = Object.Find<PlateModel>("AnimatedRing/FeetCircle");
        animatedRing = Object.Find("AnimatedRing")!;
    }
}
