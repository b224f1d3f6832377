namespace ME;

public partial class cTeam
{
    public void processInstructions()
    {
        if ((TeamID)match.engineStateInfo.GetInt("team") == homeAway)
            new InstructionStep(this).Play();
        PlayerPositionRecorder.Instance.OnSubstitutionCheck();
    }
}
