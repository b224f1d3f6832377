/*
 * Looks for the first ability that the player could use at this moment and teaches the button that
 * belongs to it. Condition makes the choice and stores type and button; the highlight, the
 * progress buttons and the exit step read those fields, so they count on Condition having returned
 * true before. Attacking abilities are tried while he keeps the ball, defensive ones while he has
 * no part in the play on it.
 */
using Zavo;

namespace MatchTutorial;

/// <summary>Waits until the user's player has an ability that he may use now. Until then the match offers none.</summary>
public sealed class TutorialConditionSpeicalAbility : TutorialNodeCondition
{
    private Widget selectedAbilityButton = null!;
    private int selectedAbility;

    public override bool CanComeFor(cTeam team) => team.players.Values.Any(static player =>
        player.playerNum != 1 && (player.PlayerHasAttackingAbilities() || player.PlayerHasDefensiveAbilities()));

    public override bool Condition(SeController seController, cPlayer player)
    {
        if (TutorialShown || GetPLayerFiftyFiftyState(seController, player) || player.playerNum == 1
            || !IsEngineStateValid(seController) || SpecialAbilityController.Instance is not { } abilities)
            return false;
        foreach (int type in AbilitiesToTry(seController.match, player))
        {
            // An ability that the controller does not find gives null here, and null differs from
            // true, so it is skipped just like a refused one.
            if (abilities.GetAbilityFromType((Qev_SpecialAbilitiesData.SpecialAbilityType)type)?.ConditionForUse(player) != true)
                continue;
            abilities.SetAbilitiesState(AbilitiesState.Allow);
            selectedAbility = type;
            selectedAbilityButton = abilities.SpecialAbilitiesCanvas.GetButton(type)!;
            return true;
        }
        return false;
    }

    public override Widget[] GetButtonsToProgress() => [selectedAbilityButton];

    public override Widget[] GetHighlightTransform()
    {
        SpecialAbilityController.Instance!.ToggleAbilitiesOn();
        SpecialAbilityController.Instance.Teach(selectedAbility);
        return [selectedAbilityButton];
    }

    /// <summary>
    /// No taught button is passed, so LeaveOnly disables every button of the current layout.
    /// </summary>
    public override void ConfigureAnalogueButtons() => LeaveOnly(Controls.CurrentLayout!.Buttons);

    public override void OnNodeExit(Action progress)
    {
        base.OnNodeExit(progress);
        SpecialAbilityController.Instance?.Teach(null);
    }

    private static IReadOnlyList<int> AbilitiesToTry(cMatch match, cPlayer player)
    {
        int number = player.playerNum;
        if (match.teamVal == player.team.homeAway)
        {
            // Once he has passed, the buttons are the receiver's.
            bool keepsBall = match.playerOnBall == number && match.nextPlayerOnBall == number;
            return keepsBall ? player.playerSetup.SpecialAbilities.PlayerAttackingAbilties : [];
        }
        // The previous, present and next man on the ball are all ruled out: with 7, 9 and 9 in
        // those places, neither 7 nor 9 gets a defensive list.
        bool isOffBall = match.playerOnBall != number && match.prevPlayerOnBall != number && match.nextPlayerOnBall != number;
        return isOffBall ? player.playerSetup.SpecialAbilities.PlayerDefensiveAbilities : [];
    }
}
