namespace Zavo;

public sealed class SuperSprint(SpecialAbilityDataObj data) : RunningAbility(data, new Colour(0, 0, 1), 6)
{
    public override void Apply(cPlayer player, float initTime)
    {
        Joystick.SetSuperSprint(player, initTime);
        base.Apply(player, initTime);
    }

    public override void OnTermination(cPlayer player)
    {
        base.OnTermination(player);
        Joystick.DisableSuperSprint();
    }
}
