namespace Zavo;

public sealed class AnalogInputButtonTackle() : TackleButton(Type.Tackle)
{
    public static AnalogInputButtonTackle? instance => Find<AnalogInputButtonTackle>();

    public static bool IsHoldingTackle => instance?.IsHeld == true;

    public static bool CanTackle => instance?.IsTackling == true;

    protected override bool TakesHeldKey => true;

    public static bool CanPlayerTackle() => CanTackle && Match.engineStateVal == engineStates.PLAYER_IN_CONTROL;

    public bool IsSuperTacklePossible(cPlayer? player) => IsSuperPossible(player);

    public void PerfromSuperTackle()
    {
        ModularMatchSections.isSuperTackle = true;
        PerformSuper();
    }
}
