namespace ME;

public enum FixedRollbackType { KickOff, ThrowIn, Penalty, GoalKick, FreeKick, KeeperKick, Corner, Unknown }
