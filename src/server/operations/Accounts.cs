using System.Globalization;
using System.Text;
using Newtonsoft.Json.Linq;

namespace Server;

public static class Accounts
{
    private const int ShortestName = 3, LongestName = 18;
    private const int LineUpLength = 16;
    private const int LongestText = 100_000;

    /// <summary>Joins parts of an emoji, and letters in some scripts. No other of its kind has a place in a name.</summary>
    private const char Joiner = '\u200D';

    /// <summary>Each of them has a use beside others, but a name can't be made of them alone.</summary>
    private const string Invisible = "\u200D\u034F\u115F\u1160\u17B4\u17B5\u180B\u180C\u180D\u180F\u2800\u3164\uFE0E\uFE0F\uFFA0";

    /// <summary>The whole account and the configuration that goes with it.</summary>
    public static object Download(Call call)
    {
        call.Ledger.HasMissedSeasonEnd = false;
        call.Ledger.MovedObjectives.Clear();
        SeasonEnd.OfferWaitingReward(call);
        Squad.StickOwnedCards(call);
        Spotlight.Renew(call);
        return Configuration.For(call);
    }

    /// <summary>What the client can bring up to date without the whole account.</summary>
    public static object Part(Call call)
    {
        Account account = call.Account;
        var parts = new Dictionary<string, object>
        {
            ["Zavo_Training"] = account.Training, ["Zavo_Facility"] = account.Stadium,
        };
        if (call.Body.Flag("getAll"))
            return new { data = parts, updatedCurrency = account.Money };
        string name = call.Body.Text("dataName");
        if (!parts.TryGetValue(name, out object? part))
            throw new Refusal($"There is no \"{name}\" to fetch.", Refusal.NotFound);
        return new { data = new Dictionary<string, object> { [name] = part }, updatedCurrency = account.Money };
    }

    /// <summary>A new player names the club and dresses it.</summary>
    public static object FoundClub(Call call)
    {
        Account account = call.Account;
        Fields body = call.Body;
        Wear(call, body.Text("clubName"), body.Number("badgeID"), body.Number("kitID"), body.Number("bannerID"));
        account.Stadium.Name = CheckName(body.Text("stadiumName"));
        if (body.Flag("gdprAccepted"))
            account.GDPRAcceptedDate = call.Now;
        // They were put in order for another badge.
        call.Ledger.Opponents.Clear();
        return new
        {
            nextOpponent = Opponents.Show(call),
            updatedData = new
            {
                Zavo_Facility = new { account.Stadium.Name },
                Zavo_Club = new
                {
                    account.Club.Name,
                    account.Club.BadgeID,
                    account.Club.BannerID,
                    Kit = new { account.Club.Kit.HomeID },
                },
            },
        };
    }

    /// <summary>Where the client leads the player is its own affair; the server only remembers it.</summary>
    public static object SaveStage(Call call)
    {
        var stage = new GameStage
        {
            State = call.Body.Number("stageNumber"),
            StateStep = call.Body.Number("subStageNumber"),
            Data = call.Body.Has("stageObject") ? Json.ReadStrictly(call.Body.Text("stageObject", LongestText)) : null,
        };
        // A client that doesn't know of the season's end yet must not save over its recap.
        if (!call.Ledger.HasMissedSeasonEnd)
            call.Account.GameStage = stage;
        return new { updatedData = stage };
    }

    /// <summary>
    /// Club, tactics and stadium as far as they are the player's to choose. The next opponent dresses to suit the club.
    /// </summary>
    public static object SaveProfile(Call call)
    {
        if (Json.ReadStrictly(call.Body.Text("userprofile", LongestText)) is not JObject profile)
            throw new Refusal("The profile must be an object.", Refusal.Unreadable);
        var parts = new Fields(profile);
        if (profile.Count == 1 && parts.Has("Advert"))
            return Adverts.Reward(call, new Fields(parts.Record("Advert")));
        foreach (JProperty part in profile.Properties())
            switch (part.Name)
            {
                case "Zavo_Club":
                    var club = new Fields(parts.Record(part.Name));
                    int kit = new Fields(club.Record("Kit")).Number("HomeID");
                    Wear(call, club.Text("Name"), club.Number("BadgeID"), kit, club.Number("BannerID"));
                    break;
                case "Zavo_Tactics":
                    SaveTactics(call, parts.Record(part.Name));
                    break;
                case "Zavo_Facility":
                    call.Account.Stadium.Name = CheckName(new Fields(parts.Record(part.Name)).Text("Name"));
                    break;
                case "TargetedAds":
                    call.Account.TargetedAds = parts.Flag(part.Name);
                    break;
                default:
                    throw new Refusal($"\"{part.Name}\" is not the player's to change.");
            }
        return new { nextOpponent = Opponents.Show(call) };
    }

    public static object SaveConsent(Call call)
    {
        call.Account.GDPRRejectedDate = call.Body.Text("method") == "REVOKE_CONSENT" ? call.Now : 0;
        return new { };
    }

    private static void Wear(Call call, string name, int badge, int kit, int nameplate)
    {
        Account account = call.Account;
        if (!account.Badges.Contains(badge) || !account.Kits.Contains(kit) || !account.Nameplates.Contains(nameplate))
            throw new Refusal("You don't own what the club should wear.");
        account.Club.Name = CheckName(name);
        account.Club.BadgeID = badge;
        account.Club.BannerID = nameplate;
        account.Club.Kit.Wear(call.World.Kits.First(row => row.ID == kit));
    }

    private static string CheckName(string name)
    {
        name = name.Trim();
        if (name.Length > LongestName || name.Count(static letter => !Invisible.Contains(letter)) < ShortestName
            || name.Contains("  ") || name.EnumerateRunes().Any(IsUnfit))
            throw new Refusal($"A name has {ShortestName} to {LongestName} letters and no double spaces.");
        return name;
    }

    /// <summary>Some invisible letters turn the direction of the words around them, others break the line.</summary>
    private static bool IsUnfit(Rune letter) => letter.Value != Joiner && Rune.GetUnicodeCategory(letter) is
        UnicodeCategory.Control or UnicodeCategory.Format or UnicodeCategory.LineSeparator or UnicodeCategory.ParagraphSeparator;

    /// <summary>The client's line-up may name players who are gone; their slots become empty.</summary>
    private static void SaveTactics(Call call, JObject tactics)
    {
        TacticsForm.Check(tactics);
        var fields = new Fields(tactics);
        int[] lineUp = fields.Numbers("lineUp", LineUpLength);
        int formation = new Fields(fields.Record("inst")).Number("formationid");
        if (lineUp.Length != LineUpLength || !Positions.IsFormation(formation))
            throw new Refusal("These tactics can't be read.", Refusal.Unreadable);
        Account account = call.Account;
        HashSet<int> placed = [];
        account.Tactics = tactics;
        account.LineUp = [.. lineUp.Select(id => account.Cards.ContainsKey(id) && placed.Add(id) ? id : Account.EmptySlot)];
    }
}
