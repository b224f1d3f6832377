/*
 * Ties the ball's timeline to the players' animation nodes. AddPlayerAnimation files each clip
 * twice: under the event that caused it, and in the node of the person who plays it, where
 * TorsoOnly decides between the torso clips and the ordinary ones.
 */
using ME;

namespace VisualEngine;

/// <summary>What the interpreters write into.</summary>
public sealed class VisualEnginePlan(BallTimeline ballTimeline, AnimationPlayerNodeRepository<EntityId> nodeRepository)
{
    public BallTimeline BallTimeline { get; } = ballTimeline;
    public AnimationPlayerNodeRepository<EntityId> NodeRepository { get; } = nodeRepository;

    /// <summary>The person must have a node.</summary>
    public void AddPlayerAnimation(
        ActionEvent parentEvent, EntityId entityId, PlayableGraphClipInstruction playerAnimation, bool TorsoOnly)
    {
        parentEvent.AnimationData.AddClipInstruction(entityId, playerAnimation);
        AnimationPlayerNode node = NodeRepository.GetNodes()[entityId];
        if (TorsoOnly)
            node.AddTorsoAnimationToPlay(playerAnimation);
        else
            node.AddAnimationToPlay(playerAnimation);
    }
}
