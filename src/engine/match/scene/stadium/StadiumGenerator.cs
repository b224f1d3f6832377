/*
 * Builds the stadium from eight pieces and keeps the results in two arrays that share one index.
 * GenerateStadium removes the old objects, prepares the seat material, has GeneratePiece make and
 * Dress each piece, then colours the crowd and the pitch and checks the supports. The other
 * methods show, hide or relayer parts of what was built, so they rely on that order of positions.
 * Crowd capacity must be set before generation, as Dress reads it to fill the seats.
 */
namespace ME;

/// <summary>Puts a ready-made stand or corner on each of its object's eight children, and dresses them for the fixture.</summary>
public sealed partial class StadiumGenerator : Component
{
    /// <summary>Clockwise from the cameras' side. The guests sit in the east.</summary>
    public enum StadiumPos { NORTH, NORTH_EAST, EAST, SOUTH_EAST, SOUTH, SOUTH_WEST, WEST, NORTH_WEST }

    private const string DefaultLayer = "Default";

    public static StadiumGenerator? instance;
    public static Material? seatsMaterial;

    /// <summary>Both in the order of the positions.</summary>
    public StadiumPiece[] currentPieces = [];
    public SceneObject[] pieceObjects = [];
    public bool generated;
    public StadiumPos posTurnedOffForCamera;

    private StadiumCrowd? crowd;

    /// <summary>
    /// Searches the scene again when the remembered generator no longer exists, and can still give
    /// null.
    /// </summary>
    public static StadiumGenerator? Instance => instance.Exists() ? instance : instance = Scenes.FindFirst<StadiumGenerator>();

    public StadiumCrowd Crowd => crowd ??= Get<StadiumCrowd>()!;

    /// <param name="grassCutID">Below 0 for any.</param>
    public void GenerateStadium(StadiumPiece[] pieces, int grassCutID, Colour HomeColour1, Colour HomeColour2,
        Colour AwayHomeColour1, Colour AwayHomeColour2, bool showCrowd, bool forceRegenerate)
    {
        // A second call changes nothing, not even colours, unless it is forced.
        if (generated && !forceRegenerate)
            return;
        foreach (SceneObject old in pieceObjects)
            old.Destroy();
        // Must come before the pieces, because Dress gives them this material.
        seatsMaterial = Resources.Load<Material>("StadiumSeat")!.Copy().Set("_BaseColor", SeatColour(HomeColour1, HomeColour2));
        pieceObjects = [.. pieces.Select(piece => GeneratePiece(piece, showCrowd, -1))];
        // The blocks already hold the sides' materials, so colouring after the build reaches them
        // too.
        Crowd.SetCrowdColours(StadiumCrowd.Team.HOME, HomeColour1, HomeColour2);
        Crowd.SetCrowdColours(StadiumCrowd.Team.AWAY, AwayHomeColour1, AwayHomeColour2);
        SetPitchPattern(grassCutID);
        // The support check reads this array beside pieceObjects, so both must be in place before
        // it runs.
        currentPieces = pieces;
        PerformSupportCheck();
        generated = true;
    }

    /// <param name="level">-1 for the piece's own.</param>
    public SceneObject GeneratePiece(StadiumPiece piece, bool showCrowd, int level)
    {
        // Levels above 8 use the template for 8.
        level = Math.Min(level == -1 ? piece.pieceLevel : level, Stadium.MAX_STAND_LEVEL);
        // The template was settled above, so CornerLevel1 is still drawn, while later checks of
        // this piece see level 0.
        if (piece is { isCorner: true, pieceLevel: 1 })
            piece.pieceLevel = 0;
        string template = $"StadiumPieces/{(piece.isCorner ? "CornerLevel" : "StandLevel")}{level}";
        Log.Info("About to draw stadium - " + template);
        // Only a north stand of level 2 or more uses the variant: level 5 loads StandLevel5T but
        // is named StandLevel5(Clone).
        bool holdsCameras = piece.pieceLocation == StadiumPos.NORTH && level >= 2;
        SceneObject made = Resources.Instantiate(holdsCameras ? template + "T" : template, AnchorOf(piece.pieceLocation))!;
        if (holdsCameras)
            made.Name = $"StandLevel{level}(Clone)";

        StadiumPieceModel model = made.Get<StadiumPieceModel>()!;
        if (piece.underConstruction)
            model.construction?.SetActive(true);
        // A building site is dressed too, but its crowd stays hidden.
        if (!model.isEmpty)
            Dress(model, piece, showCrowd && !piece.underConstruction);
        return made;
    }

    public void PerformSupportCheck()
    {
        for (int i = 0; i < currentPieces.Length; i++)
            currentPieces[i].ShouldDisableSupports(currentPieces, pieceObjects[i].Get<StadiumPieceModel>()!, false, -1);
    }

    public void DisableAllStadiumSections()
    {
        foreach (SceneObject piece in pieceObjects)
            piece.SetActive(false);
    }

    public void DisableStadiumClosestToCamera(int goalDirection)
    {
        // Zero counts as the negative direction and hides the north stand.
        posTurnedOffForCamera = goalDirection > 0 ? StadiumPos.SOUTH : StadiumPos.NORTH;
        pieceObjects[(int)posTurnedOffForCamera].SetActive(false);
    }

    public void ShowStadiumDuringCutScene()
    {
        // Both sides are switched on, whichever of them was hidden for the camera.
        pieceObjects[(int)StadiumPos.SOUTH].SetActive(true);
        pieceObjects[(int)StadiumPos.NORTH].SetActive(true);
    }

    public void ShowCameraStandRoof(bool showRoof, bool isQuickMatch)
    {
        // Acts only in a quick match, and only on a north stand that is not empty.
        if (!isQuickMatch || pieceObjects[(int)StadiumPos.NORTH].Get<StadiumPieceModel>() is not { isEmpty: false } stand)
            return;
        foreach (ParticleCrowd block in stand.crowd)
            block.Object.Layer = DefaultLayer;
        stand.stewards?.Layer = DefaultLayer;
    }

    public void ToggleCrowd(bool active)
    {
        for (int i = 0; i < currentPieces.Length; i++)
        {
            // A building site has no seats for them.
            foreach (ParticleCrowd block in pieceObjects[i].Get<StadiumPieceModel>()!.crowd)
                block.Object.SetActive(active && !currentPieces[i].underConstruction);
        }
    }

    /// <summary>
    /// The children must stand in the order of StadiumPos, since the position is the index.
    /// </summary>
    internal SceneObject AnchorOf(StadiumPos position) => Object.Children[(int)position];

    private void Dress(StadiumPieceModel model, StadiumPiece piece, bool showCrowd)
    {
        // Seats, roof and stewards are optional in a template, and a missing part is passed over.
        model.seats?.Material = seatsMaterial;
        model.seats?.Object.SetActive(!piece.underConstruction);
        model.roof?.Object.SetActive(!piece.underConstruction && piece.roofType != 0);
        bool isAwayEnd = piece.pieceLocation == StadiumPos.EAST;
        foreach (ParticleCrowd block in model.crowd)
        {
            // Rounds down: half of 301 seats gives 150 spectators. Setting the number also
            // rebuilds the block's mesh.
            block.MaxParticles = (int)(Crowd.Capacity * block.Seats.Vertices.Length);
            block.Get<Crowds.CrowdSegment>()?.teamForSegment = isAwayEnd ? TeamID.AWAY : TeamID.HOME;
        }
        Crowd.SetTeam(isAwayEnd ? StadiumCrowd.Team.AWAY : StadiumCrowd.Team.HOME, model, showCrowd);
    }

    /// <summary>White seats would glare and black ones vanish.</summary>
    private static Colour SeatColour(Colour first, Colour second)
    {
        // A nearly white first colour gives way to the second, which may be just as bright and is
        // then kept.
        Colour seat = first.Luma() > 0.95f ? second : first;
        // Black becomes 0.25 in each channel, and a channel of 0.8 stops at 1. Alpha is untouched.
        return seat.Luma() < 0.25f ? new Colour(Lift(seat.R), Lift(seat.G), Lift(seat.B), seat.A) : seat;

        static float Lift(float channel) => MathF.Min(channel + 0.25f, 1);
    }
}
