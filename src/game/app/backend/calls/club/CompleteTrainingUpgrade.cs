/*
 * Adds one condition to the training facility upgrade: the account must be able to run it now, or
 * Validate throws.
 */
namespace Zavo;

public sealed class CompleteTrainingUpgrade(EventBase? postCallEvent)
    : TrainingFacilityUpgrade("CompleteTrainingUpgrade", postCallEvent)
{
    public override void Validate()
    {
        base.Validate();
        if (!ZavoController.Zavoaccount.CanRunTrainingFacilityUpgrade())
            throw new ServerCallException("Cannot upgrade at this time");
    }
}
