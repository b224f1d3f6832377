/*
 * Passes the account's postMatchData on as an event and leaves the step's end to be reported
 * elsewhere.
 */
namespace Zavo;

public sealed class AddPostMatchPack : FlowStep
{
    public AddPostMatchPack() =>
        FlowAction = static _ => Events.Emit(new PostMatchDataEvent(ZavoController.Zavoaccount.postMatchData!));
}
