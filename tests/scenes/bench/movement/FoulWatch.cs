/*
 * Picks the fouls out of the match's state history that fell since the last frame and measures how
 * far apart the two figures are drawn. Judge reads the poses as they stand, so Watch must run
 * while the figures are posed for this frame.
 */
using Content;
using ME;
using ME.Data;
using Platform;
using VisualEngine;

namespace Desktop;

/// <summary>Looks at each foul, at its moment, for whether the one is seen to touch the other.</summary>
internal sealed class FoulWatch(MovementTable table, int seed)
{
    /// <summary>Between their skins. More can't be taken for a touch.</summary>
    private const float Touch = 0.15f;

    public void Watch(float from, float time)
    {
        foreach (cState state in SeController.instance.match.stateHistory)
        {
            // The start is excluded and the end included, so spans that join each other count a
            // foul once.
            if (state.action == actions.FOUL && state.time > from && state.time <= time
                && state.engineStateInfo?.Get<cFoul>("checkFoul") is { } foul)
                Judge(foul, time);
        }
    }

    private void Judge(cFoul foul, float time)
    {
        (AnimationPlayerNode fouler, AnimationPlayerNode fouled) = (NodeOf(foul.tackler), NodeOf(foul.tackledPlayer));
        (Bone bone, Bone met, float depth) =
            ClipFaults.DeepestOverlap(BodyOf(fouler), fouler.PlayerHeightScale, BodyOf(fouled), fouled.PlayerHeightScale);
        // Depth is negative between bodies that are apart: -0.2 is a gap of 0.2 and counts, -0.1
        // passes as a touch.
        if (-depth > Touch)
            table.Untouched.Add(-depth, new Sighting(seed, time, $"{foul.type}",
                $"{bone} nearest to {met} of person {fouled.EntityID}", fouler.EntityID.GetIDVal()));
    }

    private static AnimationPlayerNode NodeOf(cPlayer player) =>
        VisualEngineManager.instance!.m_AnimationPlayerNodeRepository.GetPlayerAnimationNode(player.Id)!;

    private static Skeleton BodyOf(AnimationPlayerNode node) => node.PlayableGraphController.LegacyAnimatorController;
}
