namespace Zavo;

/// <summary>The defender glows from the press on, but pays only when his tackle is heard.</summary>
public abstract class TackleAbility(SpecialAbilityDataObj data, float endIntensity, float lightIntensity) : SpecialAbility(data)
{
    public override void Apply(cPlayer player, float initTime)
    {
        Scene.Abilities.SwitchOn(player, Data.AbilityType, initTime);
        ExecuteVisualEffects(GetSpecialEffectAssignment(player, initTime));
    }

    public override void OnInitialisation(cPlayer? player, float time, bool isReplay) =>
        Effects.SwapKitTexure(player!, Data, 8, endIntensity, new Colour(1, 0, 0), lightIntensity);

    public override void OnTermination(cPlayer player)
    {
        base.OnTermination(player);
        Effects.RevertKitTexture(player);
    }

    public override void OnSoundPlayed(cPlayer player, float time, bool isReplay) => Spend(player, time, isReplay);
}
