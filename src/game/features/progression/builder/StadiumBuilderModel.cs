/*
 * Holds the state of a stadium viewer: the pitch model, the piece picked and the range of levels
 * that the slider offers for it. OnStart builds the picker, unless only the pitch is wanted, and
 * adds the pitch model. ShowStadiumPartPickerModal then sets the selection, its limits and the
 * slider for one piece, and slider moves come back through SelectLevel to refresh the text. The
 * picker's widgets stay null until Picker has run, hence the null checks.
 */
namespace Zavo;

/// <summary>Shows the pitch, and for one stand or corner the levels that it could be built to. It builds nothing.</summary>
/// <param name="pieces">The eight pieces, in the order of their positions.</param>
public sealed class StadiumBuilderModel(ME.StadiumPiece[] pieces) : Component
{
    private const int TopLevel = 8;

    /// <summary>
    /// The index is the position: stands are even and corners odd, which the parity tests below
    /// rely on. "CornerNE" is 1, between "StandN" at 0 and "StandE" at 2.
    /// </summary>
    private static readonly string[] pieceNames =
        ["StandN", "CornerNE", "StandE", "CornerSE", "StandS", "CornerSW", "StandW", "CornerNW"];

    private Widget? pickerModal;
    private Text? levelText;
    private Slider? stadiumScaler;

    public required Func<SceneObject> pitchModelPrefab { get; init; }
    public bool onlyShowPitch { get; init; }
    public SceneObject? currentStadiumModel { get; private set; }
    public int MIN_UPGRADE_LEVEL { get; private set; } = TopLevel;
    public int MAX_UPGRADE_LEVEL { get; private set; } = TopLevel;
    public ME.StadiumPiece? selectedPiece { get; private set; }
    public StadiumGenerator.StadiumPos selectedPieceLoc { get; private set; }
    public int selectionLevel { get; private set; }
    public bool selectionIsCorner { get; private set; }
    public bool pickerModalOpen { get; private set; }
    public bool redrawStadium { get; private set; }

    /// <summary>
    /// An unknown name gives -1 from IndexOf, which Max lifts to 0, the index of "StandN".
    /// </summary>
    public static int GetPieceIDFromName(string name) => Math.Max(0, Array.IndexOf(pieceNames, name));

    /// <summary>
    /// An id outside 0 to 7 falls back to "StandN".
    /// </summary>
    public static string GetPieceIDFromName(int id) => pieceNames.ElementAtOrDefault(id) ?? pieceNames[0];

    /// <summary>
    /// The level is appended to the name to form the key, so "Stand" with 3 loads "Stand3".
    /// </summary>
    public static SceneObject? LoadFromResources(string resourceName, int level, SceneObject parent) =>
        Resources.Instantiate($"{resourceName}{level}", parent);

    /// <returns>-1 or -2 for what is no corner.</returns>
    public int GetLowestAdjacentStandLevel(int cornerID)
    {
        // Position 0 ends here with -1; the other even positions give -2 below.
        if (cornerID < 1)
            return -1;

        // The modulo closes the ring: corner 7 compares pieces 6 and 0.
        return cornerID % 2 == 0
            ? -2
            : Math.Min(pieces[cornerID - 1].pieceLevel, pieces[(cornerID + 1) % pieces.Length].pieceLevel);
    }

    /// <summary>A corner can't be higher than the lower of the stands beside it.</summary>
    public void ShowStadiumPartPickerModal(ME.StadiumPiece piece)
    {
        (selectedPiece, selectedPieceLoc, selectionIsCorner) = (piece, piece.pieceLocation, (int)piece.pieceLocation % 2 == 1);
        int limit = selectionIsCorner ? GetLowestAdjacentStandLevel((int)piece.pieceLocation) : TopLevel;
        // A corner at level 0 starts from its limit. Between stands at 3 and 5 it is taken as 3,
        // so minimum and maximum both become 3 and the slider is locked.
        if (selectionIsCorner && piece.pieceLevel == 0)
            piece.pieceLevel = limit;

        selectionLevel = MIN_UPGRADE_LEVEL = piece.pieceLevel;
        // Only one level can be gained at a time: a stand at 4 offers 4 to 5, while one at 8
        // offers 8 alone.
        MAX_UPGRADE_LEVEL = Math.Min(limit, piece.pieceLevel + 1);
        stadiumScaler?.Min = MIN_UPGRADE_LEVEL;
        stadiumScaler?.Max = MAX_UPGRADE_LEVEL;
        stadiumScaler?.SetQuietly(selectionLevel);
        stadiumScaler?.Interactable = MIN_UPGRADE_LEVEL < MAX_UPGRADE_LEVEL;
        ShowSelection();
        pickerModalOpen = true;
        pickerModal?.SetActive(true);
    }

    public void HideStadiumPartPickerModal()
    {
        pickerModal?.SetActive(false);
        pickerModalOpen = false;
    }

    public void RequestStadiumRedraw() => redrawStadium = true;

    protected override void OnStart()
    {
        // The picker goes beside this object, under its parent, so a parent must exist unless only
        // the pitch is shown.
        if (!onlyShowPitch)
            pickerModal = Object.Parent!.AddChild(Picker());

        currentStadiumModel = Object.AddChild(pitchModelPrefab());
        currentStadiumModel.FindAnywhere("StadiumLight")?.SetActive(false);
        // Also runs without a picker, when it only resets the flag.
        HideStadiumPartPickerModal();
    }

    private void SelectLevel(float level)
    {
        selectionLevel = (int)level;
        ShowSelection();
    }

    private void ShowSelection() => levelText?.Value = $"{selectionLevel} / {MAX_UPGRADE_LEVEL}";

    private Widget Picker() => new()
    {
        Name = "StadiumPartPicker",
        Content =
        [
            new Card
            {
                Width = 480, Anchor = Anchor.MiddleRight, Margin = Look.PageMargin,
                Content =
                [
                    levelText = new Text("", Look.Figure) { Name = "LevelText", Align = 0.5f },
                    stadiumScaler = new Slider(changed: SelectLevel) { Name = "StadiumScaler", IsWhole = true },
                    new Button(Translation.GetText("club-build")) { Name = "BuildButton", Interactable = false },
                    new Button(Translation.GetText("zavo-back"), clicked: HideStadiumPartPickerModal) { Name = "CloseButton" },
                ],
            },
        ],
    };
}
