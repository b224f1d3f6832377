/*
 * A tackle that is open only while the slide button finds a super slide possible; Apply performs
 * the slide, then the base's part.
 */
namespace Zavo;

public sealed class CrunchingTackle(SpecialAbilityDataObj data) : TackleAbility(data, 3, 0.5f)
{
    public override bool ConditionForUse(cPlayer player) =>
        base.ConditionForUse(player) && AnalogInputButtonSlideTackle.instance!.IsSuperSlidePossible(player);

    public override void Apply(cPlayer player, float initTime)
    {
        AnalogInputButtonSlideTackle.instance!.PerformSuperSlide();
        base.Apply(player, initTime);
    }
}
