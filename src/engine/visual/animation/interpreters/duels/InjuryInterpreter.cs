using Assets.Character;
using static VisualEngine.ActionInterpreterHelpers;
using Tag = VisualEngine.AnimationLibraryTag;

namespace VisualEngine;

internal sealed class InjuryInterpreter : IActionInterpreter
{
    private const AnimationLibraryTag k_FoulInjuryTag = Tag.Fouled | Tag.Injured, k_InjuredOnFloor =
        Tag.Injured, k_PhysioTag = Tag.Physio;
    private const string bagName = "physioBag";
    private const float RunInSeconds = 15, FallSeconds = 1.6f;

    private static readonly string[] physioWords = ["Crouch", "Fondle", "Run", "Stand"];

    private bool HasGeneratedBag;

    public void Interpret(ActionEvent newEvent, VisualEnginePlan plan)
    {
        switch (newEvent)
        {
            case MedicCheckPlayerActionEvent check:
                plan.Play(check, check.playerInjured, Library.GetFirstAnimationWithTags(k_InjuredOnFloor), check.StartTime);
                break;
            case PhysioCheckPlayerActionEvent check:
                plan.Play(check, check.playerInjured, Library.GetFirstAnimationWithTags(k_InjuredOnFloor), check.StartTime);
                AddPhysioAnimations(check, plan);
                break;
            case InjuredActionEvent injury:
                AttachBag();
                plan.Play(injury, injury.Subject, Library.GetFirstAnimationWithTags(k_FoulInjuryTag),
                    injury.StartTime + (GoesDown(injury, plan) ? FallSeconds : 0));
                break;
        }
    }

    /// <summary>Who is fouled falls first.</summary>
    private static bool GoesDown(InjuredActionEvent injury, VisualEnginePlan plan)
    {
        if (plan.NodeOf(injury.Fouler) is not { } fouler || plan.NodeOf(injury.Subject) is not { } fouled)
            return false;
        if (!injury.AnimationData.HasDataForEntity(fouled.EntityID))
            FallOverInterpreter.BringDown(injury, injury.IsPushed, plan, fouler, fouled);
        return true;
    }

    private static void AddPhysioAnimations(PhysioCheckPlayerActionEvent check, VisualEnginePlan plan)
    {
        if (plan.NodeOf(check.physio) is not { } physio)
            return;
        AnimationMetaData run = PhysioClip("Run"), crouch = PhysioClip("Crouch"), stand = PhysioClip("Stand");
        float time = check.StartTime, cycle = run.Clip?.Length ?? 0;
        for (int done = 0; cycle > 0 && done * cycle < RunInSeconds; done++)
            plan.Play(check, check.physio, run, time - (done + 1) * cycle);
        if (crouch.Clip != null)
            ScheduleClipInstructionWithNoBlending(check, plan, physio.EntityID, crouch, time, false, false);
        if (stand.Clip != null)
            ScheduleClipInstructionWithNoBlending(check, plan, physio.EntityID, stand,
                time + (crouch.Clip?.Length ?? 0), false, false);
    }

    /// <summary>A name with several of the words counts as the first of them.</summary>
    private static AnimationMetaData PhysioClip(string word) => Library.FindMatchingAnimations(k_PhysioTag)
        .FindLast(record => record.Clip != null && Array.Find(physioWords, record.Clip.Name.Contains) == word);

    private void AttachBag()
    {
        if (HasGeneratedBag
            || PlayerVisualStore.Instance.physioVisual?.playerObject?.GetInChildren<PhysioBag>() is not { } marker)
            return;
        HasGeneratedBag = true;
        if (Resources.Instantiate(bagName, marker.Object) is { } bag)
            (bag.LocalPosition, bag.LocalRotation) = (Vector3.Zero, Quaternion.Identity);
    }
}
