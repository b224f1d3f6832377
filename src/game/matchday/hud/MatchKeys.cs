using System.Numerics;
using ME;
using Platform;
using Zavo;

namespace VelderSpace;

/// <summary>Hands on keyboard or gamepad steer the home side. A kick grows stronger while its key is held.</summary>
internal sealed class MatchKeys(SideSteering steering) : Component
{
    private const float FullPowerSeconds = 0.7f, DeadStick = 0.2f;

    private float passHeld, shotHeld;
    private (cPlayer? Player, v3d Way) looked;

    /// <summary>Of the kick whose key is down, from 0 to 1.</summary>
    public float Power => MathF.Min(MathF.Max(passHeld, shotHeld) / FullPowerSeconds, 1);

    /// <summary>Such a shot mostly flies past.</summary>
    public bool IsShotTooHard => shotHeld >= FullPowerSeconds;

    /// <summary>Only the keys that do something now.</summary>
    public static string Help(bool hasBall) => string.Join("      ", hasBall
        ? [Say("W A S D", "run"), Say("Shift", "sprint"), Say("J", "pass"), Say("K", "shoot"),
            Translation.GetText("match-key-hold"), Say(Translation.GetText("match-key-click"), "pass-there")]
        : [Say("W A S D", "run"), Say("L", "tackle"), Say("I", "change")]);

    protected override void OnUpdate()
    {
        InterfaceHost.KeysMoveFocus =
            !steering.IsSteered || SeController.instance is not { TimeScale: > 0 } scene || scene.ShouldControlsBeHidden();
        if (InterfaceHost.KeysMoveFocus)
            return;
        if (Wanted() is { } way)
        {
            looked = (steering.Steered, way);
            steering.Run(way);
        }
        steering.Sprint(Input.Shift || Input.IsHeld(PadButton.RightTrigger));
        steering.Tackle(Input.IsHeld(Key.L) || Input.IsHeld(PadButton.FaceLeft));
        if (Input.WasPressed(Key.I) || Input.WasPressed(PadButton.LeftShoulder))
            steering.SwitchDefender();
        if (Released(Key.J, PadButton.FaceDown, ref passHeld) is { } pass)
            steering.PassAlong(Aim(), pass);
        if (Released(Key.K, PadButton.FaceRight, ref shotHeld) is { } shot)
            steering.Shoot(Aim(), shot);
    }

    protected override void OnDestroyed() => InterfaceHost.KeysMoveFocus = true;

    /// <summary>The way that was last shown to this man; one who was shown none plays forward.</summary>
    private v3d Aim() =>
        looked.Player != null && looked.Player == steering.Steered ? looked.Way : steering.TowardsGoal;

    /// <summary>As the picture shows the pitch: up is away from the camera.</summary>
    private static v3d? Wanted()
    {
        var stick = new Vector2(Input.Axis(PadAxis.LeftX), -Input.Axis(PadAxis.LeftY));
        if (stick.Length() < DeadStick)
            stick = new Vector2(Held(Key.D) - Held(Key.A), Held(Key.W) - Held(Key.S));
        if (stick.Length() < DeadStick)
            return null;
        if (stick.Length() > 1)
            stick = Vector2.Normalize(stick);
        return new v3d(stick.X, -stick.Y, 0);
    }

    private static string Say(string key, string deed) =>
        $"<color=#F3F6FBFF>{key}</color>  {Translation.GetText("match-key-" + deed)}";

    private static int Held(Key key) => Input.IsHeld(key) ? 1 : 0;

    /// <summary>The power of a kick in the moment in which its key is let go.</summary>
    private static float? Released(Key key, PadButton button, ref float held)
    {
        if (Input.IsHeld(key) || Input.WasPressed(key) || Input.IsHeld(button))
        {
            held += Clock.RealDelta;
            return null;
        }
        if (held == 0)
            return null;
        float power = MathF.Min(held / FullPowerSeconds, 1);
        held = 0;
        return power;
    }
}
