using Newtonsoft.Json.Linq;

namespace Server;

/// <summary>A season's steps, taken in their order. A free one is claimed; one with a price is bought in the shop.</summary>
public static class RewardLadder
{
    private const int FirstProduct = 40_000;

    public static int ProductID(int step) => FirstProduct + step;

    public static string ProductKey(int step) => $"ladder_{step}";

    public static bool Sells(World world, int productID) =>
        world.Rewards.Ladder.ElementAtOrDefault(productID - FirstProduct)?.Credits != null;

    public static IEnumerable<object> Steps(Call call) => call.World.Rewards.Ladder.Select((step, index) => new
    {
        FreeReward = step.Credits == null ? Shapes.Of(step.Reward, call) : null,
        PaidReward = step.Credits == null ? "" : ProductKey(index),
    });

    public static object Claim(Call call)
    {
        Rewards.LadderStep step = Next(call, call.Body.Number("rewardIndex"));
        return step.Credits == null ? Take(call, step) : throw new Refusal("This step has a price.");
    }

    public static object Buy(Call call)
    {
        Rewards.LadderStep step = Next(call, call.Body.Number("productID") - FirstProduct);
        Shop.Pay(call, step.Credits, cash: null);
        return Take(call, step);
    }

    private static Rewards.LadderStep Next(Call call, int index) =>
        index == call.Account.RewardLadderIndex + 1 && index < call.World.Rewards.Ladder.Length
            ? call.World.Rewards.Ladder[index]
            : throw new Refusal("This is not the next step.");

    private static JObject Take(Call call, Rewards.LadderStep step)
    {
        JObject reply = Claims.Give(call, step.Reward);
        reply["updatedData"]!["RewardLadderIndex"] = ++call.Account.RewardLadderIndex;
        return reply;
    }
}
