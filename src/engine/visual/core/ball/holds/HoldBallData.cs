/*
 * Describes one stretch of time in which the ball is fixed to a player's hand, and derives the
 * ball's place from that hand. PlayerHoldBallManager creates the holds and brings their ends
 * forward when other events demand it. The ends that were proposed are kept, so that one of them
 * can be withdrawn without losing the rest.
 */
namespace VisualEngine;

/// <summary>A time in which the ball lies in somebody's hand.</summary>
public sealed class HoldBallData(float st, float et, Bone toAttachTo, PlayerVisuals player, float blendStart, bool guess)
{
    public static readonly Vector3 m_OffsetFromBone = new(0, -0.04f, -0.1f);

    public float m_GrabTime = st;
    public float m_DropTime = et;
    public float m_blendOutStart = blendStart;
    public readonly Bone m_BoneToAttachTo = toAttachTo;
    public readonly PlayerVisuals m_PlayerHolding = player;
    public bool IsGuess = guess;

    /// <summary>
    /// Looked up once at construction, so the ball follows this scene object for the life of the
    /// hold.
    /// </summary>
    private readonly SceneObject hand = player.playerAnimator.Holder(toAttachTo);
    /// <summary>
    /// Begins with the end given at construction, and Shorten adds to it. A count of 1 therefore
    /// means that nothing has cut the hold yet.
    /// </summary>
    private readonly List<float> ends = [et];

    public float GetStartTime() => m_GrabTime;

    public float GetEndTime() => m_DropTime;

    public Bone GetBoneAttachedTo() => m_BoneToAttachTo;

    public PlayerVisuals GetPlayer() => m_PlayerHolding;

    public bool IsPrior(float time) => time <= m_GrabTime;

    public bool IsInRange(float time) => m_GrabTime <= time && time <= m_DropTime;

    public bool ShouldBeRolledBack(float time) => time < m_DropTime && time < m_GrabTime;

    public bool ShouldBeBlending(float time) => false;

    /// <summary>
    /// An end that is not after the grab changes places with it, so the grab is not left behind the
    /// drop: a hold from 3 to 5 given the end 2 becomes 2 to 3.
    /// </summary>
    public void UpdateEndTime(float newEnd) =>
        (m_GrabTime, m_DropTime) = newEnd > m_GrabTime ? (m_GrabTime, newEnd) : (newEnd, m_GrabTime);

    /// <summary>At the hand as it is posed now, whatever the time.</summary>
    public Vector3 GetPosition(float time) => Vector3.Transform(m_OffsetFromBone, hand.WorldMatrix);

    public bool DoPlayersMatch(PlayerVisuals? pv) =>
        pv != null && m_PlayerHolding.animationPlayerNode.EntityID.Equals(pv.animationPlayerNode.EntityID);

    public override string ToString() => FormattableString.Invariant(
        $"{m_PlayerHolding.playerObject.Name}|{m_GrabTime}|{m_blendOutStart}|{m_DropTime}|{m_BoneToAttachTo}");

    internal bool EndIsGuessed => IsGuess && ends.Count == 1;

    internal void Shorten(float newEnd)
    {
        ends.Add(newEnd);
        UpdateEndTime(newEnd);
    }

    /// <summary>The earliest of the others counts, in whatever order they were found.</summary>
    internal void UndoShortening(float newEnd)
    {
        // Takes out one entry only, so an equal end from another cause stays in force. With ends
        // 5, 4 and 3, undoing 4 leaves the drop at 3, and undoing 3 then returns it to 5.
        ends.Remove(newEnd);
        if (m_DropTime == newEnd)
            m_DropTime = ends.Min();
    }

    internal bool IsStrictlyInside(float time) => m_GrabTime < time && time < m_DropTime;
}
