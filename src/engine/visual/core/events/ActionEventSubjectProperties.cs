namespace VisualEngine;

public sealed class ActionEventSubjectProperties
{
    /// <summary>Slot and side in one number; -1 for who is no player.</summary>
    public int PlayerID;
    public bool HomeTeam;
    public float ShotSkill = 0.5f;
    public float TackleSkill = 0.5f;
    public float ControlSkill = 0.5f;
    public float PassSkill = 0.5f;
    public float DribbleSkill = 0.5f;
    public float TopSpeed = 1;
    public float Fitness = 0.5f;
    public bool IsLeftFooted;
    public bool IsGoalKeeper;
    public int PlayerNum;
}
