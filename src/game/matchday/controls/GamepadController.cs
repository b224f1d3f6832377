namespace Zavo;

/// <summary>The shape of a kick by gamepad or keys, where a thumb would drag on the button.</summary>
public sealed class GamepadController : Component
{
    public const Key LobKey = Key.E, GroundKey = Key.Q, CurlLeftKey = Key.Z, CurlRightKey = Key.X;

    private const float DeadStick = 0.2f;

    public static GamepadController? Instance => AnalogInputController.Instance?.Get<GamepadController>();

    /// <summary>From -1 to 1, as a drag on the button gives it. On the right stick, for the right trigger sprints.</summary>
    public float GetCurlValue() => Enabled && MathF.Abs(Input.Axis(PadAxis.RightX)) >= DeadStick
        ? -Input.Axis(PadAxis.RightX)
        : (Input.IsHeld(CurlLeftKey) ? 1 : 0) - (Input.IsHeld(CurlRightKey) ? 1 : 0);

    public bool GetLobValue() => Input.IsHeld(LobKey) || Enabled && Input.IsHeld(PadButton.RightShoulder);

    public bool GetGroundValue() =>
        !GetLobValue() && (Input.IsHeld(GroundKey) || Enabled && Input.IsHeld(PadButton.LeftShoulder));
}
