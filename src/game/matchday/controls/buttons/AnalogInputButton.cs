using static Zavo.AnalogInputActions;

namespace Zavo;

/// <summary>An action button: press, hold and release, by pointer, key or gamepad. A hold is measured as power.</summary>
public abstract class AnalogInputButton(AnalogInputButton.Type type) : Component
{
    public enum Type { Unknown, Sprint, Pass, PassSpace, Shoot, Tackle, Switch, KeeperCharge, SlideTackle }

    public const float k_MaxPowerTime = 0.7f;

    private const float GreyedAlpha = 0.3f;

    public string TranslationKey = "";
    public Key Keybind;
    public PadButton ButtonBind;
    public int ButtonUsedCounter;

    /// <summary>Raised when the button has made an input.</summary>
    public Action? OnInput;

    private double pointerDownStartTime = double.NegativeInfinity;
    private cPlayer? m_InputTargetPlayer;
    private bool isHeldByDevice;

    public static Type LastButtonPress => AnalogInputController.Instance?.LastButtonPress ?? Type.Unknown;

    public Type type { get; } = type;

    public RoundButton uiButton => (RoundButton)Object;

    public bool Interactable { get; private set; } = true;

    public bool pointerDown { get; private set; }

    /// <summary>The shown time at the press and at the release.</summary>
    public float SeControllerStartTime { get; private set; }
    public float SeControllerEndTime { get; private set; }

    /// <summary>The input is made on release, with the power of the hold; without it, on the press.</summary>
    public virtual bool UsePower => false;

    /// <summary>A key that is already down when the button appears presses it.</summary>
    protected virtual bool TakesHeldKey => false;

    protected static SeController Scene => SeController.instance;

    protected static cMatch Match => cMatch.instance;

    protected static AnalogInputController Controls => AnalogInputController.Instance!;

    protected static ActionState ActionState => Controls.Actions.CurrentActionState;

    protected static AnalogInputJoystick DirectionJoystick => Controls.Joysticks[0];

    protected static bool IsMatchRunning => Scene is { quon: not null, matchQuitting: false };

    private bool IsDeviceDown => Input.IsHeld(Keybind) || Keybind == Key.LeftShift && Input.Shift
        || AnalogInputConfig.EnableGamepad && Input.IsHeld(ButtonBind);

    /// <summary>The finger that still holds the other layout's button in this place did not mean this one.</summary>
    private bool IsHoldValid => LastButtonPress != type switch
    {
        Type.Sprint => Type.Tackle,
        Type.Tackle => Type.Sprint,
        Type.Pass => Type.Switch,
        Type.Switch => Type.Pass,
        Type.PassSpace => Type.KeeperCharge,
        Type.KeeperCharge => Type.PassSpace,
        Type.Shoot => Type.SlideTackle,
        _ => Type.Shoot,
    };

    public void SetInteractable(bool isUsable) => (Interactable, uiButton.Alpha) = (isUsable, isUsable ? 1 : GreyedAlpha);

    public virtual void Show(bool show)
    {
        Object.SetActive(show);
        DropHold();
    }

    public void SetRaycastTarget(bool takesPointer) => uiButton.IgnoresPointer = !takesPointer;

    public void PlayPulse() => uiButton.PlayPulse();

    public void ResetPulse() => uiButton.ResetPulse();

    public float GetHoldTime() => (float)(Clock.RealTime - pointerDownStartTime);

    public float GetPowerNormalised() => Math.Clamp(GetHoldTime() / k_MaxPowerTime, 0, 1);

    public float GetPowerForExternalUse() => pointerDown ? GetPowerNormalised() : 0;

    public RoundButton GetLocalJoystick() => uiButton;

    public float GetCurlValue() =>
        GamepadController.Instance!.GetCurlValue() is var curl && MathF.Abs(curl) >= 0.01f ? curl : -uiButton.Direction.X;

    public bool GetLobShot() =>
        GamepadController.Instance!.GetLobValue() || uiButton.Direction.Y >= AnalogInputConfig.k_VerticalJoystickThreshold;

    public bool GetGroundShot() =>
        GamepadController.Instance!.GetGroundValue() || uiButton.Direction.Y <= -AnalogInputConfig.k_VerticalJoystickThreshold;

    public virtual void OnPointerDown()
    {
        if (!Interactable || !IsHoldValid)
            return;
        (pointerDown, Controls.LastButtonPress) = (true, type);
        (pointerDownStartTime, SeControllerStartTime) = (Clock.RealTime, Scene.time);
        if (UsePower)
            ShowPowerOn(Scene.FiftyFiftyUpcoming() ? Scene.GetUsersPlayerInUpcoming5050() : Controls.CurrentPlayer);
        else
            PerformInput();
        Haptics.Vibrate(Haptics.SHORT_DURATION);
    }

    public virtual void OnPointerUp()
    {
        bool counts = Interactable && pointerDown;
        DropHold();
        if (counts && UsePower)
        {
            SeControllerEndTime = Scene.time;
            PerformInput();
        }
        if (counts)
            PlayPulse();
        (Controls.LastButtonPress, uiButton.Direction) = (Type.Unknown, Vector2.Zero);
    }

    public virtual void PerformInput() { }

    /// <summary>As if it was let go now, or tapped where nobody holds it.</summary>
    internal void ActNow()
    {
        if (!pointerDown)
            (pointerDownStartTime, SeControllerStartTime) = (Clock.RealTime, Scene.time);
        SeControllerEndTime = Scene.time;
        DropHold();
        PerformInput();
    }

    internal void Hear(InputEvent input, bool takesKeys)
    {
        bool isMine = input.Kind == InputKind.KeyDown && input.Code == (int)Keybind && Input.WasPressed(Keybind)
            || input.Kind == InputKind.PadDown && input.Code == (int)ButtonBind;
        if (takesKeys && (isMine || TakesHeldKey))
            PressByDevice();
        if (!isHeldByDevice || IsDeviceDown)
            return;
        isHeldByDevice = false;
        // A kick that was being charged when the window or the match was left, or the gamepad went away, is not made.
        if (!takesKeys || input.Kind is InputKind.FocusLost or InputKind.PadLost)
            DropHold();
        uiButton.PressUp(isClick: true);
    }

    /// <summary>Once a frame while its layout shows.</summary>
    internal void FollowMatch()
    {
        if (!Enabled)
            return;
        if (pointerDown && UsePower)
            m_InputTargetPlayer?.SetPowerIndicator(uiButton.Power = GetPowerNormalised());
        if (IsMatchPaused())
            return;
        UpdateUse();
        if (TakesHeldKey && Controls.TakesKeys && Interactable)
            PressByDevice();
    }

    /// <summary>Decides whether it may be used now, and does what holding it does.</summary>
    protected abstract void UpdateUse();

    protected static T? Find<T>() where T : AnalogInputButton
    {
        foreach (AnalogInputLayout layout in AnalogInputController.Instance?.Layouts ?? [])
        {
            foreach (AnalogInputButton button in layout.Buttons)
            {
                if (button is T found)
                    return found;
            }
        }
        return null;
    }

    protected override void OnCreated()
    {
        if (TranslationKey != "")
            uiButton.Label.Value = Translation.GetText(TranslationKey);
        uiButton.PointerPressed = () =>
        {
            if (Enabled)
                OnPointerDown();
        };
        uiButton.PointerReleased = OnPointerUp;
    }

    protected override void OnEnabled() => ResetPulse();

    protected override void OnDisabled()
    {
        ResetPulse();
        DropHold();
        if (TakesHeldKey && IsAlive)
            uiButton.PressUp();
    }

    private void PressByDevice()
    {
        if (!IsActiveAndEnabled || uiButton.IsPressed || !IsDeviceDown)
            return;
        isHeldByDevice = true;
        uiButton.PressDown();
    }

    private void DropHold()
    {
        (pointerDown, uiButton.Power) = (false, 0);
        ShowPowerOn(null);
    }

    private void ShowPowerOn(cPlayer? player)
    {
        if (m_InputTargetPlayer is { } before && IsAlive && IsMatchRunning)
        {
            before.ShowPowerIndicator(before == Scene.GetUsersPlayerInUpcoming5050());
            before.SetPowerIndicator(0);
            before.IsUsingPower = false;
        }
        m_InputTargetPlayer = player;
        player?.SetPowerIndicator(0);
        player?.ShowPowerIndicator(true);
        player?.IsUsingPower = true;
    }
}
