/*
 * Sorts movement events by type and writes each to the run or rotation time line of the runner's
 * node. A sync replaces the whole run, an acceleration adds one section, and chops and stops
 * shorten what is there. Runs from a sync are converted to scene coordinates on the way, while an
 * acceleration's values are taken as they come. The plan is not used, for the nodes come from the
 * repository given at construction.
 */
using ME;

namespace VisualEngine;

/// <summary>Copies the simulation's runs and facings into each person's own time lines.</summary>
internal sealed class RunInterpreter(AnimationPlayerNodeRepository<EntityId> nodeRepository) : IActionInterpreter
{
    private const PlayerMovementLogicSourceType Source = PlayerMovementLogicSourceType.RunInterpreter;

    /// <summary>
    /// Read afresh at each use, because rotation events are shifted by the time at which they are
    /// interpreted.
    /// </summary>
    private static float SimTime => MatchdayData.instance.GetMatchSimTimeHandler.Execute();

    public void Interpret(ActionEvent newEvent, VisualEnginePlan plan)
    {
        switch (newEvent)
        {
            // A sync for a runner without a figure matches no case and is dropped without a
            // report, unlike the other events.
            case RunSyncActionEvent sync when nodeRepository.GetPlayerAnimationNode(sync.RunnerId) is { } node:
                Copy(sync.run, node.RunTimeline);
                break;
            case RunAccelerationActionEvent change:
                var entry = new RunEntry(
                    change.StartTime, change.PositionAtApplication, change.VelocityAfterApplication,
                    change.AccelerationAfterApplication);
                NodeOf(change.RunnerId)?.RunTimeline.AddSection(Source, change.SubSections, entry);
                break;
            case RunChopTimelineEvent chop when NodeOf(chop.RunnerId) is { } node:
                Chop(node.RunTimeline, chop);
                break;
            case RunModifyStopTimeEvent stop:
                NodeOf(stop.RunnerId)?.RunTimeline.Stop = stop.Stop;
                break;
            case RotationActionEvent turn:
                // Rotation times count from the present simulation time, run times do not: a turn
                // at 0.2, read when the simulation is at 30, is entered at 30.2.
                NodeOf(turn.RunnerId)?.RotationTimeline.addSection(
                    turn.Angle, turn.AngularVelocity, turn.AngularAcceleration, turn.StartTime + SimTime, Source, 0);
                break;
            case RotationStopActionEvent stop:
                NodeOf(stop.RunnerId)?.RotationTimeline.Stop = stop.Stop + SimTime;
                break;
        }
    }

    private AnimationPlayerNode? NodeOf(EntityId runner)
    {
        AnimationPlayerNode? node = nodeRepository.GetPlayerAnimationNode(runner);
        if (node == null)
            MissingPartners.Report($"The person {runner} has no figure; his runs are not shown.");
        return node;
    }

    private static void Chop(RunTimeline timeline, RunChopTimelineEvent chop)
    {
        // A limit of minus infinity stands for the whole run, whichever end the event names.
        if (float.IsNegativeInfinity(chop.ChopLimit))
            timeline.Clear();
        else if (chop.ApplyAtStart)
            timeline.ChopStart(chop.ChopLimit);
        else
            timeline.ChopEnd(chop.ChopLimit);
    }

    private static void Copy(cNewRun run, RunTimeline timeline)
    {
        // The old sections must go first, or the new run would be added behind them.
        timeline.Clear();
        for (int i = 0; i < run.sectionCount; i++)
        {
            cRunSection section = run.sections[i];
            // A section without sub-sections passes null and is described by its default entry
            // alone; otherwise a list borrowed from the time line is filled.
            List<RunEntry>? entries = section.SubSections == null ? null : timeline.SpareSubSections();
            for (int entry = 0; entries != null && entry < section.TotalSubSections; entry++)
                entries.Add(InScene(section.SubSections![entry]));
            timeline.AddSection(Source, entries, InScene(section.DefaultEntry));
        }
        timeline.Stop = run.m_Stop;
    }

    private static RunEntry InScene(cRunEntry entry) =>
        new(entry.StartTime, entry.Pos.ToScreen(false), entry.Vel.ToScreen(false), entry.Acc.ToScreen(false));
}
