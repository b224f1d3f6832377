using static ME.SwipeKickShoot;

namespace ME;

/// <summary>The kick at a restart, whether it was swiped or pressed.</summary>
public static partial class InputKickActions
{
    public static void KickOff(SwipeEndData end) => PassAtRestart(FixedRollbackType.KickOff, SettingsOf(end));

    public static void CornerKick(SwipeEndData end) => PassAtRestart(FixedRollbackType.Corner, SettingsOf(end));

    public static void FreeKick(SwipeEndData end) => PassAtRestart(FixedRollbackType.FreeKick, SettingsOf(end));

    public static void GoalKick(SwipeEndData end) => PassAtRestart(FixedRollbackType.GoalKick, SettingsOf(end));

    public static void KeeperKick(SwipeEndData end) => PassAtRestart(FixedRollbackType.KeeperKick, SettingsOf(end));

    public static void ThrowIn(SwipeEndData end, v3d thrower)
    {
        PassSettings settings = SettingsOf(end);
        if (v3d.distXY(thrower, settings.target) <= ThrowInMaxDist)
            PassAtRestart(FixedRollbackType.ThrowIn, settings);
    }

    public static void Penalty(SwipeInputData data, SwipeEndData end)
    {
        // A swipe that ends beside the goal has no part of it, and would be aimed at the keeper's feet.
        if (end.ShotTarget == eShotTarget.None)
            end.ShotTarget = SideOf(SwipeKickInputController.InputToPitch(end.HitPoint), data.Target.PlayerInControl!);
        ShootPenalty(ShotOf(data, end));
    }

    public static void PassAtRestart(FixedRollbackType kind, PassSettings settings)
    {
        float time = TimeOfRestart(kind);
        SetPieceInputStore store = Controls.SetPieceInputs;
        MatchInput input = kind switch
        {
            FixedRollbackType.KickOff => new MatchInputKickOff(time, settings),
            FixedRollbackType.ThrowIn => new MatchInputThrowIn(time, settings),
            FixedRollbackType.Corner => new MatchInputCorner(time, settings),
            FixedRollbackType.GoalKick => new MatchInputGoalKick(time, settings),
            FixedRollbackType.KeeperKick => new MatchInputKeeperKick(time, settings),
            _ => new MatchInputFreeKick(time, settings),
        };
        // Of a pass and a shot at one free kick the later counts.
        store.CleanupFreeKick();
        store.PassFor(kind).SetTarget(settings, Match.teamVal);
        HandIn(input);
    }

    public static void ShootFreeKick(ShotData shot)
    {
        Controls.SetPieceInputs.FreeKickShootData.SetTarget(shot, Match.teamVal);
        HandIn(new MatchInputFreeKickShoot(TimeOfRestart(FixedRollbackType.FreeKick), shot));
    }

    /// <summary>It names its side like every restart, or nothing would take back the wait that is already generated.</summary>
    public static void ShootPenalty(ShotData shot)
    {
        Controls.SetPieceInputs.PenaltyShootData.SetTarget(shot, Match.teamVal);
        HandIn(new MatchInputPenaltyKick(TimeOfRestart(FixedRollbackType.Penalty), shot));
    }

    private static float TimeOfRestart(FixedRollbackType kind) =>
        MathF.Min(Match.Rollbacks.GetFixedInputTime(kind), kind == FixedRollbackType.KickOff ? Match.time : Shown.nextStateTime);

    private static void HandIn(MatchInput input)
    {
        input.TeamPerforming = Match.teamVal;
        Match.Inputs.AddInput(input);
        Match.Rollbacks.UpdateFixedRollbackTime(input.time, input.GetFixedRollbackType());
    }
}
