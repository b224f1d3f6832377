using System.Diagnostics.CodeAnalysis;
using ME;

namespace VisualEngine;

/// <summary>Keeps one subject for each person of the match.</summary>
public static class SubjectManager
{
    private static readonly Dictionary<Person, ActionEventSubject> subjects = [];

    /// <summary>A player gets his side and foot even when he is asked for as a mere person.</summary>
    [return: NotNullIfNotNull(nameof(person))]
    public static ActionEventSubject? GetAESubject(Person? person)
    {
        if (person == null)
            return null;
        if (subjects.TryGetValue(person, out ActionEventSubject? known))
            return known;
        return subjects[person] = person is Player player
            ? VisualEngineEventsHelper.CreateActionEventSubject(player)
            : VisualEngineEventsHelper.CreateActionEventSubject(person, homeTeam: false, leftFooted: false, goalKeeper: false);
    }

    public static void OnMatchOver() => subjects.Clear();
}
