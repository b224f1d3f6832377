/*
 * Turns the visual engine's timelines into text and drawing calls for debugging. BindEditor fills
 * the editor's slots, and both the event summary and the drawn event lines go through ListedEvents
 * and Line, so they share one filter and one format. The clip drawing is separate: it walks a
 * person's clip instructions and hands each to the caller's draw method.
 */
using VisualEngine;
using static System.FormattableString;

namespace ME;

/// <summary>What the developers' readout and the match editor are told of the visual engine.</summary>
public sealed partial class MatchEngineBridge
{
    private const float SummarySeconds = 2;

    private List<BallTimeline.BallContactDebugData> Contacts => VisualEngineManager.GetBallTimeline().DebugContactPoints;

    public int GetContactDebugCount() => Contacts.Count;

    private void BindEditor(MatchEditorBridge slots)
    {
        // The caller passes the count it drew last, and a difference in either direction asks for
        // a redraw.
        slots.ShouldRedrawContacts = drawn => drawn != Contacts.Count;
        slots.DrawDebugContacts = draw =>
            Contacts.ForEach(at => draw(at.PlayerOnBall, at.Position, at.DesiredPlayerPosition, at.Time, at.Time, false));
        slots.DrawVisEngineStates = DrawVEStates;
    }

    /// <summary>
    /// With the scene at 10 s this lists the events from 8 s to 12 s, one to a line.
    /// </summary>
    private string GetEventSummary() => string.Concat(
        ListedEvents(Scene.time - SummarySeconds, Scene.time + SummarySeconds)
            .Select(static action => Line(action, "??") + "\n"));

    private void DrawVEStates(float st, float et, SceneObject template, Action<SceneObject, string, bool> draw)
    {
        // An event counts as started from the exact moment of its start time, measured on the
        // match's clock.
        foreach (ActionEvent action in ListedEvents(st, et))
            draw(template, $"{Line(action, "null")} {action.GetInterpretedStatus()}|{action.ExtraInfo}",
                action.StartTime <= Scene.match.time);
    }

    private IEnumerable<ActionEvent> ListedEvents(float from, float to) => ActionEventTimeline.GetEventsWithinTimeRange(from, to)
        .Where(static action => action.EventType != ActionEventType.RefObserve && action.ShouldBeAddedToTimeline);

    private static string Line(ActionEvent action, string nobody)
    {
        string who = action.Subject?.Properties is { } subject
            ? $"{(subject.HomeTeam ? "Home" : "Away")}{subject.PlayerNum}"
            : nobody;
        // Invariant keeps the decimal point whatever the machine's culture, as in "P: [Home9] T:
        // [12.500]".
        return Invariant($"P: [{who}] T: [{action.StartTime:F3}] E: [{action.EventType}]");
    }

    private static void DrawMatchEditorAnimationData(cPerson toDraw, SceneObject template,
        PlayerObjectBridge.DrawClip? drawMethod)
    {
        foreach (PlayableGraphClipInstruction step in NodeOf(toDraw).PlayableGraphController.m_ClipInstructions)
        {
            string label = step.EndWeight == 0 ? "O" : step.StartWeight == 0 ? "I" : "M";
            drawMethod?.Invoke(template, label, step.Clip?.Name ?? "", step.MirrorAnimation, step.StartTime, step.Duration,
                label == "M" ? ContactTimeOf(step.AnimationMetadata) : -1, step.WeightCurve);
        }
    }

    private static float ContactTimeOf(AnimationMetaData? animation)
    {
        // -1 stands for no contact, the same value that the clips not labelled M are given.
        if (animation is not { InputContact.contactData: { } contact } clip)
            return -1;
        // On a root motion path the blend-in is taken off: contact at 0.8 with a blend-in of 0.2
        // gives 0.6. Without root motion data nothing is taken off.
        return contact.m_ContactTime - (contact.UseRootmotionPath ? clip.RootMotionMovement?.BlendIn ?? 0 : 0);
    }
}
