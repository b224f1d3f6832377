/*
 * Turns a referee's decisions into gestures of the upper body, so that his legs go on with the
 * run. Warnings and cards are centred on their event, while signals are timed to end at it. Both
 * starts are held back to the time already shown, and both are dropped if the same clip is already
 * playing on his torso layer. Only then is the card or flag given its segment and the clip put
 * into the plan.
 */
using Assets.Character;
using static VisualEngine.ActionInterpreterHelpers;
using Tag = VisualEngine.AnimationLibraryTag;

namespace VisualEngine;

internal sealed class RefereeInterpreter : IActionInterpreter
{
    private const AnimationLibraryTag k_RefereeWarningTag = Tag.Referee | Tag.Warning, k_RefereeShowCardTag = Tag.Referee
        | Tag.ShowCard;

    public void Interpret(ActionEvent newEvent, VisualEnginePlan plan)
    {
        if (newEvent is RefereeActionEvent reaction)
            React(reaction, plan);
        else if (newEvent is RefSignalActionEvent signal)
            Signal(signal, plan);
    }

    private static void React(RefereeActionEvent reaction, VisualEnginePlan plan)
    {
        RefereeActionType type = reaction.RefereeReactionType;
        // Whatever is not a warning takes the card clip; the colour matters only to the card
        // itself, further down.
        AnimationMetaData record =
            Library.GetFirstAnimationWithTags(type == RefereeActionType.Warning ? k_RefereeWarningTag : k_RefereeShowCardTag);
        // A search without a match gives the empty record, which has no clip.
        if (record.Clip is not { } clip)
            return;
        // A clip of 3 seconds for an event at 60 starts at 58.5, or at the shown time if that is
        // later.
        float start = StartOf(reaction.StartTime - clip.Length / 2);
        if (IsAtIt(reaction, plan, clip, start))
            return;
        // The card is out from the clip's contact time to its end. This comes after the check
        // above, so a gesture that is already running gets no second segment.
        if (type != RefereeActionType.Warning)
            RefereeCard.Instance?.AddSegment(start + record.InputContactTime, start + clip.Length,
                type == RefereeActionType.YellowCard, reaction.StartTime);
        plan.Play(reaction, reaction.Subject, record, start, AnimationBody.Upper);
    }

    private static void Signal(RefSignalActionEvent signal, VisualEnginePlan plan)
    {
        // Every name holds the empty text, so the catalogue's first referee clip is the neutral signal.
        string word = signal.eventToSignal switch
        {
            RefSignal.ThrowIn => "ThrowIn",
            RefSignal.Corner => "Corner",
            RefSignal.FreeKick => "FreeKick",
            RefSignal.Sub => "Substitute",
            RefSignal.GoalKick => "GoalKick",
            RefSignal.LinesmanOffside => "Linesman_Offside",
            _ => "",
        };
        // A record without a clip compares null with true and is passed over; if no name holds the
        // word, the empty record comes back.
        AnimationMetaData record = Library.FindMatchingAnimations(Tag.Referee)
            .Find(record => record.Clip?.Name.Contains(word) == true);
        if (record.Clip == null)
            return;
        // A clip of 2 seconds for an event at 50 starts at 48; if 49 is already shown, it starts
        // there and ends at 51, after the event.
        float start = StartOf(signal.StartTime - record.Clip.Length);
        if (IsAtIt(signal, plan, record.Clip, start))
            return;
        plan.Play(signal, signal.Subject, record, start, AnimationBody.Upper);
        LinesmanInterpreter.FreeFlagHand(signal, plan, record, start);
    }

    /// <summary>What a press has just brought about could not be signalled beforehand.</summary>
    private static float StartOf(float planned) => MathF.Max(planned, VisualEngineManager.ShownTime);

    /// <summary>These gestures begin before their event, so one that is steered to another moment finds him at it.</summary>
    private static bool IsAtIt(ActionEvent action, VisualEnginePlan plan, Clip clip, float start) =>
        plan.NodeOf(action.Subject)?.PlayableGraphController.m_UpperTorsoLayer.IsPlaying(clip, start) == true;
}
