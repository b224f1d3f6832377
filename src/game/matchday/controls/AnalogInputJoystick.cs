using static ME.engineStates;
using static Zavo.AnalogInputActions;

using static ME.Qev_SpecialAbilitiesData;

namespace Zavo;

/// <summary>The stick while the user's side has the ball: it leads the dribbler, or the target of a restart.</summary>
public sealed class AnalogInputJoystick(Stick widget) : AnalogStick(widget)
{
    public const float MIN_DRIBBLE_TIME = 0.2f, dribbleSpeed = 3;

    private const float RunAheadMetres = 30;

    private float lastDribbleTime;
    private cTeam? sprinting;

    public bool SuperSprintEnabled { get; private set; }

    public bool IsDribbling { get; private set; }

    public static bool IsStateCurrentOrNext(int state) => Match.engineStateVal == state || Match.nextEngineStateVal == state;

    public static bool IsStateValidForDribbleInput() =>
        !IsStateCurrentOrNext(OUT_OF_PLAY) && !IsStateCurrentOrNext(END_GOAL_CELEBRATION)
        && !IsStateCurrentOrNext(GOAL) && !IsStateCurrentOrNext(GOAL_CELEBRATION);

    public static bool IsInSetPiece(ActionState state) =>
        state is not (ActionState.KickOff or ActionState.OpenPlay or ActionState.NoInput or ActionState.Unknown);

    public void StartSprint()
    {
        if (sprinting != null)
            return;
        (sprinting = Match.UserTeam).IsSprintingViaInput = true;
        Match.PlayAnew();
    }

    public void StopSprint()
    {
        if (sprinting == null)
            return;
        sprinting.IsSprintingViaInput = false;
        sprinting = null;
        if (IsMatchRunning)
            Match.PlayAnew();
    }

    public void SetSuperSprint(cPlayer player, float time)
    {
        (player.SuperSprintStartTime, player.SuperSprintEndTime) =
            (time, time + AbilityLedger.SecondsOf(SpecialAbilityType.SuperSprint));
        SuperSprintEnabled = true;
    }

    public void DisableSuperSprint() => SuperSprintEnabled = false;

    protected override void OnUpdate()
    {
        if (!TakesInput || Controls.CurrentPlayer is not { } player || !IsStateValidForDribbleInput())
            return;
        if (Scene.ShouldControlsBeHidden())
        {
            player.ShowDirectionArrow(false);
            return;
        }
        ActionState state = Controls.Actions.CurrentActionState;
        if (IsInSetPiece(state))
            SetPieceTargetUI.Instance?.SetPlayerTakingSetPiece(player);
        Vector2 direction = StickDirection;
        bool isPushed = direction.Length() >= MIN_JOYSTICK_MOVEMENT;
        IsDribbling &= isPushed;
        if (isPushed && IsInSetPiece(state))
            SetPieceTargetUI.Instance?.MoveCursor(direction.X, direction.Y, direction.Length());
        else if (isPushed && state == ActionState.OpenPlay && Scene.time - lastDribbleTime >= MIN_DRIBBLE_TIME)
            Dribble(player, new v3d(direction.X, direction.Y, 0));
        player.SetDirectionArrowRotation(
            isPushed ? DegreesOf(direction) : float.RadiansToDegrees(player.getRotation(Scene.time - Match.time)) - 90);
        player.ShowDirectionArrow(true);
    }

    private void Dribble(cPlayer player, v3d direction)
    {
        v3d target = player.getPosition(0) + v3d.normalize(direction) * RunAheadMetres;
        Match.Inputs.AddInput(new MatchInputDribble(Match.time, player, direction, target, dribbleSpeed)
        {
            SuperSprintApplied = SuperSprintEnabled,
            SuperSprintValue = SpecialAbilityController.PercentageOf(SpecialAbilityType.SuperSprint),
        });
        (IsDribbling, lastDribbleTime) = (true, Scene.time);
    }
}
