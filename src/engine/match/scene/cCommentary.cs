namespace ME;

/// <summary>The commentary of one match. It keeps the record of the last state made live, for the match's sounds.</summary>
public partial class cCommentary
{
    public class cSoundData
    {
        public int engineState;
        public int prevEngineState;
        public int action;
        public int prevAction;
        public TeamID teamInPlay;
        public TeamID prevTeamInPlay;
        public TeamID nextTeamInPlay;
        public int playerOnBall;
        public int prevPlayerOnBall;
        public int nextPlayerOnBall;
        public ESI? engineStateInfo;
    }

    public cSoccerEngine soccerEngine;
    public cSoundData soundData = new();

    /// <summary>The goal type of the last state made live.</summary>
    public int gt;

    public cCommentary(cSoccerEngine soccerEngine) => this.soccerEngine = soccerEngine;

    public void setSoundData(cMatch match, cState state, cState? nextState)
    {
        soundData.engineState = state.engineStateVal;
        soundData.prevEngineState = state.prevEngineState;
        soundData.action = (int)state.action;
        soundData.prevAction = (int)state.prevAction;
        soundData.teamInPlay = state.teamInPlay;
        soundData.prevTeamInPlay = state.prevTeamInPlay;
        soundData.nextTeamInPlay = state.nextTeamInPlay;
        soundData.playerOnBall = state.playerOnBall;
        soundData.prevPlayerOnBall = state.prevPlayerOnBall;
        soundData.nextPlayerOnBall = state.nextPlayerOnBall;
        soundData.engineStateInfo = state.engineStateInfo;
        gt = state.engineStateInfo?.GetInt("goalType") ?? 0;
    }
}
