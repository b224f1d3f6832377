using static ME.engineStates;

namespace Zavo;

/// <summary>What the pass, through and shoot buttons share.</summary>
public abstract class KickButton(AnalogInputButton.Type type) : AnalogInputButton(type)
{
    public override bool UsePower => true;

    /// <summary>Before a 50-50 nobody has the ball yet.</summary>
    internal static cPlayer? Kicker => Controls.CurrentPlayer ?? Scene.GetUsersPlayerInUpcoming5050();

    protected static v3d Direction => new(DirectionJoystick.StickDirection.X, DirectionJoystick.StickDirection.Y, 0);

    /// <summary>When a special movement is to begin: at a restart with the state, else now.</summary>
    protected static float OverrideTime =>
        Match.engineStateVal is CORNER or THROW_IN_PREPARE or KEEPER_KICK_PREPARE or GOAL_KICK_PREPARE ? Match.time : Scene.time;

    /// <summary>A 50-50 reads the stick as if seen from the far stand; so it is given that way, whatever the camera.</summary>
    internal static RawInput Reading(Vector2 stick, float power, float start, float end) =>
        new() { ButtonStick = stick, AnalogStick = stick with { X = -stick.X }, Power = power, StartHold = start, EndHold = end };

    protected RawInput Reading(float power) =>
        Reading(DirectionJoystick.StickDirection, power, SeControllerStartTime, SeControllerEndTime);

    protected static float PassPower(float hold) => 0.45f + 0.55f * hold;

    /// <summary>A pass as the hold and the drag on the button shape it.</summary>
    protected InputKickActions.PassSettings ShapedPass(v3d target) => new()
    {
        target = target,
        curl = new v3d(GetCurlValue() * AnalogInputConfig.k_PassCurlScale.Lerp(GetPowerNormalised()), 0, 0),
        power = PassPower(GetPowerNormalised()),
        lofted = GetLobShot(),
        alongGround = GetGroundShot(),
    };

    /// <summary>Gives the input, or none where a restart has taken the pass.</summary>
    protected MatchInputPass? Send(cPlayer kicker, InputKickActions.PassSettings settings, int receiver = -1)
    {
        if (Controls.Actions.IsSetPieceInput(type, kicker, settings))
            return null;
        var input = new MatchInputPass(Match.time, kicker, settings, receiver) { MyRawInput = Reading(settings.power) };
        Match.Inputs.AddInput(input);
        return input;
    }

    protected static void OverrideAnimation(cPlayer player, float time, MESpecialAbilityAnimationOverride kind,
        params ReadOnlySpan<MEEventType> events)
    {
        foreach (MEEventType happening in events)
            SpecialAbilityController.Instance?.VisualEngineLink.AddAnimationOverride(happening, kind, time, player.Id.GetIDVal());
    }
}
