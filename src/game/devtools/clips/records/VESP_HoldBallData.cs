/*
 * Records who holds the ball, on which bone and when, keeping the holder as an entity id that is
 * looked up again on conversion.
 */
namespace VisualEngine.StandalonePlayer;

public sealed class VESP_HoldBallData
{
    public float m_GrabTime, m_DropTime, m_blendOutStart;
    public Bone m_BoneToAttachTo;
    public uint m_PlayerHolding;

    /// <summary>
    /// The id is read through the holder's animation node, so neither may be null here.
    /// </summary>
    public static VESP_HoldBallData Of(HoldBallData hold) => new()
    {
        m_GrabTime = hold.m_GrabTime, m_DropTime = hold.m_DropTime, m_blendOutStart = hold.m_blendOutStart,
        m_BoneToAttachTo = hold.m_BoneToAttachTo, m_PlayerHolding = hold.m_PlayerHolding.animationPlayerNode.EntityID.GetIDVal(),
    };

    /// <summary>None when the holder has no figure here.</summary>
    public HoldBallData? ConvertToOriginal() => PlayerVisualStore.GetPlayerVisuals(m_PlayerHolding) is { } holder
        ? new HoldBallData(m_GrabTime, m_DropTime, m_BoneToAttachTo, holder, m_blendOutStart, guess: false)
        : null;
}
