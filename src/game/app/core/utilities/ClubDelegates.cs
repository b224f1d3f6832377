namespace Zavo;

public sealed class ClubDelegates : BaseDelegates<ClubDelegates>
{
    public Func<int, int>? GetAssociationID;
}
