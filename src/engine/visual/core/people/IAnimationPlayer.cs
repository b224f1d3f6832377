/*
 * Defines how the figures' animation nodes are created, registered and looked up by entity id, and
 * set to a given time.
 */
using ME;

namespace VisualEngine;

public interface IAnimationPlayer
{
    void SetTime(float time, float latestStateGenerationTime);

    AnimationPlayerNode CreateNode(SceneObject transform, Skeleton animator, string name);

    void AddNode(EntityId id, AnimationPlayerNode node);

    AnimationPlayerNode? GetNode(EntityId id);

    void RemoveNode(EntityId id);

    void SetBallTransform(SceneObject? ballTransform);

    int GetNextAnimationGroupID();
}
