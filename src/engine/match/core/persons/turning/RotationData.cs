namespace ME;

/// <summary>How a person last chose its heading.</summary>
public class RotationData
{
    public RotationMethod method;
    public cPerson? facingPlayer;
    public v3d point;
    public bool yourGoal;

    public RotationData() { }

    public RotationData(RotationData other)
    {
        method = other.method;
        facingPlayer = other.facingPlayer;
        point = other.point;
    }
}
