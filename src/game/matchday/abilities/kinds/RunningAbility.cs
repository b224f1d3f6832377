/*
 * Runs abilities that last for a stretch of dribbling. Apply switches the ability on in
 * Scene.Abilities and hands sound and picture to the event handlers. When the picture arrives,
 * OnInitialisation spends the charge and lights the kit, and OnTermination restores it.
 */
namespace Zavo;

/// <summary>An ability of a player who runs with the ball. His kit glows for as long as it lasts.</summary>
public abstract class RunningAbility(SpecialAbilityDataObj data, Colour lightColour, float lightIntensity) : SpecialAbility(data)
{
    protected static AnalogInputJoystick Joystick => AnalogInputController.Instance!.AttackingJoystickController;

    public override bool ConditionForUse(cPlayer player) =>
        SpecialAbilityController.IsAttacking && !Joystick.SuperSprintEnabled && base.ConditionForUse(player)
            && Joystick.IsDribbling;

    /// <summary>
    /// Taken from the data, since the default would use the longest prefab time.
    /// </summary>
    public override float GetDuration() => Data.Duration;

    public override void Apply(cPlayer player, float initTime)
    {
        Scene.Abilities.SwitchOn(player, Data.AbilityType, initTime);
        ExecuteEffects(player, initTime);
    }

    public override void ApplyOnBot(cPlayer player, float initTime)
    {
        base.ApplyOnBot(player, initTime);
        // Run for every bot that gets here; only the base's activation depends on the bot holding
        // the ability.
        ExecuteEffects(player, initTime);
    }

    public override void OnInitialisation(cPlayer? player, float time, bool isReplay)
    {
        base.OnInitialisation(player, time, isReplay);
        // Needs a player, although the base lets null pass.
        Effects.SwapKitTexure(player!, Data, 8, 3, lightColour, lightIntensity);
    }

    public override void OnTermination(cPlayer player)
    {
        base.OnTermination(player);
        Effects.RevertKitTexture(player);
    }
}
