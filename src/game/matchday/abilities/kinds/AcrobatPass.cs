/*
 * Performs an acrobatic pass, for the user through the pass button; for a bot the base first marks
 * the activation, then the animation is triggered.
 */
namespace Zavo;

public sealed class AcrobatPass(SpecialAbilityDataObj data) : AerialAbility(data)
{
    public override void Apply(cPlayer player, float initTime) => AnalogInputButtonPass.instance!.PerformAcrobatPass(player);

    public override void ApplyOnBot(cPlayer player, float initTime)
    {
        base.ApplyOnBot(player, initTime);
        AnalogInputButtonPass.instance!.TriggerAcrobaticPassAnimation(player, initTime);
    }
}
