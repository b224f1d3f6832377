/*
 * Adds two things to the training facility upgrade: Validate also requires enough credits for the
 * given cost, and the request is marked as an instant finish.
 */
namespace Zavo;

/// <summary>Finishes at once, for credits.</summary>
public sealed class BuyCompeleteTrainingUpgrade(long creditsCost, EventBase? postCallEvent)
    : TrainingFacilityUpgrade("BuyCompeleteTrainingUpgrade", postCallEvent)
{
    public override void Validate()
    {
        base.Validate();
        if (!Validator.ValidateUserCredits(creditsCost, false))
            throw new ServerCallException("Insufficient funds");
    }

    public override void SetupServerCall()
    {
        postData["instantfinish"] = true;
        base.SetupServerCall();
    }
}
