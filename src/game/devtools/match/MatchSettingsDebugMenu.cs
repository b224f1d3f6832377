/*
 * A settings panel for a running match, built from copies of one template row. OnCreated wires the
 * buttons and sliders, then AddRows makes the rows through CreateToggleRow, which keeps each row's
 * state in toggleValues and calls the row's action on a press. The actions write straight into the
 * match, cameras, input or static switches, and mostly do nothing when their target is missing.
 * OnDestroyed puts static switches back, as they outlive the menu.
 */
using System.Globalization;
using VisualEngine;

namespace Zavo;

/// <summary>
/// Switches of the running match for testers, and three rows that end it at once. A row shows what was last pressed here, not
/// what the switch behind it says.
/// </summary>
public sealed class MatchSettingsDebugMenu : Component
{
    /// <summary>
    /// Grey is for rows that choose between two ways, where neither side means off.
    /// </summary>
    private static readonly Colour on = new(0, 1, 0), off = new(1, 0, 0), neither = new(0.5f, 0.5f, 0.5f);

    /// <summary>
    /// Static, so it outlives the menu; OnDestroyed reads it to know whether the reporter must be
    /// switched on again.
    /// </summary>
    public static bool IsReporterOn = true;

    public required Button ShowSettingsButton, PanelCloseButton, PanelBackground;
    public required Slider CameraViewSlider, FOVSlider, DoubleTapSlider, FOVOffsetSlider;
    public required Widget SettingsPanel, TemplateToggleRow;

    /// <summary>
    /// One entry per row in the order they were made. nextToggleIndex must stay equal to its count,
    /// so add to both together.
    /// </summary>
    public List<bool> toggleValues = [];
    public int nextToggleIndex;
    /// <summary>
    /// Set once a result has been forced, after which the three ending rows ignore presses.
    /// </summary>
    public bool endMatch;

    public enum ForceResult { Win, Loss, Draw }

    /// <summary>
    /// May be null. An assignment through ?. is then skipped, so a row still moves while nothing
    /// behind it changes.
    /// </summary>
    private static SwipeKickInputController? Touch => SwipeKickInputController.Instance;

    private static cMatch? Match => cSoccerEngine.instance?.match;

    private static PhysicsBallPathTimeline? BallPath => VisualEngineManager.instance?.GetBallTimeline()?.PhysicsBallPathTimeline;

    /// <summary>
    /// Looked up afresh at each use. Rigs that are missing or carry no such controller are left
    /// out, and without a camera controller the sequence is empty.
    /// </summary>
    private static IEnumerable<VornCameraController2> PlayCameras =>
        MatchCameraController.instance is { } all
            ? new[] { all.Vorn_CAM, all.Vorn_CAM_TV, all.Vorn_CAM_LOW, all.Vorn_CAM_SIDELINE }
                .Select(static rig => rig?.Get<VornCameraController2>()).OfType<VornCameraController2>()
            : [];

    public void ShowSettingsPanel() => OpenPanel(true);

    public void CloseSettingsPanel() => OpenPanel(false);

    /// <summary>
    /// The default only places the slider and fills the list. The action is not called for it, so
    /// the caller must pass the state that really holds at the start.
    /// </summary>
    public void CreateToggleRow(
        Action<bool, Widget> onToggle, string labelText, string onText, string offText, Colour onColour, Colour offColour,
        bool defaultState)
    {
        Widget row = MatchSettingsLayout.CopyRow(TemplateToggleRow);
        row.Find<Text>("Label")!.Value = labelText;
        // Copied into a local so that the press handler keeps this row's number; the field itself
        // moves on with the next row.
        int index = nextToggleIndex++;
        toggleValues.Add(defaultState);
        MoveToggleSlider(defaultState, row);
        (row.Find<Panel>("Button/On")!.Fill, row.Find<Panel>("Button/Off")!.Fill) = (onColour, offColour);
        (row.Find<Text>("Button/On/Text")!.Value, row.Find<Text>("Button/Off/Text")!.Value) = (onText, offText);
        // The state is flipped first, so the action receives the new value.
        row.Find<Button>("Button")!.Clicked += () =>
        {
            toggleValues[index] = !toggleValues[index];
            onToggle(toggleValues[index], row);
        };
    }

    /// <summary>
    /// Anchors are shares of the button's width: true covers 0.5 to 1, the right half, and false 0
    /// to 0.5.
    /// </summary>
    public void MoveToggleSlider(bool toggleState, Widget row) => row.Find<Widget>("Button/Slider")!.Anchor =
        toggleState ? new Anchor(0.5f, 0, 1, 1) : new Anchor(0, 0, 0.5f, 1);

    /// <summary>
    /// Writes a score seen from the user's side and ends the match. For a user playing away, Loss
    /// gives away 0 and home 4. Without a match it returns before endMatch is set, so the row can
    /// be pressed again later.
    /// </summary>
    public void ForceMatchResult(ForceResult result)
    {
        if (Match is not { } match)
            return;
        TeamID user = SeController.instance.homeAway, other = user == TeamID.HOME ? TeamID.AWAY : TeamID.HOME;
        (match.matchStats.teams[user].score, match.matchStats.teams[other].score) = result switch
        {
            ForceResult.Win => ((byte)4, (byte)0),
            ForceResult.Loss => ((byte)0, (byte)4),
            ForceResult.Draw => ((byte)4, (byte)4),
            _ => ((byte)0, (byte)0),
        };
        // The score has to stand before the match is ended, so that it ends with that result.
        match.EndNow();
        CloseSettingsPanel();
        endMatch = true;
    }

    protected override void OnCreated()
    {
        ShowSettingsButton.Clicked += ShowSettingsPanel;
        PanelBackground.Clicked += CloseSettingsPanel;
        PanelCloseButton.Clicked += CloseSettingsPanel;
        // The sliders act on change only, so their labels and cameras stay as they are until one
        // is moved.
        CameraViewSlider.Changed =
            value => Set(CameraViewSlider, value, ": Camera View", static (camera, v) => camera.SetView(v));
        FOVSlider.Changed = value => Set(FOVSlider, value, ": FOV", static (camera, v) => camera.SetFOV(v));
        FOVOffsetSlider.Changed = value => Set(FOVOffsetSlider, value, ": FOV", static (camera, v) => camera.FOVAlter = v);
        DoubleTapSlider.Changed = value =>
        {
            Touch?.doubleTapWindow = value;
            Label(DoubleTapSlider, value, "  Double Tap Time:");
        };
        AddRows();
        // The template has served once the rows are copied from it, and only the copies are to be
        // seen.
        TemplateToggleRow.SetActive(false);
        // Also lifts the block on touch input, so a match begins with kicking allowed.
        CloseSettingsPanel();
    }

    public static void ToggleOppCantTackle(bool isOn) => ModularMatchSections.Debug_StopOppTackling = isOn;

    public static void ToggleYouAlwaysWinTackle(bool isOn) => ModularMatchSections.Debug_YouAlwaysWin = isOn;

    /// <summary>These hold for every match, and the next menu would show them as they are at first.</summary>
    protected override void OnDestroyed()
    {
        cReferee.ForceFouls = cReferee.ForcePens = cReferee.OnlyUserFouled = cMatch.ForceSetPieceYours = false;
        ModularMatchSections.Debug_StopOppTackling = ModularMatchSections.Debug_YouAlwaysWin = false;
        // Skipped when the reporter is already on, which saves the search through the scenes.
        if (!IsReporterOn)
            SwitchReporter(true);
    }

    /// <summary>
    /// The flag in each call is the position shown at first, not an order to set it. When a switch
    /// starts differently in the match, change the flag here as well.
    /// </summary>
    private void AddRows()
    {
        Choice("Control Scheme, Tap to:", "Dribble", "Pass", static dribbles => Touch?.ControlScheme = dribbles
            ? SwipeKickInputController.eControlScheme.TapToDribble
            : SwipeKickInputController.eControlScheme.TapToPass);
        Switch("Double Tap:", true, static isOn => Touch?.AllowDoubleTap = isOn);
        // Finds the camera at the press and takes the first one that is not hidden, so only that
        // one swaps its target.
        Choice("Camera Mode:", "A", "B",
            static isOn => Scenes.FindFirst<VornCameraController2>(includeHidden: false)?.SwapCameraTarget(isOn));
        Switch("Debug Visuals:", false, static isOn => Match?.EnableDebugVisuals = isOn);
        // Playback's path has these two as well, but the engine's ball draws the markers.
        Switch("Ball Path Markers:", true, static isOn =>
        {
            BallPath?.EnableBallPath = isOn;
            Match?.ball.EnableBallPath = isOn;
        });
        Switch("Ball Target Marker:", true, static isOn =>
        {
            BallPath?.EnableBallTarget = isOn;
            Match?.ball.EnableBallTarget = isOn;
        });
        Switch("Marking:", true, static isOn => Match?.EnableMarking = isOn);
        Switch("Offsides:", false, static isOn => SeController.instance?.debugNoOffsides = isOn);
        Switch("Input Based Tackling:", true, static isOn => Match?.EnableTackling = isOn);
        Switch("Opposition Dribble Only:", false, static isOn => Match?.UserTeam.otherTeam.PlayersCanOnlyDribble = isOn);
        Switch("Reporter:", true, SwitchReporter);
        Switch("Player Cards", false, static isOn => MatchOverlay.Instance?.TogglePlayerCardsVisibility(isOn));
        Switch("Special Abilities", true, MatchOverlay.ToggleSpecialAbilities);
        Switch("Gamepad Support", true, static isOn => MatchdayData.instance.EnableGamepadSupport.Execute(isOn));
        // The inner action holds on to the pressed state and runs at once, but only if there is an
        // engine.
        Switch("Force Fouls:", false, static isOn => WithEngine(() => cReferee.ForceFouls = isOn));
        Switch("Force Penalties:", false, static isOn => WithEngine(() => cReferee.ForcePens = isOn));
        Switch("Force corner/throw yours:", false, static isOn => WithEngine(() => cMatch.ForceSetPieceYours = isOn));
        Switch("Force only your team fouled:", false, static isOn => WithEngine(() => cReferee.OnlyUserFouled = isOn));
        Switch("Optimise Dribble State Gen:", true, static isOn => Match?.OptimiseDribble = isOn);
        Switch("Opp Cant Tackle:", false, ToggleOppCantTackle);
        Switch("You Always Win Tackle:", false, ToggleYouAlwaysWinTackle);
        End("Force Win", ForceResult.Win);
        End("Force Draw", ForceResult.Draw);
        End("Force Loss", ForceResult.Loss);
    }

    private void Switch(string label, bool isOn, Action<bool> set) =>
        CreateToggleRow(Moved(set), label, "On", "Off", on, off, isOn);

    /// <summary>
    /// The first word belongs to true and is the one shown at the start.
    /// </summary>
    private void Choice(string label, string first, string second, Action<bool> set) =>
        CreateToggleRow(Moved(set), label, first, second, neither, neither, defaultState: true);

    /// <summary>
    /// Bypasses Moved, so the slider stays put. The state that flips underneath is ignored, and a
    /// press counts whichever way it went.
    /// </summary>
    private void End(string label, ForceResult result) => CreateToggleRow((_, _) =>
    {
        if (!endMatch)
            ForceMatchResult(result);
    }, label, "On", "Off", on, off, defaultState: false);

    /// <summary>
    /// Wraps an action so that the slider moves first. It moves even where the action finds nothing
    /// to change.
    /// </summary>
    private Action<bool, Widget> Moved(Action<bool> set) => (isOn, row) =>
    {
        MoveToggleSlider(isOn, row);
        set(isOn);
    };

    /// <summary>
    /// Guards static switches, which could otherwise be set with no match engine running.
    /// </summary>
    private static void WithEngine(Action change)
    {
        if (cSoccerEngine.instance != null)
            change();
    }

    /// <summary>
    /// Tries both the plain name and the one an instantiated copy carries, and passes over a name
    /// that is not found. Logging goes on and off with it.
    /// </summary>
    private static void SwitchReporter(bool isOn)
    {
        foreach (string name in (string[])["Reporter", "Reporter(Clone)"])
            Scenes.Find(name)?.SetActive(isOn);
        IsReporterOn = isOn;
        Log.IsWriting = isOn;
    }

    /// <summary>
    /// Touch input is blocked while the panel is open, so moving a slider does not also kick the
    /// ball.
    /// </summary>
    private void OpenPanel(bool isOpen)
    {
        SettingsPanel.SetActive(isOpen);
        Touch?.InputBlocked = isOpen;
    }

    /// <summary>
    /// The label changes even when there are no cameras to set.
    /// </summary>
    private static void Set(Slider slider, float value, string suffix, Action<VornCameraController2, float> set)
    {
        foreach (VornCameraController2 camera in PlayCameras)
            set(camera, value);
        Label(slider, value, suffix);
    }

    /// <summary>
    /// At most two decimals, with no trailing zeros: 60 gives "60: FOV" and 0.256 gives "0.26:
    /// FOV". The slider needs a parent that holds a text named "Label", or this throws.
    /// </summary>
    private static void Label(Slider slider, float value, string suffix) =>
        slider.Parent!.Find<Text>("Label")!.Value = value.ToString("0.##", CultureInfo.InvariantCulture) + suffix;
}
