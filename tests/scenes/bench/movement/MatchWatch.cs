/*
 * Runs all the watchers over one match and checks the shown actions itself. Watch is called after
 * each step of the game: it decides whether the frame is an ordinary one, lets the figures,
 * bodies, crowd, limbs and fouls be measured, and then goes through the actions that began since
 * the frame before. WatchAction sends each action to the checks that suit its kind. These come
 * last because WatchGap poses the figures anew for another moment, which would spoil what the
 * other watchers read.
 */
using System.Numerics;
using Content;
using ME;
using Platform;
using VisualEngine;
using static VisualEngine.ActionEventType;
using Tag = VisualEngine.AnimationLibraryTag;

namespace Desktop;

/// <summary>Measures one match as it is shown: every figure in every frame, and every action at its moment.</summary>
internal sealed class MatchWatch
{
    private const float FrameSeconds = 1f / 60, BeforeKick = 0.05f, AfterKick = 0.1f, LeastLeapMetres = 0.5f,
        LeapSeconds = 0.45f, LatestDive = 0.27f;

    /// <summary>The kinds that have no clip of their own, or only by chance.</summary>
    private static readonly ActionEventType[] quiet =
        [Deadball, SetupSetPiece, Context, RefObserve, Sub, TackleDodge, WallJump, InjuryOff, Turn];

    private readonly SeController scene = SeController.instance;
    private readonly VisualEngineManager visuals = VisualEngineManager.instance!;
    /// <summary>
    /// Every node gets its watch when it is first met, shown or not; WatchStandingFoot relies on
    /// finding it here.
    /// </summary>
    private readonly Dictionary<AnimationPlayerNode, FigureWatch> figures = [];
    private readonly MovementTable table;
    private readonly BodyWatch bodies;
    private readonly CrowdWatch crowd;
    private readonly LimbWatch limbs;
    private readonly KeeperWatch keepers;
    private readonly FoulWatch fouls;
    private readonly int seed;
    /// <summary>
    /// seenUntil is the furthest scene time reached, steeredAt the time of the last rollback, with
    /// -1 for none yet.
    /// </summary>
    private float seenUntil, steeredAt = -1;
    private bool sawFrameBefore;

    public MatchWatch(MovementTable table, int seed)
    {
        (this.table, this.seed, seenUntil) = (table, seed, scene.time);
        bodies = new BodyWatch(table, seed);
        crowd = new CrowdWatch(table, seed);
        limbs = new LimbWatch(table, seed);
        keepers = new KeeperWatch(table, seed);
        fouls = new FoulWatch(table, seed);
        // FigureWatch counts its allowance for settling and for the way back from this moment.
        visuals.OnRollback += _ => steeredAt = scene.time;
    }

    /// <summary>Replays, cutscenes and hurried pauses are passed over: their frames are no sixtieth of play.</summary>
    public void Watch()
    {
        (float from, float time) = (seenUntil, scene.time);
        // Never goes back, so when the scene's time does, frames are passed over until it is
        // beyond the old mark, and no action is looked at twice.
        seenUntil = MathF.Max(seenUntil, time);
        // Takes steps between half a frame and one and a half: 0.017 s is seen, while 0.03 s, a
        // standstill and a step back are not.
        bool isSeen = MathF.Abs(time - from - FrameSeconds) < FrameSeconds / 2;
        foreach (AnimationPlayerNode node in visuals.m_AnimationPlayerNodeRepository.GetNodes().Values)
        {
            if (!figures.TryGetValue(node, out FigureWatch? figure))
                figures[node] = figure = new FigureWatch(node, table, seed);
            if (isSeen && node.PlayerTransform.IsActive)
                figure.Watch(time, sawFrameBefore, steeredAt);
        }
        if (isSeen)
        {
            bodies.Watch(time, sawFrameBefore);
            crowd.Watch(time);
            limbs.Watch(time);
            fouls.Watch(from, time);
        }
        // Called for passed-over frames too: the keepers' old flights are then dropped, and the
        // ball's place is still taken for the next frame.
        keepers.Watch(time, isSeen && sawFrameBefore);
        sawFrameBefore = isSeen;
        // Runs until GetEvent has no more to give; in a frame that is not seen it doesn't start.
        for (int i = 0; isSeen && visuals.ActionEventTimeline.GetEvent(i) is { } action; i++)
        {
            if (action.StartTime > from && action.StartTime <= time && !action.ToBeSkipped)
                WatchAction(action);
            // Judged AfterKick later, when the trail holds the frames after the kick as well: a
            // kick at 10.00 comes up in the first frame at or past 10.10. The figures must have
            // watched this frame before.
            if (action is KickActionEvent && action.StartTime + AfterKick > from && action.StartTime + AfterKick <= time)
                WatchStandingFoot(action);
        }
    }

    /// <summary>
    /// Only the first clip of each person counts, and people without a clip are left out, so the
    /// number of results is the number of people who answer the action.
    /// </summary>
    private static IEnumerable<(AnimationPlayerNode Node, PlayableGraphClipInstruction Piece)> ClipsOf(ActionEvent action) =>
        from person in action.AnimationData.PlayerAnimations
        where person.PlayableGraphClips.Count > 0
        select (person.PlayerNode!, person.PlayableGraphClips[0]);

    /// <summary>
    /// The outgoing contact goes before the incoming one where a clip has both. Null when it has
    /// neither, and then the checks of contact are skipped.
    /// </summary>
    private static BallContactData? TouchOf(PlayableGraphClipInstruction piece)
    {
        BallContactData? contact = (piece.AnimationMetadata.OutputContact ?? piece.AnimationMetadata.InputContact)?.contactData;
        return piece.PlaysMirroredClip ? contact?.MirroredContactData : contact;
    }

    /// <summary>
    /// Each bound belongs to the band above it: 0.39 is band 0, 0.4 is band 1, 1.2 is band 2.
    /// </summary>
    private static int Band(float height) => height < 0.4f ? 0 : height < 1.2f ? 1 : 2;

    private Sighting Where(ActionEvent action, AnimationPlayerNode node, PlayableGraphClipInstruction piece) => new(
        seed, action.StartTime, FigureWatch.FamilyOf(piece.AnimationMetadata), piece.GetClipToPlay()!.Name,
        node.EntityID.GetIDVal());

    private void WatchAction(ActionEvent action)
    {
        // A keeper who is not meant to reach the ball stays on his feet when it is far off.
        bool isQuiet = quiet.Contains(action.EventType) || action is KeeperDeflectBallActionEvent { deflectedBall: false };
        // A tackle on a dribbler needs clips for both men. Zero wanted can't be missed, which lets
        // the quiet kinds through.
        int wanted = isQuiet ? 0 : action is TackleActionEvent { Dribbler: not null } ? 2 : 1;
        if (ClipsOf(action).Count() < wanted && !IsSignalledAlready(action))
        {
            table.Unanswered.Add(1, new Sighting(seed, action.StartTime, $"{action.EventType}", action.GetInterpretedStatus(),
                action.Subject?.EntityID.GetIDVal() ?? 0));
        }
        if (action is TackleActionEvent { ForceSlide: true, TackleLoss: true })
            WatchSlide(action);
        foreach ((AnimationPlayerNode node, PlayableGraphClipInstruction piece) in ClipsOf(action))
        {
            if (TouchOf(piece) is not { } touch)
                continue;
            Sighting where = Where(action, node, piece);
            if (action.EventType is Shot or Pass or PassSpace or ActionEventType.Control or Receive or KeeperTakeBall)
                WatchBand(action, touch, where);
            if (action is KeeperDeflectBallActionEvent or KeeperTakeBallActionEvent)
                WatchDive(action, node, where);
            if (IsMeantToTouch(action, piece.AnimationMetadata))
                WatchGap(action, node, touch, where);
        }
    }

    /// <summary>A restart that was steered to another moment is signalled only once.</summary>
    private bool IsSignalledAlready(ActionEvent action) => action is RefSignalActionEvent or RefereeActionEvent && steeredAt > 0;

    /// <summary>
    /// Leaves out actions that are to miss the ball or hit the man, where a gap is no fault of the
    /// picture, and clips without a tag for playing the ball.
    /// </summary>
    private static bool IsMeantToTouch(ActionEvent action, in AnimationMetaData record) =>
        action is not (KeeperDeflectBallActionEvent { deflectedBall: false }
            or TackleActionEvent { ForceSlide: true, TackleLoss: true } or TackleActionEvent { Foul: not null })
        && record.TagContainer.IsPartialMatch(Tag.KickBall | Tag.Control | Tag.Dribble | Tag.Tackle | Tag.GoalKeeper | Tag.Header)
        && !record.TagContainer.IsPartialMatch(Tag.Contest | Tag.Fouled);

    private void WatchSlide(ActionEvent slide)
    {
        // The rules' side takes offsets from Match.SimTime, while actions carry scene times.
        float offset = slide.StartTime - Match.SimTime;
        if (scene.match.GetPlayer(slide.Subject!.EntityID) is not { } man
            || man.getIndyType(offset) is indyTypes.SLIDING or indyTypes.FALLING)
            return;
        table.RunOn.Add(1, new Sighting(seed, slide.StartTime, $"{man.getIndyType(offset)}",
            $"at {v3d.length(man.getVelocity(offset)):0.0} m/s", man.Id.GetIDVal()));
    }

    private void WatchBand(ActionEvent action, BallContactData touch, in Sighting where)
    {
        // At the moment of a catch the simulation has the ball in the hand already.
        float height = scene.match.ball.getPositionAbs(action.StartTime - (action is KeeperActionEventBase ? 0.01f : 0)).vz;
        // Bands are compared, not heights: 0.5 against 1.1 passes, as both lie in band 1, while
        // 0.3 against 0.5 adds 0.2.
        if (Band(height) != Band(touch.BallIdealHeight))
            table.WrongBand.Add(MathF.Abs(height - touch.BallIdealHeight),
                where with { Clip = $"{where.Clip} for a ball at {height:0.00}" });
    }

    private void WatchDive(ActionEvent action, AnimationPlayerNode node, in Sighting where)
    {
        if (node.OverrideRunTimeline.GetRunForActionEvent(action) is not { } run)
            return;
        // Of a shot that beats him he may be told long before it passes.
        float time = MathF.Max(action.StartTime, run.EventTime - LatestDive);
        // Movement is measured along the figure's own x axis, so the sign alone tells the side,
        // whichever goal he keeps.
        Vector3 right = Vector3.Transform(Vector3.UnitX, node.GetRotation(time));
        float dive = Vector3.Dot(right, run.GetPositionAtTime(time) - run.GetPositionAtTime(run.AnimStartTime));
        Vector3 place = node.RunTimeline.GetPositionAtTime(time);
        // Looks back at least LeapSeconds, or a clip that began just now would leave the simulated
        // way too short to show a side.
        float from = MathF.Min(run.AnimStartTime, time - LeapSeconds);
        float way = Vector3.Dot(right, place - node.RunTimeline.GetPositionAtTime(from));
        // At a shot that goes wide the simulation leaves him to his run; he dives at the ball.
        if (action is KeeperDeflectBallActionEvent { deflectedBall: false } && MathF.Abs(way) < LeastLeapMetres)
            way = Vector3.Dot(right, visuals.GetBallTimeline().GetPosition(time, considerHolding: false) - place);
        // The product is negative only for opposite sides, and ways of up to 0.1 are too small to
        // have one. A dive of 0.8 against a way of -0.6 adds 1.4.
        if (dive * way < 0 && MathF.Abs(dive) > 0.1f && MathF.Abs(way) > 0.1f)
            table.WrongSide.Add(MathF.Abs(dive - way), where);
    }

    /// <summary>The contact lies between two frames, so the figures are posed once more for its very moment.</summary>
    private void WatchGap(ActionEvent action, AnimationPlayerNode node, BallContactData touch, in Sighting where)
    {
        // From the moment of a catch the ball is carried; the hands must meet the one that arrives.
        float time = action is KeeperTakeBallActionEvent or KeeperSmotherBallActionEvent or KeeperDeflectBallActionEvent
            ? MathF.BitDecrement(action.StartTime)
            : action.StartTime;
        // Moves every figure to the contact, not just this one, and leaves them there.
        visuals.AnimationPlayer.SetTime(time, time);
        Skeleton skeleton = node.PlayableGraphController.LegacyAnimatorController;
        Vector3 ball = visuals.GetBallTimeline().GetPosition(time, considerHolding: false);
        float gap = ClipFaults.GapToBall(skeleton.Pose, touch.m_ContactBone, skeleton.Object.ToLocal(ball),
            node.PlayerHeightScale);
        // The sign is dropped, so a ball sunk into the limb counts like one that is short of it.
        table.Gap.Add(MathF.Abs(gap), where);
    }

    private void WatchStandingFoot(ActionEvent kick)
    {
        foreach ((AnimationPlayerNode node, PlayableGraphClipInstruction piece) in ClipsOf(kick))
        {
            if (TouchOf(piece) is not { m_ContactBone: Bone.LeftFoot or Bone.RightFoot } touch)
                continue;
            // The foot that doesn't kick is the one that must stand still; contacts by other bones
            // were skipped above.
            Bone toes = touch.m_ContactBone == Bone.LeftFoot ? Bone.RightToes : Bone.LeftToes;
            // No slide comes back when the trail doesn't reach to BeforeKick, as after a cut, and
            // the kick is then not counted.
            if (figures[node].SlideOf(toes, kick.StartTime - BeforeKick, kick.StartTime + AfterKick) is { } slide)
                table.KickSlide.Add(slide, Where(kick, node, piece));
        }
    }
}
