using Zavo;

namespace MatchTutorial;

/// <summary>A lesson about buttons of one layout, which are ringed and end it. It fires once.</summary>
public abstract class ButtonLesson(AnalogInputLayout.Type layout, params int[] slots) : TutorialNodeCondition
{
    private AbilitiesState abilitiesBefore;

    private AnalogInputButton[] All =>
        layout == AnalogInputLayout.Type.Offensive ? Controls.OffensiveButtons() : Controls.DefensiveButtons();

    private AnalogInputButton[] Taught => [.. slots.Select(slot => All[slot])];

    public override bool Condition(SeController seController, cPlayer player) =>
        !TutorialShown && GetAnalogLayout() == layout && (TutorialShown = Fits(seController, player));

    public override Widget[] GetButtonsToProgress() => [.. Taught.Select(static button => button.uiButton)];

    public override Widget[] GetHighlightTransform() => GetButtonsToProgress();

    public override void ConfigureAnalogueButtons()
    {
        LeaveOnly(All, Taught);
        if (SpecialAbilityController.Instance is not { } abilities)
            return;
        abilitiesBefore = abilities.CurrentAbilitiesState;
        abilities.SetAbilitiesState(AbilitiesState.Prevent);
        abilities.ToggleAbilitiesOff();
    }

    public override void LetTaughtButtonsWork(bool mayWork)
    {
        foreach (AnalogInputButton button in Taught)
            button.SetInteractable(button.Enabled = mayWork);
    }

    public override void OnNodeExit(Action progress)
    {
        base.OnNodeExit(progress);
        SpecialAbilityController.Instance?.SetAbilitiesState(abilitiesBefore);
    }

    protected abstract bool Fits(SeController scene, cPlayer player);

    protected bool KeepsBall(SeController scene, cPlayer player) => IsUndisturbed(scene, player)
        && scene.match.teamVal == player.team.homeAway && scene.match.nextTeamInPlay == player.team.homeAway;

    /// <summary>Number 1 is the keeper, whom nobody tackles.</summary>
    protected bool Defends(SeController scene, cPlayer player) => IsUndisturbed(scene, player) && scene.match.playerOnBall > 1
        && scene.match.teamVal != player.team.homeAway && scene.match.nextTeamInPlay != player.team.homeAway;

    // The second before a kick-off is in none of the barred states, yet nothing can be tried in it.
    private bool IsUndisturbed(SeController scene, cPlayer player) =>
        !GetPLayerFiftyFiftyState(scene, player) && IsEngineStateValid(scene)
        && Controls.Actions.CurrentActionState == AnalogInputActions.ActionState.OpenPlay;
}
