namespace Zavo;

/// <summary>Turns a save into a catch.</summary>
public sealed class SuperKeeper(SpecialAbilityDataObj data) : PassiveSpecialAbility(data)
{
    private const float DelaySeconds = 0.1f;

    public override cPlayResult PerformAbility(cPlayer player) => player.keeperCatchBall(jumpingCatch: true, 0, deflect: false);

    public override void Apply(cPlayer player, float initTime) => ExecuteEffects(player, initTime + DelaySeconds);

    public override void OnInitialisation(cPlayer? player, float time, bool isReplay)
    {
        base.OnInitialisation(player, time, isReplay);
        Effects.SwapKeeperKitMaterial(player!, Data, 6, 1, new Colour(0, 0, 1), 0.35f, GetIntentisyMultiplier(player!));
    }

    public override void OnTermination(cPlayer player)
    {
        base.OnTermination(player);
        Effects.RevertKitTexture(player);
    }
}
