namespace ME;

public partial class cTeam
{
    public void updateWorkdone(float time) => throw new NotImplementedException();
    public void adjustRunSpeeds(float timeTaken) => throw new NotImplementedException();
    public bool allPlayersOffPitch() => throw new NotImplementedException();
    public void updateTravel(float time) => throw new NotImplementedException();
    public void deleteTravels() => throw new NotImplementedException();
    public void KeeperCharge(v3d ballPos) => throw new NotImplementedException();
    public void checkCharge() => throw new NotImplementedException();
    public bool checkChargeRules(int idx) => throw new NotImplementedException();
    public void ManualSlideTackle(cPlayer slider, bool success, float time) => throw new NotImplementedException();
    public void slidingTackleAction(cPlayer slider, float inputPower, cPlayer target, bool successfulSlide) => throw new NotImplementedException();
    public void failedSlidingTackleAction(cPlayer slider, float inputPower, cPlayer target) => throw new NotImplementedException();
    public bool TryToPerformSlideTackle(out float timeToPerformSlide, float dribbleTimeTaken) => throw new NotImplementedException();
    public bool IsInputValidForSlide() => throw new NotImplementedException();
    public bool HasAttemptTackleBeenPerformed() => throw new NotImplementedException();
    public cPlayer? getBestSlider() => throw new NotImplementedException();
}
