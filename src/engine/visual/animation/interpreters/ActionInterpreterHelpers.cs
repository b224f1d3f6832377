namespace VisualEngine;

/// <summary>The steps that the interpreters share.</summary>
public static partial class ActionInterpreterHelpers
{
    /// <summary>As a length of a run's blend: let the node work it out from the actions and kicks around.</summary>
    public const float AutomaticBlend = -1;

    internal static AnimationLibraryService Library => AnimationLibraryService.Required;

    internal static AnimationPlayerNode? NodeOf(this VisualEnginePlan plan, ActionEventSubject? subject)
    {
        if (subject == null)
            return null;
        AnimationPlayerNode? node = plan.NodeRepository.GetPlayerAnimationNode(subject.EntityID);
        if (node == null)
            MissingPartners.Report($"The person {subject.EntityID} has no figure; his actions are not shown.");
        return node;
    }

    /// <summary>Plays a clip on the spot, over whatever way the person goes. The empty record plays nothing.</summary>
    internal static void Play(this VisualEnginePlan plan, ActionEvent newEvent, ActionEventSubject? subject,
        in AnimationMetaData record, float startTime, AnimationBody body = AnimationBody.Whole,
        bool mirror = false, float weight = 1)
    {
        if (record.Clip == null || plan.NodeOf(subject) is not { } node)
            return;
        ScheduleClipInstructionsWithDefaultBlending(newEvent, plan, new VisualEngineScheduledClip
        {
            entityId = node.EntityID,
            animationMetaData = record,
            animationStartTime = startTime,
            TorsoOnly = body == AnimationBody.Upper,
            mirrorClip = mirror,
            Weight = weight,
        });
    }

    /// <summary>
    /// A clip laid so that its contact falls on the captured ball at the captured time, with its own way there.
    /// </summary>
    internal static VisualEngineScheduledClip ClipAtContact(
        AnimationPlayerNode node, in AnimationMetaData record, bool mirror, QueryInformation info, bool canOffsetBall) => new()
        {
            entityId = node.EntityID,
            animationMetaData = record,
            animationStartTime = info.ContactTime - record.InputContactTime,
            mirrorClip = mirror,
            ApplyRootMotion = true,
            ApplyRootMotionRotation = true,
            StartRotation = Heading(info.BaseAnimationRotation),
            EventPosition = info.BallPositionData.PositionAtContactXZ,
            FixedDirection = info.MotionFixedDirection,
            CanOffsetBall = canOffsetBall,
        };

    internal static VisualEngineScheduledClip ClipAtContact(
        AnimationPlayerNode node, QueryPotentialResult result, QueryInformation info, bool canOffsetBall) =>
        ClipAtContact(node, result.m_metadata, result.m_mirrorResult, info, canOffsetBall);

    /// <summary>The event position that keeps the player where he is at the contact, for a clip that may miss the ball.</summary>
    internal static Vector3 EventPositionAtPlayer(QueryInformation info, QueryPotentialResult result) =>
        (info.CharacterPositionData.PositionAtContact + info.BallPositionData.PositionAtContact
            - result.PlayerRootMotionPath!.AnimPositionAtContact) with
        {
            Y = 0,
        };

    internal static void ReportIfWithoutContact(in AnimationMetaData record, string words)
    {
        if (record.InputContact == null)
            Debug.LogError(words + record.Clip?.Name);
    }

    /// <summary>The record of a special ability in place of the chosen one, if the event has such an ability.</summary>
    internal static AnimationMetaData WithAbilityOverride(ActionEvent newEvent, AnimationMetaData record)
    {
        VisualEngineManager.instance?.OverrideAnimationCheck?.Invoke(newEvent.AbilityAnimOverride, ref record, out _);
        return record;
    }

    /// <summary>By the visual engine's seeded chance; the empty record of an empty list.</summary>
    internal static AnimationMetaData PickSeeded(List<AnimationMetaData> records) =>
        records.Count == 0 ? default : records[EventModifiersUtility.GetRandomInt(records.Count)];

    internal static void AddKickSound(float time, float volume) =>
        AudioManager.Instance?.AddSound(time, AudioManager.eSound.KickBall, volume, 1 + Chance.Range(-0.07f, 0.07f), false);

    /// <summary>Rounds otherwise than Headings.Facing; with that one, clips would lie a hair's breadth elsewhere.</summary>
    internal static Quaternion Heading(float degrees) =>
        Quaternion.CreateFromAxisAngle(Vector3.UnitY, float.DegreesToRadians(degrees));

    public static void CheckToTriggerVisualEffect(ActionEvent newEvent, float newContactTime) =>
        TriggerEffect(MatchdayData.instance.VisualEventHandler, newEvent, newContactTime);

    public static void CheckToTriggerSoundEffect(ActionEvent newEvent, float newContactTime) =>
        TriggerEffect(MatchdayData.instance.SoundEventHandler, newEvent, newContactTime);

    private static void TriggerEffect(DelegateHandlerIn<DelegateStructs.SpecialEffectAssignment> slot,
        ActionEvent action, float time)
    {
        if (action is not { SpecialAbilityIndex: >= 1, Subject: { } subject })
            return;
        TeamID team = subject.Properties.HomeTeam ? TeamID.HOME : TeamID.AWAY;
        slot.Execute(
            new DelegateStructs.SpecialEffectAssignment(subject.EntityID.GetIDVal(), time, action.SpecialAbilityIndex, team));
    }
}
