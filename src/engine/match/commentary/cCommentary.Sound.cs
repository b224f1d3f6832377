namespace ME;

public partial class cCommentary
{
    /// <summary>The last state that was made live, as the match's sounds need it.</summary>
    public sealed class cSoundData
    {
        public int engineState, prevEngineState, action, prevAction;
        public TeamID teamInPlay, prevTeamInPlay, nextTeamInPlay;
        public int playerOnBall, prevPlayerOnBall, nextPlayerOnBall;
        public v3d ballStartPos, ballEndPos, ballVel;
        public bool forward;
        public ESI? engineStateInfo;
        public float startTime, endTime;
        public int postIdx;
    }

    public readonly cSoundData soundData = new();
    public bool soundChanges;

    public void setSoundData(cMatch match, cState state, cState? nextState)
    {
        cSoundData data = soundData;
        gt = state.engineStateInfo?.GetInt("goalType") ?? 0;
        (data.engineState, data.prevEngineState) = (state.engineStateVal, state.prevEngineState);
        (data.action, data.prevAction) = ((int)state.action, (int)state.prevAction);
        (data.teamInPlay, data.prevTeamInPlay) = (state.teamInPlay, state.prevTeamInPlay);
        (data.playerOnBall, data.prevPlayerOnBall) = (state.playerOnBall, state.prevPlayerOnBall);
        (data.nextTeamInPlay, data.nextPlayerOnBall) = (state.nextTeamInPlay, state.nextPlayerOnBall);
        data.ballStartPos = v3d.flattenZ(match.ball.getPositionAbs(state.time));
        data.ballEndPos = v3d.flattenZ(match.ball.getPositionAbs((nextState ?? state).time));
        data.ballVel = match.ball.getVelocity(0);
        data.forward = data.ballVel.vx * state.teams[TeamID.HOME].goalDirection * (state.teamInPlay == TeamID.AWAY ? -1 : 1) > 0;
        if (state.prevEngineState == engineStates.HITTING_POST)
            data.postIdx = state.prevEngineStateInfo?.GetInt("post") ?? 0;
        (data.engineStateInfo, data.startTime, data.endTime) = (state.engineStateInfo, state.time, state.nextStateTime);
        soundChanges = true;
    }
}
