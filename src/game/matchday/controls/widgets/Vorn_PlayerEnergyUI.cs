/*
 * Decides in each frame whether a player's energy plate is shown, how large it is and in which
 * colour. SetPlayer has to come first, as OnUpdate does nothing without a player. The plate is
 * only for a man of the user's team who has the ball or is the current defender.
 */
using Assets.Character;

namespace Zavo;

/// <summary>A sprite on a player's marker that shrinks with his energy and flashes while he has none.</summary>
public sealed class Vorn_PlayerEnergyUI(PlateModel spriteRenderer) : Component
{
    public const float FlashTimerMax = 0.5f;

    private cPlayer? myPlayer;
    private Colour BaseColour, RechargingColour;
    private float flashTimer;
    private bool increasingAlpha, IsColourSetup;

    public void SetPlayer(cPlayer player) => myPlayer = player;

    public void SetColour(Colour colour) => (BaseColour, RechargingColour) = (colour.WithAlpha(1), colour.WithAlpha(0.1f));

    public bool AreWeOnBall() => SeController.instance.GetPlayerOnBallFromCurrentState(false) == myPlayer;

    protected override void OnUpdate()
    {
        if (myPlayer == null || SeController.instance is not { quon: not null, playerInputEnergy: var energy } scene)
            return;
        // Tried on the first full update only; a circle found then replaces a colour given to
        // SetColour before.
        if (!IsColourSetup && Object.GetInParents<MatchPlayerCircle>()?.inControlVisual.Get<PlayerCircleVisual>() is { } circle)
            SetColour(circle.CircleColour);
        IsColourSetup = true;
        spriteRenderer.Enabled = !scene.ShouldControlsBeHidden() && !scene.IsGoalCelebrated
            && myPlayer.team == scene.match.UserTeam && !myPlayer.team.isBot
            && (AreWeOnBall() || myPlayer == cPlayer.currentQevDefensive);
        if (!spriteRenderer.Enabled)
            return;
        bool isNeeded = AreWeOnBall()
            ? energy.DoWeNeedToDrawUIForAttacker(myPlayer)
            : energy.DoWeNeedToDrawUIForDefender(myPlayer);
        bool hasEnergy = energy.CanUseEnergy(myPlayer) || energy.AreWeUsingEnergy(myPlayer, scene.time);
        // Without any it would be too small to be seen flashing.
        Object.LocalScale = new Vector3(isNeeded && hasEnergy ? energy.GetCurrentEnergy(myPlayer) : 1);

        // Climbs from 0 to 1 in half a second: at 0.2 s it is 0.4, which gives an alpha of 0.4 on
        // the way up and 0.6 on the way down. Turning the direction at each restart lets the alpha
        // go on from where it ended.
        float flash = Math.Clamp(2 * flashTimer, 0, 1);
        spriteRenderer.Colour = hasEnergy
            ? BaseColour
            : RechargingColour.WithAlpha(increasingAlpha ? flash : 1 - flash);
        if ((flashTimer += Clock.Delta) > FlashTimerMax)
            (flashTimer, increasingAlpha) = (0, !increasingAlpha);
    }
}
