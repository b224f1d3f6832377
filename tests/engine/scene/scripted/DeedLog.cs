namespace Engine.Tests.Scene;

/// <summary>What people do with the ball and each other, as it is generated; the last few lie ahead of the picture.</summary>
public sealed class DeedLog
{
    /// <param name="Decided">The start of the state that brought it about; a tackle comes only at that state's end.</param>
    public readonly record struct Deed(float Time, EntityId Person, MEEventType Type, MEEvent Event, float Decided);

    public DeedLog()
    {
        MEEventManager.OnMEEventGenerated += Note;
        SeController.instance.OnRollback += from => Deeds.RemoveAll(deed => deed.Decided >= from);
    }

    public List<Deed> Deeds { get; } = [];

    public void Stop() => MEEventManager.OnMEEventGenerated -= Note;

    private void Note(MEEvent happened)
    {
        if (happened.Subject is { } person)
            Deeds.Add(new Deed(happened.StartTime, person.Id, happened.EventType, happened, cMatch.instance.time));
    }
}
