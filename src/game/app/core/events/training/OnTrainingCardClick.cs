namespace Zavo;

public sealed class OnTrainingCardClick(CardConstants.TrainingCardID id) : EventBase
{
    public CardConstants.TrainingCardID ID { get; set; } = id;
}
