using System.Security.Cryptography;

namespace Server;

/// <summary>Groups of friends: the players who keep their accounts on this server, and some clubs of the world.</summary>
public static class Groups
{
    // No letters that are read for one another when a code is passed on.
    private const string CodeLetters = "ABCDEFGHJKMNPQRSTUVWXYZ23456789";
    private const int CodeLength = 8;
    private const int MostMembers = 50;

    public static object Create(Call call)
    {
        if (call.Account.GroupID != "")
            throw new Refusal("You are in a group already.");
        call.SpendCash(call.Rules.GroupCash);
        var group = new Group(RandomNumberGenerator.GetString(CodeLetters, CodeLength), [call.User], [call.User]);
        call.Store.Save(group);
        call.Account.GroupID = group.ID;
        return new { data = new { Group = new { Group = Show(call, group) }, updatedCurrency = call.Account.Money } };
    }

    public static object Get(Call call) => new { data = new { Group = Show(call, Find(call, call.Body.Text("groupId"))) } };

    public static object Join(Call call)
    {
        Group group = Find(call, call.Body.Text("groupId").Trim().ToUpperInvariant());
        if (call.Account.GroupID != "" && call.Account.GroupID != group.ID)
            throw new Refusal("You are in a group already.");
        if (!group.Members.Contains(call.User))
        {
            if (group.Members.Count >= MostMembers)
                throw new Refusal("This group is full.");
            group.Members.Add(call.User);
            call.Store.Save(group);
        }
        call.Account.GroupID = group.ID;
        return ShowChanged(call, group);
    }

    /// <summary>A group without an admin gets its oldest member as one; without members it ends.</summary>
    public static object Leave(Call call)
    {
        if (call.Store.Group(call.Account.GroupID) is { } group)
            Remove(call.Store, group, call.User);
        call.Account.GroupID = "";
        return new { };
    }

    public static object RemoveMember(Call call)
    {
        Group group = Find(call, call.Account.GroupID);
        string member = call.Body.Text("memberUID");
        if (!group.Admins.Contains(call.User) || member == call.User || !group.Members.Contains(member))
            throw new Refusal("You can't remove this member.");

        Remove(call.Store, group, member);
        if (call.Store.Read(member) is var (account, ledger))
        {
            account.GroupID = "";
            call.Store.Save(member, account, ledger);
        }
        return ShowChanged(call, group);
    }

    public static void Remove(Store store, Group group, string member)
    {
        group.Members.Remove(member);
        group.Admins.Remove(member);
        if (group.Members.Count == 0)
        {
            store.Remove(group);
            return;
        }
        if (group.Admins.Count == 0)
            group.Admins.Add(group.Members[0]);
        store.Save(group);
    }

    private static Group Find(Call call, string id) =>
        call.Store.Group(id) ?? OfTheWorld(call.World, id) ?? throw new Refusal("There is no such group.", Refusal.NotFound);

    /// <summary>It is stored with the first player who joins.</summary>
    private static Group? OfTheWorld(World world, string code) =>
        world.OpenGroups.FirstOrDefault(open => open.Code == code)?.Clubs.Select(id => world.Clubs[id - 1].Uid)
            .ToList() is { } clubs
            ? new Group(code, [clubs[0]], clubs)
            : null;

    private static object ShowChanged(Call call, Group group) => new { data = new { Group = new { Group = Show(call, group) } } };

    private static object Show(Call call, Group group) => new
    {
        GroupID = group.ID,
        group.Admins,
        Users = group.Members.Select(member => ShowMember(call, member, group.Admins.Contains(member))),
    };

    private static object ShowMember(Call call, string UID, bool IsAdmin)
    {
        Account account = call.World.Clubs.FirstOrDefault(club => club.Uid == UID) is { } rival
            ? Rivals.AccountOf(call, rival)
            : call.AccountOf(UID);
        // Who stays away keeps the last season's results until he comes back.
        SeasonResults season = account.SeasonNumber < call.Calendar.MinorSeason ? new SeasonResults() : account.Season;
        Card scorer = account.Cards.Values.MaxBy(card => card.GoalsScored)!;
        return new
        {
            UID,
            ClubName = account.Club.Name,
            account.Club.BadgeID,
            NameplateID = account.Club.BannerID,
            KitID = account.Club.Kit.HomeID,
            account.DivisionHistory,
            // Beside the goals of all time.
            SeasonalData = new SeasonResults
            {
                Wins = account.Club.TotalWins, Draws = account.Club.TotalDraws, Losses = account.Club.TotalLosses,
            },
            account.Division.DivisionID,
            GoalsScored = account.Club.TotalGoals,
            TopScorer = new { scorer.GoalsScored, PlayerData = call.World.Footballer(scorer.PlayerID) },
            TotalPoints = 3 * season.Wins + season.Draws,
            IsAdmin,
        };
    }
}
