using PassSettings = ME.InputKickActions.PassSettings;
using ShotData = ME.SwipeKickShoot.ShotData;

namespace Zavo;

/// <summary>What kind of moment it is for the buttons, and where their kicks go at a restart.</summary>
public sealed class AnalogInputActions
{
    public enum ActionState { Unknown = -1, OpenPlay, ThrowIn, KickOff, Corner, FreeKick, KeeperKick, GoalKick, Penalty, NoInput }

    public const float ThrowInMaxDist = InputKickActions.ThrowInMaxDist;

    public ActionState CurrentActionState { get; private set; }

    /// <summary>The restart that waits has its kick: the taker is about to start, and nothing more is asked for.</summary>
    public bool IsRestartGiven =>
        RestartOf(CurrentActionState) is { } kind && Swipes.SetPieceInputs.HasKick(kind, cMatch.instance.managedTeam);

    /// <summary>Until the kick is given, or can be given no more.</summary>
    public bool IsKickAwaited => RestartOf(CurrentActionState) != null && !IsRestartGiven;

    private static SwipeKickInputController Swipes => SwipeKickInputController.Instance;

    private static MatchdayData Hub => MatchdayData.instance;

    public static bool IsMatchPaused() => SeController.instance.manualPaused;

    public static bool IsPostSetPieceFirstTouch() => Swipes.IsPostSetPieceFirstTouch();

    private static FixedRollbackType? RestartOf(ActionState state) => state switch
    {
        ActionState.ThrowIn => FixedRollbackType.ThrowIn,
        ActionState.KickOff => FixedRollbackType.KickOff,
        ActionState.Corner => FixedRollbackType.Corner,
        ActionState.FreeKick => FixedRollbackType.FreeKick,
        ActionState.KeeperKick => FixedRollbackType.KeeperKick,
        ActionState.GoalKick => FixedRollbackType.GoalKick,
        ActionState.Penalty => FixedRollbackType.Penalty,
        _ => null,
    };

    public void UpdateActionState() => CurrentActionState = Swipes switch
    {
        var now when now.IsThrowIn() => ActionState.ThrowIn,
        var now when now.IsKickOff() && cMatch.instance.engineStateVal != engineStates.KICK_OFF => ActionState.KickOff,
        var now when now.IsCorner() => ActionState.Corner,
        var now when now.IsFreeKick() => ActionState.FreeKick,
        var now when now.IsKeeperKick() => ActionState.KeeperKick,
        var now when now.IsGoalKick() => ActionState.GoalKick,
        var now when now.IsPenalty() => ActionState.Penalty,
        // The whistle has gone, though the state is still one of play.
        _ when cMatch.instance.action == actions.FOUL => ActionState.NoInput,
        _ when AnalogInputJoystick.IsStateCurrentOrNext(engineStates.PLAYER_IN_CONTROL) => ActionState.OpenPlay,
        _ => ActionState.NoInput,
    };

    /// <summary>True when the restart has taken the pass, even where it makes nothing of it.</summary>
    public bool IsSetPieceInput(AnalogInputButton.Type type, cPlayer player, PassSettings settings)
    {
        Action<cPlayer, PassSettings>? take = CurrentActionState switch
        {
            ActionState.ThrowIn => ThrowIn,
            ActionState.KickOff => KickOff,
            ActionState.Corner => CornerKick,
            ActionState.FreeKick => FreeKick,
            ActionState.KeeperKick => KeeperKick,
            ActionState.GoalKick => GoalKick,
            _ => null,
        };
        if (take == null)
            return false;
        if (CurrentActionState == ActionState.FreeKick && type == AnalogInputButton.Type.Shoot)
            return true;
        // Drawn here and once, so that the kick is the same however often the match plays it anew.
        if (Hub.HasGotSetPieceInputTarget())
        {
            (settings.target, settings.IsInTarget) = (Hub.GetSetPieceInputTarget(), true);
            // The hold only widens the circle; a tap must reach it too.
            settings.power =
                MathF.Max(settings.power, SwipeKickUtil.GetPassPower(v3d.distXY(player.getPosition(0), settings.target)));
        }
        take(player, settings);
        return true;
    }

    /// <summary>True when the restart has taken the shot.</summary>
    public bool IsSetPieceInput(AnalogInputButton.Type type, cPlayer player, ShotData shot)
    {
        if (CurrentActionState is not (ActionState.FreeKick or ActionState.Penalty))
            return false;
        if (Hub.HasGotSetPieceInputTarget())
            shot.Aim = Hub.GetShotSetPieceInputTarget();
        if (CurrentActionState == ActionState.Penalty)
            Penalty(player, shot);
        else
            FreeKickShoot(player, shot);
        return true;
    }

    public void ThrowIn(cPlayer thrower, PassSettings settings)
    {
        if (v3d.dist(thrower.getPosition(0), settings.target) <= ThrowInMaxDist)
            InputKickActions.PassAtRestart(FixedRollbackType.ThrowIn, settings);
    }

    public void KickOff(cPlayer player, PassSettings settings) =>
        InputKickActions.PassAtRestart(FixedRollbackType.KickOff, settings);

    public void CornerKick(cPlayer player, PassSettings settings) =>
        InputKickActions.PassAtRestart(FixedRollbackType.Corner, settings);

    public void FreeKick(cPlayer player, PassSettings settings) =>
        InputKickActions.PassAtRestart(FixedRollbackType.FreeKick, settings);

    public void KeeperKick(cPlayer player, PassSettings settings) =>
        InputKickActions.PassAtRestart(FixedRollbackType.KeeperKick, settings);

    public void GoalKick(cPlayer player, PassSettings settings) =>
        InputKickActions.PassAtRestart(FixedRollbackType.GoalKick, settings);

    public void Penalty(cPlayer player, ShotData shot) => InputKickActions.ShootPenalty(shot);

    public void FreeKickShoot(cPlayer player, ShotData shot) => InputKickActions.ShootFreeKick(shot);
}
