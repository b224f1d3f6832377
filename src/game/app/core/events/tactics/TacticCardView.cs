namespace Zavo;

public sealed class TacticCardView(TacticsConstants.TacticsCardView view) : EventBase
{
    public readonly TacticsConstants.TacticsCardView View = view;
}
