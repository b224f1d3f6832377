namespace Zavo;

public sealed class OnPlayerExchangeTypeSelected(PlayerExchangeRequirementsInfo requirements) : EventBase
{
    public readonly PlayerExchangeRequirementsInfo requirements = requirements;
}
