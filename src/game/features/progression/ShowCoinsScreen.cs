namespace Zavo;

public sealed class ShowCoinsScreen : EventBase;
