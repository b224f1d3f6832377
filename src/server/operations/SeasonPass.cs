namespace Server;

public static class SeasonPass
{
    public const int TopLevel = 50;

    private const int BonusExperience = 50_000;

    /// <summary>Returns the levels gained. At the top the experience goes on growing.</summary>
    public static int AddExperience(Call call, int amount)
    {
        SeasonPassRecord pass = call.Account.SeasonPass;
        int before = pass.Level;
        pass.XP += amount;
        while (pass.Level < TopLevel && pass.XP >= call.World.SeasonPass[pass.Level + 1].Total)
            pass.Level++;
        return pass.Level - before;
    }

    public static void AddLevel(Call call)
    {
        SeasonPassRecord pass = call.Account.SeasonPass;
        if (pass.Level >= TopLevel)
            throw new Refusal("The season pass is at its top level.");
        AddExperience(call, call.World.SeasonPass[pass.Level + 1].Xp);
    }

    /// <summary>
    /// All that has been earned and could be claimed now; the bonuses are taken out of the pass by that. What the first level
    /// gives to everybody is nothing earned.
    /// </summary>
    public static IEnumerable<Reward> TakeWaiting(Call call)
    {
        SeasonPassRecord pass = call.Account.SeasonPass;
        if (pass.XP == 0)
            return [];
        PassLevel[] reached = [.. call.World.SeasonPass.Where(row => row.Level >= 1 && row.Level <= pass.Level)];
        List<Reward?> rewards = [.. reached.ExceptBy(pass.ClaimedFree, row => row.Level).Select(row => row.Free)];
        if (pass.IsPremium)
            rewards.AddRange(reached.ExceptBy(pass.ClaimedPrem, row => row.Level).Select(row => row.Premium));
        while (HasBonus(call, pass))
            rewards.Add(TakeBonus(call, pass));
        return rewards.OfType<Reward>();
    }

    public static object Claim(Call call)
    {
        SeasonPassRecord pass = call.Account.SeasonPass;
        if (call.Body.Flag("claimOverflow"))
            return ClaimBonus(call, pass);

        int level = call.Body.Number("level");
        bool premium = call.Body.Flag("claimPremium");
        if (level < 1 || level > pass.Level || premium && !pass.IsPremium)
            throw new Refusal("This reward is not reached yet.");
        PassLevel row = call.World.SeasonPass[level];
        Reward reward = (premium ? row.Premium : row.Free) ?? throw new Refusal("This level has no such reward.");
        List<int> claimed = premium ? pass.ClaimedPrem : pass.ClaimedFree;
        if (claimed.Contains(level))
            throw new Refusal("This reward has been claimed.");

        claimed.Add(level);
        return Claims.Give(call, reward);
    }

    /// <summary>Beyond the top level the gold pass trades experience for rewards drawn by chance.</summary>
    private static object ClaimBonus(Call call, SeasonPassRecord pass)
    {
        if (!HasBonus(call, pass))
            throw new Refusal("This reward is not reached yet.");

        return Claims.Give(call, TakeBonus(call, pass));
    }

    private static bool HasBonus(Call call, SeasonPassRecord pass) =>
        pass.IsPremium && pass.XP >= call.World.SeasonPass[TopLevel].Total + BonusExperience;

    private static Reward TakeBonus(Call call, SeasonPassRecord pass)
    {
        pass.XP -= BonusExperience;
        return call.World.Chance.GetItems(call.World.Rewards.Overflow, 1)[0];
    }
}
