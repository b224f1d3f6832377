namespace ME;

/// <summary>The user's kick for each kind of restart, kept until the engine takes it or the next restart of that kind.</summary>
public class SetPieceInputStore
{
    public PassData KickOffPassData = new();
    public PassData ThrowInPassData = new();
    public PassData CornerPassData = new();
    public PassData GoalKickPassData = new();
    public PassData KeeperKickPassData = new();
    public PassData FreeKickPassData = new();
    public ShootData FreeKickShootData = new();
    public ShootData PenaltyShootData = new();

    public PassData PassFor(FixedRollbackType kind) => kind switch
    {
        FixedRollbackType.KickOff => KickOffPassData,
        FixedRollbackType.ThrowIn => ThrowInPassData,
        FixedRollbackType.Corner => CornerPassData,
        FixedRollbackType.GoalKick => GoalKickPassData,
        FixedRollbackType.KeeperKick => KeeperKickPassData,
        _ => FreeKickPassData,
    };

    public bool HasKick(FixedRollbackType kind, TeamID team) => kind switch
    {
        FixedRollbackType.Penalty => PenaltyShootData.IsActive(team),
        FixedRollbackType.FreeKick => GetFreeKickData(team) != null,
        _ => PassFor(kind).IsActive(team),
    };

    /// <summary>The side's free kick, a shot before a pass.</summary>
    public Data? GetFreeKickData(TeamID team)
    {
        if (FreeKickShootData.IsActive(team))
            return FreeKickShootData;
        return FreeKickPassData.IsActive(team) ? FreeKickPassData : null;
    }

    public void Cleanup(FixedRollbackType kind)
    {
        if (kind == FixedRollbackType.Penalty)
            PenaltyShootData.Cleanup();
        else if (kind == FixedRollbackType.FreeKick)
            CleanupFreeKick();
        else
            PassFor(kind).Cleanup();
    }

    public void CleanupFreeKick()
    {
        FreeKickPassData.Cleanup();
        FreeKickShootData.Cleanup();
    }

    public class Data
    {
        public bool HasOverride;
        public TeamID Team;

        public bool IsActive(TeamID teamInControl) => HasOverride && Team == teamInControl;

        public void SetTarget(TeamID teamInControl)
        {
            Team = teamInControl;
            HasOverride = true;
        }

        public void Cleanup()
        {
            HasOverride = false;
            Team = TeamID.UNDEFINED;
        }
    }

    public class PassData : Data
    {
        public InputKickActions.PassSettings PassSettings = new();

        public void SetTarget(InputKickActions.PassSettings passSettings, TeamID teamInControl)
        {
            PassSettings = passSettings;
            SetTarget(teamInControl);
        }
    }

    public class ShootData : Data
    {
        public SwipeKickShoot.ShotData ShotData;

        public void SetTarget(SwipeKickShoot.ShotData shotData, TeamID teamInControl)
        {
            ShotData = shotData;
            SetTarget(teamInControl);
        }
    }
}
