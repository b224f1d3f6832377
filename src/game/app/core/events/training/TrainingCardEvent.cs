namespace Zavo;

public sealed class TrainingCardEvent(Dictionary<int, int> packContents) : EventBase
{
    public Dictionary<int, int> PackContents { get; set; } = packContents;
}
