using VisualEngine;

namespace Zavo;

public sealed class FarThrow(SpecialAbilityDataObj data) : BallAbility(data)
{
    /// <summary>
    /// Not while he still walks out with the ball: the restart takes no input yet, and the charge would be lost.
    /// </summary>
    public override bool ConditionForUse(cPlayer player) => base.ConditionForUse(player)
        && Scene.match is
        {
            engineStateVal: engineStates.KEEPER_KICK_PREPARE,
            nextEngineStateVal: engineStates.KEEPER_KICK_PREPARE
        }
        && AnalogInputController.Instance!.Actions.CurrentActionState == AnalogInputActions.ActionState.KeeperKick;

    public override float GetDuration() => Data.Duration;

    public override void Apply(cPlayer player, float initTime)
    {
        AnalogInputButtonPass.instance!.PerformFarThrow();
        ExecuteEffects(player, initTime);
    }

    /// <summary>The gloves glow from the press on, but the sound belongs to the throw.</summary>
    public override void AddSoundEffect(cPlayer player, float time) => SpecialAbilityController.Instance!.VisualEngineLink
        .AddAction(new SpecialAbilityVisualEngineWaiter(ActionEventType.KeeperKick, time, base.AddSoundEffect));

    public override void OnInitialisation(cPlayer? player, float time, bool isReplay)
    {
        Effects.SwapGlovesMaterial(player!, Data);
        base.OnInitialisation(player, time, isReplay);
    }

    public override void OnTermination(cPlayer player)
    {
        Effects.RevertGlovesTexture(player);
        base.OnTermination(player);
    }

    protected override void Kindle(BallVFX_Fire fire)
    {
        base.Kindle(fire);
        fire.OverrideColour(new Colour(0, 1, 1));
        fire.OverrideActiveTime(4);
    }
}
