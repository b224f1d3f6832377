/*
 * Offers four camera views in a drop-down beside the match's buttons and remembers the choice in
 * the settings. Clicks, the C key and the gamepad all end in SetCameraMode, which marks the
 * button, closes the list, saves the mode, switches the camera and announces it with UpdateCamera.
 * SelectStoredMode brings the saved mode back to the cameras. A mode's number serves as the stored
 * value and as the index into views and modeButtons, so the three must keep the same order.
 */
using ME.MatchdayEvent;
using Mode = ME.Data.MatchdayConstants.CameraMode;

namespace Zavo;

/// <summary>Lets the user choose one of the four views. His choice holds for the next matches too.</summary>
public sealed class CameraOptionsButton : HudComponent
{
    private const string Setting = MatchdayConstants.PREFS_MATCH_CAMERA_MODE;

    /// <summary>In the order of the modes.</summary>
    private static readonly (string Name, string Key)[] views =
    [
        ("ButtonZoomLevelNarrow", "panoramic"), ("ButtonZoomLevelNormal", "tv"),
        ("ButtonZoomLevelWide", "stadium"), ("ButtonZoomLevelSideline", "stand"),
    ];

    /// <summary>
    /// One button for each entry of views, at the same index.
    /// </summary>
    private readonly Button[] modeButtons;
    private readonly Widget DropdownParent;
    private bool dropdownVisibilityState = true;

    public CameraOptionsButton()
    {
        modeButtons =
        [
            .. views.Select((view, mode) => new Button(Translation.GetText(view.Key), clicked: () => SetCameraMode((Mode)mode))
            {
                Name = view.Name, Corner = Look.SmallCorner,
            }),
        ];
        DropdownParent = new Card
        {
            Name = "DropdownParent", Width = 280, Gap = 8, Padding = 8, Order = 3, Content = modeButtons,
            Back = () => SetDropdownVisible(false),
            // It lies over the pause's panel, where keys would go on out of sight.
            IsModal = true,
        };
    }

    /// <summary>
    /// Needs a match whose camera controller exists; there is no check for null.
    /// </summary>
    private static MatchCameraController Cameras => MatchCameraController.instance!;

    /// <summary>The first match stores the cameras' own choice.</summary>
    public static void SelectStoredMode()
    {
        if (!Settings.Has(Setting))
            Settings.Set(Setting, (int)Cameras.SelectedCameraMode);
        Cameras.SelectedCameraMode = (Mode)Settings.GetInt(Setting);
    }

    public Widget Build()
    {
        // Moves the menu left by the width of the overlay's buttons, so that it stands beside
        // them; without an overlay it goes to the corner.
        float beside = MatchdayUIBase.matchOverlayObject?.ControlsWidth ?? 0;
        var menu = new Column
        {
            Anchor = Anchor.TopRight, Margin = (0, 0, beside, 0), Gap = 8, ContentAnchor = Anchor.TopRight,
            Content = [MatchOverlayLayout.Sign("ButtonMenuToggle", Icons.Camera, ToggleDropdownVisibility), DropdownParent],
        };
        menu.Add(this);
        // Starts out hidden until SetButtonVisible shows it.
        return menu.Hidden();
    }

    public void SetButtonVisible(bool visible) => Object.SetActive(visible);

    /// <summary>
    /// Sets the widget and the remembered state together; ToggleDropdownVisibility relies on their
    /// agreeing.
    /// </summary>
    public void SetDropdownVisible(bool visible) => DropdownParent.SetActive(dropdownVisibilityState = visible);

    public void ToggleDropdownVisibility() => SetDropdownVisible(!dropdownVisibilityState);

    public void SetCameraMode(Mode mode)
    {
        SetSelectionHighlight(mode);
        SetDropdownVisible(false);
        Settings.Set(Setting, (int)mode);
        Settings.Save();
        Cameras.SelectedCameraMode = mode;
        Hub.events.Emit(new UpdateCamera(mode));
    }

    public void SetSelectionHighlight(Mode mode)
    {
        foreach (Button button in modeButtons)
            button.IsChosen = button == GetButtonForCameraMode(mode);
    }

    /// <summary>
    /// Null for a number outside the list, in which case SetSelectionHighlight leaves no button
    /// chosen.
    /// </summary>
    public Button? GetButtonForCameraMode(Mode mode) => modeButtons.ElementAtOrDefault((int)mode);

    protected override void OnCreated()
    {
        Hear<MatchPause>(Hub.events, _ => SetDropdownVisible(false));
        Hear<MatchResume>(Hub.events, _ => SetDropdownVisible(false));
    }

    protected override void OnEnabled() => SetSelectionHighlight((Mode)Settings.GetInt(Setting));

    protected override void OnUpdate()
    {
        // During a cutscene the menu is made clear but stays active, and clicks and keys are
        // passed over.
        bool isStaged = CutScenesController.instance?.IsCutscenePlaying == true;
        ((Widget)Object).Opacity = isStaged ? 0 : 1;
        if (isStaged)
            return;
        // A press anywhere outside the menu closes the list.
        if (Input.WasPressed(0) && !RectUtil.MouseClickHit((Widget)Object))
            SetDropdownVisible(false);
        // Goes on to the next view and from the last to the first: (3 + 1) % 4 is 0.
        if (Input.WasPressed(Key.C) || Input.WasPressed(PadButton.Back))
            SetCameraMode((Mode)(((uint)Cameras.SelectedCameraMode + 1) % views.Length));
    }
}
