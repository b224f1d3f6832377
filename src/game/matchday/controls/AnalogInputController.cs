namespace Zavo;

/// <summary>The root of the on-screen controls: it finds the user's player and shows the buttons that fit the moment.</summary>
public sealed partial class AnalogInputController : Component
{
    public enum OffensiveButtonType { Pass, Through, Shoot, Sprint }

    public enum DefensiveButtonType { Switch, KeeperCharge, SlideTackle, PressTackle }

    private const float StandingOpacity = 0.7f, OverPlayOpacity = 0.45f, NearBallMetres = 12;

    /// <summary>Men who stroll about before a restart would else make the buttons come and go.</summary>
    private const float ClearSeconds = 1.5f;

    /// <summary>The position that leaves the stick where its layout has it.</summary>
    public static readonly Vector2 JoystickHome = new(480, 356.4f);

    private double clearFrom;

    public required AnalogInputLayout[] Layouts;
    public required AnalogInputJoystick[] Joysticks;
    public required AnalogInputJoystick AttackingJoystickController;
    public required AnalogInputJoystick_Defensive DefendingJoystickController;
    public required AnalogInputButton[] OffensiveInputButtons, DefensiveInputButtons;
    public readonly AnalogInputActions Actions = new();

    public static AnalogInputController? Instance { get; private set; }

    public AnalogInputLayout.Type CurrentLayoutType { get; private set; } = AnalogInputLayout.Type.Offensive;

    public AnalogInputLayout? CurrentLayout { get; private set; }

    /// <summary>None while the other side has the ball.</summary>
    public cPlayer? CurrentPlayer { get; private set; }

    public Widget JoystickTransform { get; set; } = null!;

    /// <summary>Whom the stick moves now, with the ball or without.</summary>
    public cPlayer? SteeredPlayer =>
        CurrentLayoutType == AnalogInputLayout.Type.Offensive ? CurrentPlayer : cPlayer.currentQevDefensive;

    /// <summary>A lesson has stopped the match and waits for a button.</summary>
    internal bool IsTaught { get; set; }

    internal AnalogInputButton.Type LastButtonPress { get; set; }

    /// <summary>Of the user's side; the one who passed, not the one for whom the ball is meant.</summary>
    internal cPlayer? LastPlayerOnBall { get; private set; }

    private Widget JoystickGroup => (Widget)Joysticks[0].Object.Parent!;

    public void Show(bool show) => Object.SetActive(show);

    public void SetCurrentLayout(AnalogInputLayout.Type type)
    {
        foreach (AnalogInputLayout layout in Layouts)
        {
            if (layout.LayoutType == type)
                CurrentLayout = layout;
            layout.Show(layout.LayoutType == type);
        }
    }

    public AnalogInputButton[] OffensiveButtons() => OffensiveInputButtons;

    public AnalogInputButton[] DefensiveButtons() => DefensiveInputButtons;

    public AnalogInputButton GetOffensiveButtonFromType(OffensiveButtonType type) => OffensiveInputButtons[(int)type];

    public AnalogInputButton GetDefensiveButtonFromType(DefensiveButtonType type) => DefensiveInputButtons[(int)type];

    public void ToggleGamepadControls(bool areOn) => Get<GamepadController>()!.Enabled = AnalogInputConfig.EnableGamepad = areOn;

    /// <summary>Right and up are positive.</summary>
    public void SetJoystickPosition(float x, float y) =>
        JoystickTransform.Offset = new Vector2(x - JoystickHome.X, JoystickHome.Y - y);

    public void OnSwitchToOffensive() { }

    protected override void OnCreated()
    {
        if (Instance.Exists())
        {
            Object.Destroy();
            return;
        }
        (Instance, JoystickTransform) = (this, JoystickGroup);
        Input.Happened += Hear;
        InputDevice.IsGamepad = InterfaceHost.ShowsFocus && InterfaceHost.UsesPad;
        SetCurrentLayout(AnalogInputLayout.Type.Offensive);
        ShowGroups(false);
        Show(false);
    }

    /// <summary>After the match has moved on, so that all that is pressed before the next frame meets what is seen.</summary>
    protected override void OnLateUpdate()
    {
        if (SeController.instance?.quon == null)
            return;
        SeController scene = SeController.instance;
        bool areShown = !scene.ShouldControlsBeHidden() && !scene.match.UserTeam.isBot;
        ShowGroups(areShown);
        FollowDevices(areShown && !scene.matchPaused && (!scene.manualPaused || IsTaught && !IsUnderDialog));
        if (!areShown)
            return;

        Actions.UpdateActionState();
        cPlayer? player = SwipeKickInputController.Instance.GetPlayerToControl();
        CurrentPlayer = player?.team == scene.match.UserTeam ? player : null;
        ChangeLayout(CurrentPlayer != null || scene.FiftyFiftyUpcoming()
            ? AnalogInputLayout.Type.Offensive
            : AnalogInputLayout.Type.Defensive);
        if (scene.GetCurrentPlayerOnBall() is { } holder && holder.team == scene.match.UserTeam)
            LastPlayerOnBall = holder;
        AnalogInputButtonSwitch.instance!.FollowPossession();
        foreach (AnalogInputButton button in CurrentLayout!.Buttons)
        {
            button.FollowMatch();
            // A lesson asks for its button also if the kick was given before the words were read.
            if (Actions.IsRestartGiven && !IsTaught)
                button.SetInteractable(false);
        }
        if (IsPlayUnderButtons())
            clearFrom = Clock.RealTime + ClearSeconds;
        Fade(!TakesKeys || !IsTaught && IsPlayStanding, Clock.RealTime < clearFrom && !IsTaught);
    }

    protected override void OnDisabled() => FollowDevices(takesKeys: false);

    protected override void OnDestroyed()
    {
        Input.Happened -= Hear;
        if (Instance == this)
            Instance = null;
    }

    private bool IsUnderDialog => InterfaceHost.WidgetAt(Joysticks[0].Widget.AreaOnCanvas.Centre) != Joysticks[0].Widget;

    private bool IsPlayStanding => Actions.CurrentActionState switch
    {
        AnalogInputActions.ActionState.OpenPlay => false,
        AnalogInputActions.ActionState.NoInput => true,
        _ => CurrentPlayer == null,
    };

    private void ShowGroups(bool show)
    {
        CurrentLayout?.Show(show);
        JoystickGroup.SetActive(show);
    }

    private void ChangeLayout(AnalogInputLayout.Type type)
    {
        if (type == CurrentLayoutType)
            return;
        CurrentLayoutType = type;
        SetCurrentLayout(type);
        AttackingJoystickController.Enabled = type == AnalogInputLayout.Type.Offensive;
        DefendingJoystickController.Enabled = type == AnalogInputLayout.Type.Defensive;
    }

    private void Fade(bool stands, bool isPlayUnder)
    {
        float step = Clock.RealDelta / Look.Calm;
        JoystickGroup.Opacity = Towards(JoystickGroup.Opacity, stands ? StandingOpacity : 1);
        var buttons = (Widget)CurrentLayout!.Object;
        buttons.Opacity = Towards(buttons.Opacity, isPlayUnder ? OverPlayOpacity : JoystickGroup.Opacity);

        float Towards(float from, float to) => from + Math.Clamp(to - from, -step, step);
    }

    /// <summary>The ball, somebody near it or the circle that is being aimed lies beneath one of them.</summary>
    private bool IsPlayUnderButtons()
    {
        if (MatchCameraController.instance?.GetActiveCamera() is not { } camera || cMatch.instance is not { } match)
            return false;
        float now = SeController.instance.time;
        v3d ball = match.ball.getPositionAbs(now);
        foreach (AnalogInputButton button in CurrentLayout!.Buttons)
        {
            Widget face = button.uiButton;
            if (MatchMinimap.LiesOver(camera, face, ball.ToScreen(true))
                || SetPieceTargetUI.Instance?.LiesUnder(camera, face) == true)
                return true;
            foreach (cTeam team in (ReadOnlySpan<cTeam>)[match.HomeTeam, match.AwayTeam])
            {
                foreach ((_, cPlayer player) in team.playerCache)
                {
                    if (player.onPitch && player.GetPositionAbs(now) is var place && v3d.distXY(place, ball) < NearBallMetres
                        && MatchMinimap.LiesOver(camera, face, place.ToScreen() + Vector3.UnitY))
                        return true;
                }
            }
        }
        return false;
    }
}
