using Newtonsoft.Json.Linq;

namespace Server;

public static class Packs
{
    private const int PreOrderPack = 2001;

    public static object Open(Call call)
    {
        string key = call.Body.Text("packID");
        if (call.Account.Packs.GetValueOrDefault(key) < 1 || call.World.PackOf(key) is not { } pack)
            throw new Refusal("You don't own this pack.");
        Squad.RefuseWhenFull(call);

        call.Account.Packs[key]--;
        var haul = new Haul(call);
        haul.Open(pack);
        return haul.Reply();
    }

    public static object Buy(Call call)
    {
        int id = call.Body.Number("packID");
        Pack pack = call.World.Packs.FirstOrDefault(pack => pack.ID == id) ?? throw new Refusal("This pack is not sold.");
        List<int>[] owned = [call.Account.Kits, call.Account.Badges, call.Account.Nameplates];
        if (pack.Cosmetics.Any(sure => owned[sure.Type].Contains(sure.ID)))
            throw new Refusal("You own this already.");

        Squad.RefuseWhenFull(call);

        (Announcements offers, DateTime now) = (call.World.Announcements, call.Calendar.Now);
        Shop.Pay(call, offers.PackPrice(pack.Credits, now), offers.PackPrice(pack.Cash, now));
        var haul = new Haul(call);
        haul.Open(pack);
        return haul.Reply();
    }

    /// <summary>A client whose clock runs ahead is told the right time instead.</summary>
    public static object OpenFree(Call call)
    {
        Account account = call.Account;
        if (account.FreePackNextAvailable > call.Now)
            return new
            {
                OutOfSync = new { updatedTimer = account.FreePackNextAvailable, Message = "Free pack not yet available" },
            };
        Squad.RefuseWhenFull(call);

        account.FreePackNextAvailable = call.After(TimeSpan.FromHours(call.Rules.FreePackHours));
        var haul = new Haul(call);
        haul.Open(call.World.Packs[0]);
        JObject reply = haul.Reply();
        reply["updatedData"]!["FreePackNextAvailable"] = account.FreePackNextAvailable;
        return reply;
    }

    /// <summary>Both the last-chance pack and the pre-order gift come this way; only the gift is given here.</summary>
    public static object OpenLastChance(Call call)
    {
        bool isPreOrder = call.Body.Has("packid") && call.Body.Number("packid") == PreOrderPack;
        if (!isPreOrder)
            throw new Refusal("There is no last-chance pack.");
        if (call.World.Announcements.PreOrder is not { } gift || call.Account.PreOrderRewardClaimed)
            throw new Refusal("There is no pre-order reward.");

        call.Account.PreOrderRewardClaimed = true;
        AddUnopened(call, gift.Pack, "Match");
        var haul = new Haul(call);
        haul.AddCash(gift.Cash);
        return haul.Reply();
    }

    public static string AddUnopened(Call call, Reward reward, string source)
    {
        string key = call.World.Pack(reward.Name)!.Key(source);
        call.Account.Packs[key] = call.Account.Packs.GetValueOrDefault(key) + 1;
        return key;
    }
}
