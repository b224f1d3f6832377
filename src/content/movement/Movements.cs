using Platform;

namespace Content;

/// <summary>The movements of a player, made by code.</summary>
public static class Movements
{
    private static readonly Gait walk = new()
    {
        Speed = 1.45f, Period = 1.04f, Stance = 0.62f, HipDrop = 0.045f, Bob = 0.016f, Lift = 0.05f
    };

    public static readonly Gait JogGait = new()
    {
        Speed = 3.3f, Period = 0.70f, Stance = 0.36f, HipDrop = 0.075f, Bob = 0.032f, Lift = 0.24f,
        StrikeDegrees = -6, PushOffDegrees = 52,
        KickUpDegrees = 88, LeanDegrees = 9, ArmSwingDegrees = 30, ElbowDegrees = 82, PelvisDegrees = 8,
        Ahead = 0, FootApart = 0.055f,
    };

    private static readonly Gait sprint = new()
    {
        Speed = 7.4f, Period = 0.47f, Stance = 0.25f, HipDrop = 0.085f, Bob = 0.030f, Lift = 0.42f,
        StrikeDegrees = 6, PushOffDegrees = 60,
        KickUpDegrees = 112, LeanDegrees = 17, ArmSwingDegrees = 52, ElbowDegrees = 88, PelvisDegrees = 11,
        Ahead = -0.04f, FootApart = 0.04f,
    };

    public static Clip Idle => StandMovement.Clip;

    public static Clip Walk { get; } = walk.ToClip("walk");

    public static Clip Jog { get; } = JogGait.ToClip("jog");

    public static Clip Sprint { get; } = sprint.ToClip("sprint");

    public static Clip Stop => StopMovement.Clip;

    public static Clip TurnRight { get; } = TurnMovement.Make("turn right", 90, 0.62f);

    public static Clip TurnLeft { get; } = TurnRight.Mirrored("turn left");

    public static Clip TurnRound { get; } = TurnMovement.Make("turn round", 180, 0.95f);

    public static Clip Kick => KickMovement.Clip;
}
