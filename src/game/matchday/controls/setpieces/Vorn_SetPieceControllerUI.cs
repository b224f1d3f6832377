/*
 * Shows the marker only outside replays, while the player given to SetPlayer is on the ball and
 * the match awaits set-piece input; until a player is set, it stays untouched.
 */
namespace Zavo;

/// <summary>Marks the taker while the match waits for his kick.</summary>
public sealed class Vorn_SetPieceControllerUI(PlateModel spriteRenderer) : Component
{
    private cPlayer? myPlayer;

    public void SetPlayer(cPlayer player) => myPlayer = player;

    protected override void OnUpdate()
    {
        if (myPlayer != null && SeController.instance is { quon: not null } scene)
            spriteRenderer.Enabled =
                !scene.IsInReplay && scene.GetCurrentPlayerOnBall() == myPlayer && scene.match.IsInSetPieceInputState();
    }
}
