using VisualEngine;

namespace ME;

/// <summary>Keeps every figure's copy of its run like the engine's, by handing the whole run over in each frame.</summary>
public sealed class RunTranslator
{
    /// <summary>Where each run's last section began when it was last handed over.</summary>
    private readonly Dictionary<cPerson, float> lastRunChecked = [];

    /// <summary>The time line keeps none of these events, so one for each person serves every frame.</summary>
    private readonly Dictionary<cPerson, RunSyncActionEvent> syncs = [];

    public BallTranslater? ballTranslater { get; private set; } = new();

    private static cMatch Match => SeController.instance.match;

    public void UpdateNonePlayerRunTimelines()
    {
        Translate(Match.linesmen[0]);
        Translate(Match.linesmen[1]);
        Translate(Match.referee);
        // Or he would kneel on the centre spot, wherever the injured man lies.
        Translate(Match.physio);
    }

    public void UpdatePlayerRunTimelines()
    {
        foreach (cTeam team in (ReadOnlySpan<cTeam>)[Match.HomeTeam, Match.AwayTeam])
        {
            foreach ((_, cPlayer player) in team.players)
                Translate(player);
        }
        MatchEventTranslator.AddOnHold();
    }

    /// <summary>For a defender who is steered: his new run must not wait for the frame's end.</summary>
    public void UpdateRunTimelineForPlayer(cPlayer player)
    {
        lastRunChecked[player] = Match.clockTime;
        Translate(player);
        MatchEventTranslator.AddOnHold();
    }

    public List<ActionEvent> GeneratedEventsFromRuns(cPerson p, ActionEventSubject subject) =>
        [new RunSyncActionEvent(TakeStartTime(p), subject, p.newRun)];

    public void Cleanup()
    {
        lastRunChecked.Clear();
        syncs.Clear();
        ballTranslater = null;
    }

    private void Translate(cPerson person)
    {
        if (!syncs.TryGetValue(person, out RunSyncActionEvent? sync))
            syncs[person] = sync = new RunSyncActionEvent(0, SubjectManager.GetAESubject(person.m_Pointer)!, person.newRun);
        (sync.StartTime, sync.run) = (TakeStartTime(person), person.newRun);
        VisualEngineManager.instance!.ActionEventTimeline.AddEvent(sync);
    }

    /// <summary>The start of the section before the one with which the run ended when it was last handed over.</summary>
    private float TakeStartTime(cPerson person)
    {
        IReadOnlyList<cRunSection> sections = person.newRun.sections;
        float lastRun = lastRunChecked.GetValueOrDefault(person);
        int first = 0;
        while (first < sections.Count && sections[first].StartTime < lastRun)
            first++;
        lastRunChecked[person] = sections[^1].StartTime;
        return sections[first == sections.Count ? 0 : Math.Max(first - 1, 0)].StartTime;
    }
}
