namespace VelderSpace;

/// <summary>The user of this machine wants to skip.</summary>
public sealed class VornSkipInputEvent(int skipID, string playerID) : MatchdayEventBase
{
    public readonly int skipID = skipID;
    public readonly string playerID = playerID;
}
