/*
 * Records what one event wrote into the plan, with an entry for each person and an optional one
 * for the ball. The Add methods find a person's entry or make it, and then fill it. In a rollback
 * PreservePositionAndRotations has to run before RemoveFromNode, while the event's runs still
 * decide where its persons are seen.
 */
using ME;

namespace VisualEngine;

public partial class ActionEvent
{
    /// <summary>What an event added to the plan. The entries themselves belong to the nodes and the ball.</summary>
    public sealed class AssociatedAnimationData
    {
        public readonly List<PlayerData> PlayerAnimations = [];
        public BallData? Ball;

        /// <summary>Made on first use.</summary>
        public PlayerData GetAnimationData(EntityId entityId) => Find(entityId) ?? CreateNewPlayerData(entityId);

        /// <summary>
        /// Asks without making an entry. RemoveAssociatedElementsForNode depends on this, because
        /// it counts the entries to recognise the last person.
        /// </summary>
        public bool HasDataForEntity(EntityId entityId) => Find(entityId) != null;

        /// <summary>
        /// Like the other Add methods it writes only the record and leaves the node alone. The
        /// record has to match what the node was given, since removal goes by it.
        /// </summary>
        public void AddClipInstruction(EntityId entityId, in PlayableGraphClipInstruction clipInstruction) =>
            GetAnimationData(entityId).PlayableGraphClips.Add(clipInstruction);

        public void AddOriginalPosition(EntityId entityId, Vector3 position) =>
            GetAnimationData(entityId).OriginalPosition = position;

        public void AddBlendPosition(EntityId entityId, bool hasOverlappingRun, Vector3 position)
        {
            PlayerData entry = GetAnimationData(entityId);
            entry.HasOverlappingRun = hasOverlappingRun;
            entry.BlendPosition = position;
        }

        public void AddVisiblePosition(EntityId entityId, Vector3 position) =>
            GetAnimationData(entityId).VisiblePosition = position;

        /// <summary>
        /// An entry holds one run. A second call replaces the first in the record, and
        /// RemoveFromNode then takes out only the later one.
        /// </summary>
        public void AddAnimationRun(EntityId entityId, OverrideRunTimeline.Run run) =>
            GetAnimationData(entityId).AssociatedRun = run;

        public void AddAnimationRotation(EntityId entityId, OverrideRotationTimeline.Rotation rotation) =>
            GetAnimationData(entityId).AssociatedRotations.Add(rotation);

        public void AddAnimationRunBlend(EntityId entityId, OverrideRunTimeline.RunBlend blend) =>
            GetAnimationData(entityId).AssociatedRunBlends.Add(blend);

        public void AddAnimationRotationBlend(EntityId entityId, OverrideRotationTimeline.RotationBlend blend) =>
            GetAnimationData(entityId).AssociatedRotationBlends.Add(blend);

        /// <summary>
        /// The segment is marked as belonging to an action before it is listed. The ball's entry is
        /// made with the first blend, so an event without blends leaves it null.
        /// </summary>
        public void AddBallContactBlend(ContactBlendSegment segment)
        {
            segment.IsActionAssociated = true;
            (Ball ??= new BallData()).ContactBlends.Add(segment);
        }

        /// <summary>Notes where the event's persons are seen, so that they do not jump when its runs are taken out.</summary>
        public void PreservePositionAndRotations(float visibleTime)
        {
            foreach (PlayerData entry in PlayerAnimations)
            {
                // Without a recorded run, the removal takes no run from this person, so there is
                // no position to hold on to.
                if (entry.AssociatedRun == null || NodeOf(entry.EntityID) is not { } node)
                    continue;
                // A rollback preserves and removes event by event. When two events share a person,
                // the first has already lost its run by the time the second gets here, so the
                // position kept first must stand.
                if (node.OverrideRunTimeline.HasPreservedDataAtTime(visibleTime))
                    continue;
                // The check above looks only at the run timeline, so position and rotation have to
                // be written together.
                node.OverrideRunTimeline.AddPreservedPosition(node.GetRunPosition(visibleTime), visibleTime);
                node.OverrideRotationTimeline.AddPreservedRotation(node.GetRotation(visibleTime), visibleTime);
            }
        }

        /// <summary>
        /// Forgets the persons but takes nothing out of their nodes. That is the work of
        /// RemoveFromNode, which needs these entries and so has to come earlier.
        /// </summary>
        public void Cleanup() => PlayerAnimations.Clear();

        private static AnimationPlayerNode? NodeOf(EntityId entityId) =>
            VisualEngineManager.AnimationPlayerNodeRepository?.GetPlayerAnimationNode(entityId);

        /// <summary>
        /// CreateNewPlayerData is called only when this finds nothing, which keeps one entry for
        /// each person as long as nobody adds to the public list directly.
        /// </summary>
        private PlayerData? Find(EntityId entityId)
        {
            foreach (PlayerData entry in PlayerAnimations)
            {
                if (entry.EntityID.Equals(entityId))
                    return entry;
            }
            return null;
        }

        private PlayerData CreateNewPlayerData(EntityId entityId)
        {
            // The node is looked up once and may be null. The entry is made all the same, and
            // RemoveFromNode then skips it.
            var entry = new PlayerData { EntityID = entityId, PlayerNode = NodeOf(entityId) };
            PlayerAnimations.Add(entry);
            return entry;
        }

        public sealed class PlayerData
        {
            public EntityId EntityID;
            public AnimationPlayerNode? PlayerNode;
            public readonly List<PlayableGraphClipInstruction> PlayableGraphClips = [];
            public Vector3 OriginalPosition;
            public bool HasOverlappingRun;
            public Vector3 BlendPosition;
            public Vector3 VisiblePosition;
            public OverrideRunTimeline.Run? AssociatedRun;

            /// <summary>A throw-in writes three.</summary>
            public readonly List<OverrideRotationTimeline.Rotation> AssociatedRotations = [];
            public readonly List<OverrideRunTimeline.RunBlend> AssociatedRunBlends = [];
            public readonly List<OverrideRotationTimeline.RotationBlend> AssociatedRotationBlends = [];

            /// <summary>When the clip that moves him starts to fade out.</summary>
            public float RootMotionEndTime;
            public float RootMotionPathTimeOffset;

            /// <summary>The one written last.</summary>
            public OverrideRotationTimeline.Rotation? AssociatedRotation =>
                AssociatedRotations.Count == 0 ? null : AssociatedRotations[^1];

            /// <summary>
            /// Takes the owner and the recorded clips, run and rotations out of the person's node.
            /// The entry itself stays in the list and keeps its contents, so it still counts as a
            /// person of the event.
            /// </summary>
            internal void RemoveFromNode(ActionEvent owner)
            {
                if (PlayerNode == null)
                    return;
                PlayerNode.PreviousActionEvents.Remove(owner);
                foreach (PlayableGraphClipInstruction instruction in PlayableGraphClips)
                    PlayerNode.PlayableGraphController.RemovePlayableGraphClipInstruction(instruction);
                PlayerNode.OverrideRunTimeline.RemoveRun(AssociatedRun);
                foreach (OverrideRotationTimeline.Rotation rotation in AssociatedRotations)
                    PlayerNode.OverrideRotationTimeline.RemoveRotation(rotation);
            }
        }

        public sealed class BallData
        {
            public readonly List<ContactBlendSegment> ContactBlends = [];
        }
    }
}
