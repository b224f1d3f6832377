namespace Zavo;

public sealed record CardTypeInfo(int MaxSlots, bool CanTrain);
