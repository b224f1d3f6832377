namespace VisualEngine;

/// <summary>One action of a sampled passage of play.</summary>
public abstract class VEA(VEAType type)
{
    public readonly VEAType Type = type;
    public VESubject subject;
    public VEBall ball;
    public VETime time;
    public List<VEA>? subActions;

    public void PopulateEssentialData(float stateTime, int playerOnBallID, bool isHomePlayer, Vector3 ballEntryPosition)
    {
        time.contactTime = stateTime;
        subject.character.ID = playerOnBallID;
        subject.character.Type = isHomePlayer ? VEACharacterType.HomePlayer : VEACharacterType.AwayPlayer;
        subject.entryPosition = ballEntryPosition;
    }

    /// <summary>No kind of action makes anything from its record.</summary>
    public virtual void Generate() { }
}
