namespace Zavo;

/// <summary>Something that happened in the menus. Each kind is a class of its own, and only its exact class is heard.</summary>
public class EventBase
{
    public override string ToString() => ME.Data.MatchdayEventBase.Describe(this);
}
