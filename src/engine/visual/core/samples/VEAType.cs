namespace VisualEngine;

public enum VEAType
{
    Idle = 0, Mark = 1, Shot = 2, Pass = 3, PassSpace = 4, Tackle = 5, Run = 6, Dribble = 7, Receive = 8, Intercept = 9,
    Fouled = 10, Injured = 11, SentOff = 12, Sub = 13, ThrowIn = 14, Corner = 15, GoalKick = 16,
    FreeKick = 17, GoalCelebration = 18,
}
