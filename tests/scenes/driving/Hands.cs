using System.Numerics;
using ME;
using ME.Data;
using Zavo;

namespace Platform;

/// <summary>Hands on a gamepad in a match, for scripts. What they do reaches the controls with the next frame.</summary>
public static class Hands
{
    public const PadButton Pass = PadButton.FaceDown, Through = PadButton.FaceUp, Shoot = PadButton.FaceRight;
    public const PadButton Sprint = PadButton.RightTrigger, Switch = PadButton.LeftShoulder, Keeper = PadButton.FaceUp;
    public const PadButton Slide = PadButton.FaceRight, Tackle = PadButton.FaceLeft;

    public static AnalogInputController Controls => AnalogInputController.Instance!;

    public static AnalogInputActions.ActionState Moment => Controls.Actions.CurrentActionState;

    public static bool HasBall => Controls.CurrentLayoutType == AnalogInputLayout.Type.Offensive;

    public static cPlayer? Steered => Controls.SteeredPlayer;

    /// <summary>The restart that waits for them.</summary>
    public static FixedRollbackType? Restart =>
        HasBall && cMatch.instance.teamVal == TeamID.HOME && Enum.TryParse(Moment.ToString(), out FixedRollbackType kind)
            ? kind
            : null;

    /// <summary>
    /// Puts the controls on a match without a picture and takes its home side. From then on the frame loop plays it.
    /// </summary>
    public static SideHandover Join(Action advanceMatch)
    {
        GameLoop.Reset();
        SceneObject root = Scenes.Persistent.Root;
        root.Add(new EveryFrame(advanceMatch));
        MatchControls.Create(root);
        Controls.Show(true);
        SideHandover handover = SwipeKickInputController.Instance.Handover;
        handover.TakeOver();
        return handover;
    }

    /// <summary>A direction on the pitch, as the camera shows it.</summary>
    public static void Push(v3d way)
    {
        float yaw = SwipeLayer.Camera?.Object.Forward is { } view ? MathF.Atan2(view.X, view.Z) : 0;
        Vector2 stick = -AnalogStick.RotateStick(v3d.normalize(way).toVector2(), -yaw);
        Input.Feed(new InputEvent(InputKind.PadAxis, Code: (int)PadAxis.LeftX, Amount: stick.X));
        Input.Feed(new InputEvent(InputKind.PadAxis, Code: (int)PadAxis.LeftY, Amount: stick.Y));
    }

    public static void Hold(PadButton button, bool isHeld = true)
    {
        if (Input.IsHeld(button) != isHeld)
            Input.Feed(new InputEvent(isHeld ? InputKind.PadDown : InputKind.PadUp, Code: (int)button));
    }

    public static void Hold(Key key, bool isHeld = true)
    {
        if (Input.IsHeld(key) != isHeld)
            Input.Feed(new InputEvent(isHeld ? InputKind.KeyDown : InputKind.KeyUp, Code: (int)key));
    }

    public static void Tap(PadButton button)
    {
        Input.Feed(new InputEvent(InputKind.PadDown, Code: (int)button));
        Input.Feed(new InputEvent(InputKind.PadUp, Code: (int)button));
    }
}
