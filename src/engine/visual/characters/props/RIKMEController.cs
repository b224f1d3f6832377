/*
 * Passes the use of RIK on as the ball changes hands: the player on the ball loses it, and the one
 * before him gets it back. UpdateRIKScripts finds the player and PassTo makes the change. With
 * nobody on the ball nothing is switched.
 */
using ME;

namespace VisualEngine;

/// <summary>Everybody turns towards the ball, except the player who has it.</summary>
public sealed class RIKMEController
{
    private EntityId prevOnBall;
    private bool setPrevPlayer;

    public void UpdateRIKScripts()
    {
        if (SeController.instance.GetCurrentPlayerOnBall() is { } player)
            PassTo(player.Id, SeController.instance.IsInReplay);
    }

    public void SetPlayerUsingRIK(bool on, EntityId playerId)
    {
        if (on)
            ControllerOf(playerId)?.EnableRIK();
        else
            ControllerOf(playerId)?.DisableRIK();
    }

    public bool IsPlayerUsingRIK(EntityId playerId) => ControllerOf(playerId) is { CanUseRIK: true };

    internal void PassTo(EntityId onBall, bool isReplay)
    {
        if (isReplay)
            SetPlayerUsingRIK(false, onBall);
        // The flag covers the first call, when prevOnBall names nobody yet.
        if (setPrevPlayer && !prevOnBall.Equals(onBall) && !IsPlayerUsingRIK(prevOnBall))
            SetPlayerUsingRIK(true, prevOnBall);
        if (IsPlayerUsingRIK(onBall))
            SetPlayerUsingRIK(false, onBall);
        (prevOnBall, setPrevPlayer) = (onBall, true);
    }

    /// <summary>
    /// Null when the manager, the node or the controller is missing; switching then does nothing.
    /// </summary>
    private static RIKBoneController? ControllerOf(EntityId playerId) =>
        VisualEngineManager.instance?.AnimationPlayer.GetNode(playerId)?.PlayerTransform.GetInChildren<RIKBoneController>();
}
