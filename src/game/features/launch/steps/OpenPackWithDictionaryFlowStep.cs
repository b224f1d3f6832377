/*
 * Opens the pack scene with the players handed on by the flow; when the data holds none, it ends
 * the checkpoint instead.
 */
namespace Zavo;

/// <summary>Ends when the players of the season's reward are collected.</summary>
public sealed class OpenPackWithDictionaryFlowStep : FlowStep
{
    public OpenPackWithDictionaryFlowStep() => FlowAction = static data =>
    {
        if (Read<OrderedDictionary<int, Player>>(data) is not { Count: > 0 } players)
        {
            EndCheckpoint();
            return;
        }
        // Without a recorded pack name the scene is given "Initial".
        string reached = CustomerDataController.Instance.seasonEndData?.SeasonalEndData?.RewardedPack ?? "";
        ResourceController.LoadPackOpeningSceneWithPlayers(players, reached.Length > 0 ? reached : "Initial", "");
    };
}
