/*
 * Records who holds the ball and when, and finds the hold that applies at a given time.
 * SetPlayerStartingHold opens a hold, SetPlayerEndingHold gives it an end, and GenerateEvent hands
 * it to AddHoldSegment, which settles conflicts with the holds already written. The queries for a
 * given holder or position go through GetIndexOfHoldBall and do not see the open hold. Changes to
 * written holds are noted with an undo step under the time of their cause, which RollbackTime
 * relies on.
 */
using ME;

namespace VisualEngine;

/// <summary>Who has the ball in his hand, and when. A hold counts once it has been given an end, if only a guessed one.</summary>
public sealed partial class PlayerHoldBallManager
{
    /// <summary>In the order written.</summary>
    public readonly List<HoldBallData> HoldBallTimeline = [];

    private float m_EndTime = -1;
    private float m_BlendOutStart;
    private Bone m_inputBones;
    private bool isLatestSegmentAGuess;

    // The hold that is open.
    public float m_StartTime { get; private set; } = -1;
    /// <summary>
    /// Null while no hold is open; ending, dropping and changing the bone depend on this.
    /// </summary>
    public PlayerVisuals? m_playerHolding { get; private set; }
    public bool m_isKeeperHolding { get; private set; }

    private HoldBallData? Newest => HoldBallTimeline.Count == 0 ? null : HoldBallTimeline[^1];

    /// <summary>
    /// The first written hold whose range covers the time wins. Failing that, the last written one
    /// that was grabbed by then still counts if its end is an uncut guess and the physics path
    /// names the same carrier: a guessed hold from 10 to 12 can so answer for 13.
    /// </summary>
    public int GetIndexOfHoldBall(float time)
    {
        int last = -1;
        for (int i = 0; i < HoldBallTimeline.Count; i++)
        {
            if (HoldBallTimeline[i].IsInRange(time))
                return i;
            if (HoldBallTimeline[i].m_GrabTime <= time)
                last = i;
        }
        return last >= 0 && HoldBallTimeline[last].EndIsGuessed && IsStillCarried(HoldBallTimeline[last], time) ? last : -1;
    }

    public bool IsAnyoneHoldingBall(float time) => GetIndexOfHoldBall(time) >= 0;

    public bool ShouldPutBallInHand(float time, PlayerVisuals? visual) => IsAnyoneHoldingBall(time);

    public PlayerVisuals? GetPlayerOnBall(float time) => HoldAt(time)?.m_PlayerHolding;

    public bool IsPlayerHoldingBallAtTime(float time, PlayerVisuals? toCheck) => HoldAt(time)?.DoPlayersMatch(toCheck) == true;

    public bool IsPlayerCurrentlyHoldingBall(PlayerVisuals? toCheck) => m_playerHolding != null && m_playerHolding == toCheck;

    /// <summary>
    /// Gives the origin when nobody holds the ball, so ask IsAnyoneHoldingBall first. The player
    /// passed in plays no part.
    /// </summary>
    public Vector3 GetPosition(float time, PlayerVisuals? onBall) => HoldAt(time)?.GetPosition(time) ?? Vector3.Zero;

    /// <summary>
    /// With no hold open m_StartTime is -1, so ordinary match times pass the first test and the
    /// handlers decide.
    /// </summary>
    public bool PredictIfHoldingBall(PlayerVisuals? visual, float time) =>
        time >= m_StartTime
        && (MatchdayData.instance.IsPlayerOnBallHandler.Execute() || m_isKeeperHolding)
        && MatchdayData.instance.CanHoldBallInEngineStateHandler.Execute();

    public void SetPlayerStartingHold(float time, Bone bone, PlayerVisuals? player, bool isKeeper)
    {
        // A repeated start within the same person's newest hold is ignored, or it would open a
        // second one over it.
        if (DoesNewHoldOverlay(time, player))
            return;
        // May move the start later, to a stoppage or a grab that is known up to the cause. Outside
        // an event the cause is null, the comparisons fail and the time stays as given.
        m_StartTime = NotBeforeDeadBall(time);
        (m_inputBones, m_playerHolding, m_isKeeperHolding) = (bone, player, isKeeper);
        // The start may lie well before the event that opened the hold. If an event at 50 opens
        // one from 45, a rollback to 48 must still discard it, which the start alone would not
        // tell.
        openedBy = cause ?? time;
    }

    /// <summary>Whatever is said of it, the end counts as a guess: a later event may still bring it forward.</summary>
    public void SetPlayerEndingHold(float endTime, Bone bone, PlayerVisuals? player, float blendOutStart, bool isGuess)
    {
        if (m_playerHolding == null)
        {
            // A firm end can arrive before the hold that it ends is written. It is noted here so
            // that ShortenByWhatIsKnown can apply it once that hold is added.
            if (!isGuess && player != null)
                NoteEnding(endTime, player);
            CheckToAlterLastEndTime(endTime, player);
        }
        else if (Newest is { IsGuess: true } guess && guess.DoPlayersMatch(player) && guess.IsStrictlyInside(endTime))
        {
            // The person's newest guess already covers this end, so it is cut short and no second
            // record is written.
            Shorten(guess, endTime);
        }
        else if (player == null || player == m_playerHolding)
        {
            (m_EndTime, m_BlendOutStart, isLatestSegmentAGuess) = (endTime, blendOutStart, true);
            GenerateEvent();
        }
        // Reached on each path, so an end that names somebody other than the holder also closes
        // the open hold, without recording it.
        DiscardOpenHold();
    }

    public void ForceDropBall()
    {
        if (m_playerHolding == null)
            return;
        float now = MatchdayData.instance.GetMatchTimeHandler.Execute();
        SetPlayerEndingHold(now, m_inputBones, m_playerHolding, now, isGuess: false);
    }

    public void OnEventInterpreted(float time, PlayerVisuals? newPlayer)
    {
        // An event of anybody else, or of nobody, means that the holder has lost the ball by then.
        if (m_playerHolding != null && m_playerHolding != newPlayer)
            SetPlayerEndingHold(time, Bone.RightHand, m_playerHolding, 0, isGuess: false);
    }

    public void UpdateBoneOfCurrentHold(Bone bone)
    {
        if (m_playerHolding != null)
            m_inputBones = bone;
    }

    public void GenerateEvent()
    {
        if (m_playerHolding is { } holder)
            AddHoldSegment(
                new HoldBallData(m_StartTime, m_EndTime, m_inputBones, holder, m_BlendOutStart, isLatestSegmentAGuess));
        DiscardOpenHold();
    }

    public void AddHoldSegment(HoldBallData toAdd)
    {
        // The same person and exactly the same grab time mean the same hold told again, so the new
        // record replaces the old one.
        HoldBallData? same =
            HoldBallTimeline.FindLast(hold => hold.m_GrabTime == toAdd.m_GrabTime && hold.DoPlayersMatch(toAdd.m_PlayerHolding));
        if (same != null)
            HoldBallTimeline.Remove(same);
        // The older record answers first, so its guessed end would keep the ball from the hand that has it now.
        foreach (HoldBallData older in HoldBallTimeline)
        {
            if (!older.DoPlayersMatch(toAdd.m_PlayerHolding) && older.IsStrictlyInside(toAdd.m_GrabTime))
                Shorten(older, toAdd.m_GrabTime);
        }
        HoldBallTimeline.Add(toAdd);
        // The replaced record comes back only if the new one is still listed, and then at the end
        // of the list, not in its former place.
        Remember(toAdd.m_GrabTime, undo: () =>
        {
            if (HoldBallTimeline.Remove(toAdd) && same != null)
                HoldBallTimeline.Add(same);
        });
        // Events handled before this hold was written could not cut it, so their ends are applied
        // now.
        ShortenByWhatIsKnown(toAdd);
    }

    /// <summary>Moves the end of a person's newest hold; false when he has none.</summary>
    public bool AdjustLastEndTime(float newEnd, EntityId id)
    {
        if (HoldBallTimeline.FindLast(hold => hold.m_PlayerHolding.animationPlayerNode.EntityID.Equals(id)) is not { } last)
            return false;
        // The old times must be noted before they are overwritten below.
        RememberTimes(last, newEnd);
        // Keeps the length of the blend, and so needs the old drop time: with a drop at 10 and a
        // blend from 9.6, a new end of 8 gives 7.6.
        last.m_blendOutStart = newEnd - (last.m_DropTime - last.m_blendOutStart);
        // A grab later than the new end is pulled back to it, which leaves a hold of no length
        // instead of a reversed one.
        last.m_GrabTime = MathF.Min(last.m_GrabTime, newEnd);
        last.m_DropTime = newEnd;
        return true;
    }

    /// <summary>
    /// A null player matches no hold, so nothing is cut then.
    /// </summary>
    public void CheckToAlterLastEndTime(float endTime, PlayerVisuals? player)
    {
        foreach (HoldBallData hold in HoldBallTimeline)
        {
            // A ball that lies on its spot already is picked up and placed in the same moment.
            if (hold.DoPlayersMatch(player) && hold.m_GrabTime <= endTime && endTime < hold.m_DropTime)
                Shorten(hold, endTime);
        }
    }

    private HoldBallData? HoldAt(float time) => GetIndexOfHoldBall(time) is var index and >= 0 ? HoldBallTimeline[index] : null;

    /// <summary>A person takes his time for a restart, and nobody knows beforehand how long.</summary>
    private static bool IsStillCarried(HoldBallData hold, float time) =>
        VisualEngineManager.instance?.GetBallTimeline().PhysicsBallPathTimeline.BallHolder(time) is { } carrier
        && carrier.Id.Equals(hold.m_PlayerHolding.animationPlayerNode.EntityID);

    private bool DoesNewHoldOverlay(float time, PlayerVisuals? player) =>
        Newest is { } newest && newest.IsInRange(time) && newest.DoPlayersMatch(player);

    /// <summary>
    /// Without an event the end time serves as the cause, so a rollback to that time or earlier
    /// undoes the cut.
    /// </summary>
    private void Shorten(HoldBallData hold, float endTime) => Shorten(hold, endTime, cause ?? endTime);

    private void DiscardOpenHold()
    {
        m_StartTime = m_EndTime = -1;
        m_playerHolding = null;
        m_isKeeperHolding = isLatestSegmentAGuess = false;
    }
}
