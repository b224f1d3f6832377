using Newtonsoft.Json;

namespace Server;

/// <summary>
/// A reward as the world's files write it: "cash 500", "credits 20", "xp 2500", "value 100", "kit 12",
/// "pack Gold", "card Blue" for a random card of a colour, "player SeasonPass" for a named one.
/// </summary>
[JsonConverter(typeof(RewardReader))]
public sealed record Reward(RewardKind Kind, int Amount, string Name)
{
    public static Reward Read(string text)
    {
        string[] words = text.Split(' ');
        if (words.Length == 2 && Enum.TryParse(words[0], ignoreCase: true, out RewardKind kind))
        {
            if (kind is RewardKind.Pack or RewardKind.Card or RewardKind.Player)
                return new Reward(kind, 1, words[1]);
            if (int.TryParse(words[1], out int amount) && amount > 0)
                return new Reward(kind, amount, "");
        }
        throw new JsonSerializationException($"\"{text}\" is no reward; write for example \"cash 500\" or \"pack Gold\".");
    }

    public CardType CardType => Enum.Parse<CardType>(Name);

    private sealed class RewardReader : JsonConverter<Reward>
    {
        public override bool CanWrite => false;

        public override Reward ReadJson(JsonReader reader, Type type, Reward? before, bool hasBefore, JsonSerializer _) =>
            Read((string?)reader.Value ?? "");

        public override void WriteJson(JsonWriter writer, Reward? value, JsonSerializer _) => throw new NotSupportedException();
    }
}

/// <summary>The kinds of rewards; the numbers are those the client knows.</summary>
public enum RewardKind
{
    Cash = 0, Credits = 1, Pack = 2, Player = 5, Card = 6, Kit = 7, Value = 8, XP = 9,
}

/// <summary>The lists of rewards.json.</summary>
public sealed record Rewards(
    Reward[] DailyLogin, Reward[][] Leaderboard, Rewards.LadderStep[] Ladder, Reward[] Overflow,
    Rewards.SeasonEndTier[] SeasonEnd)
{
    /// <summary>A step with a price is sold as a product.</summary>
    public sealed record LadderStep(Reward Reward, int? Credits);

    /// <summary>Each pick offers a few cards of its colour, of which the player keeps one.</summary>
    public sealed record SeasonEndTier(string Name, long ClubValue, string Pack, int Cash, CardType[] Picks);
}
