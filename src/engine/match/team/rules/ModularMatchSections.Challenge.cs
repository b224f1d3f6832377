namespace ME;

public static partial class ModularMatchSections
{
    public static cPlayer.cTackleRes CalculateWinnerOfChallengeForBall(cPlayer player1, cPlayer player2, v3d tacklePos, float timeOffset, bool isDribble, cPlayer? forceWinner, bool isSlideTackle, bool isSuperTackle, bool isSuperSlideTackle) => throw new NotImplementedException();
    public static cPlayer.cTackleRes CalculateWinnerOfChallengeForBall(ChallengeData data) => throw new NotImplementedException();
    public static cTackleSuccessData GetTackleSuccessChances(ChallengeData data) => throw new NotImplementedException();
    public static cPlayResult? KeeperCharge_Qev_Unified(cPlayer dribbler, float interval, TackleData data) => throw new NotImplementedException();
}
