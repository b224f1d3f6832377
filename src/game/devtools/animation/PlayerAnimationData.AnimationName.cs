namespace Zavo;

public sealed partial class PlayerAnimationData
{
    /// <summary>The movements in the order of the store.</summary>
    public enum AnimationName
    {
        Unknown = -1, Shoot = 0, Volley, Foot_Control, Pass_Short, Pass_Long, Throw_In, Standing_Tackle, Slide_Tackle,
        Jump_Header, Knee_Control, Waist_Control, Chest_Control, Pass_Flat, Ball_Set_Stop, Chop, LaCroqueta, CrossBodyDrag,
        SingleFeint, DoubleFeint, High_Block, Overhead_Kick, Standing_Header, Goalkeeper_Punch, Pass_Curl, Pass_Cut,
        Pass_Slice, Pass_Straight, Pass_Sidefoot, Kick_Followthrough, Tackle_Reaction, GK_Jump_Catch, GK_Chest_Catch,
        GK_Scoop, Place_Ball, Touch_Side_Heel, DribbleRight, DribbleLeft, Dribble, Dribble2, ControlHighKick, ControlDropCush,
        ControlCushPass, FoulFallRoll, FoulFallKnees, FoulFallKneesProtest, TackleBarge, FoulDenyAngry, FoulDeny, ShootHeader,
        ThrowInShort, ThrowInLong, ThrowInHoldBall, ThrowInFindSpace, ThrowInDummyFwd, ThrowInDummyDummy45Deg,
        ThrowInDummyRunUp, ThrowInDummyShort45Deg, ControlChest90Deg, ControlChestFwd, ControlHeadFwd,
        ControlInsideFootMid90Deg, ControlInsideFootMidFwd, ControlKneeFwd, ControlOutsideFootLow90Deg, ControlKnee90Deg,
        ControlToeTip90Deg, ControlFootLacesFwd, ControlRunningHead90Deg, ControlRunningHeadDown90Deg,
        ControlInsideFootLowFwd, ControlInsideFootLow90Deg, ControlHead90Deg, Turn180, DribbleRight45, DribbleLeft45,
        DribbleRight135, DribbleLeft135, ControlRunningKneeFwd, ControlRunningOutsideFootLow90Deg, RunningPass45,
        ControlRunningKnee90Deg, ControlChestBackward, ControlRunningChestFwd, ControlRunningChest90Deg, JumpingHeader,
        RunningPass, Elastico, Roulette, DefenceSingleFeint, PassStraight,
    }
}
