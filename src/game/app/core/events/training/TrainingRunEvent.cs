namespace Zavo;

public sealed class TrainingRunEvent : EventBase;
