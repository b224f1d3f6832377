namespace Zavo;

public sealed class PostStartTraining : EventBase;
