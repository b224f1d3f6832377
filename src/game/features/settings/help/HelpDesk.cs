using System.Text.RegularExpressions;

namespace Zavo;

/// <summary>
/// Stands where a help desk's service would. The conversation stays on this machine: an answer comes from the help centre, and
/// what that can't answer is noted for the user to pass on.
/// </summary>
public sealed class HelpDesk
{
    private const string ConversationFile = "support.json";
    private const int ShortestWord = 4, LongestConversation = 60;

    /// <summary>A word that more topics have says nothing about the question.</summary>
    private const int MostTopicsOfAWord = 2;

    public static readonly string[] Topics = ["controls", "league", "money", "cards", "training", "saving"];

    public sealed record Message(bool IsOwn, string Text);

    public List<Message> Conversation { get; private set; } = [];

    private static string FileName => Path.Combine(Application.DataFolder, ConversationFile);

    public async Task Initialise()
    {
        try
        {
            if (File.Exists(FileName))
                Conversation = FlowStep.Read<List<Message>>(await File.ReadAllTextAsync(FileName)) ?? [];
        }
        catch (Exception unreadable) when (unreadable is IOException or UnauthorizedAccessException)
        {
            Debug.LogWarning($"The conversation with the support can't be read: {unreadable.Message}");
        }
        if (Conversation.Count == 0)
            Conversation.Add(new Message(false, Translation.GetText("support-greeting")));
    }

    public void Send(string text)
    {
        Conversation.Add(new Message(true, text));
        Conversation.Add(new Message(false, AnswerTo(text) ?? Translation.GetText(
            LeaveFeedbackModal.Keep(text) ? "support-noted" : "feedback-not-kept")));
        Conversation.RemoveRange(0, Math.Max(0, Conversation.Count - LongestConversation));
        try
        {
            File.WriteAllText(FileName, JsonConvert.SerializeObject(Conversation));
        }
        catch (Exception unwritable) when (unwritable is IOException or UnauthorizedAccessException)
        {
            Debug.LogWarning($"The conversation with the support can't be kept: {unwritable.Message}");
        }
    }

    public static string AnswerOn(string topic) => InputDevice.WithKeys(Translation.GetText($"help-{topic}-answer"));

    /// <summary>That of the topic which shares most words with the question.</summary>
    private static string? AnswerTo(string question)
    {
        string[][] known = [.. Topics.Select(static topic =>
            WordsOf($"{Translation.GetText($"help-{topic}")} {AnswerOn(topic)}"))];
        int[] shared = new int[Topics.Length];
        foreach (string word in WordsOf(question))
        {
            int[] topics = [.. known.Index().Where(topic => topic.Item.Any(one => one.StartsWith(word) || word.Contains(one)))
                .Select(static topic => topic.Index)];
            foreach (int topic in topics.Length <= MostTopicsOfAWord ? topics : [])
                shared[topic]++;
        }
        int best = Array.IndexOf(shared, shared.Max());
        return shared[best] == 0 ? null : AnswerOn(Topics[best]);
    }

    /// <summary>Vowels above and below a letter belong to a word, as in Thai.</summary>
    private static string[] WordsOf(string text) =>
    [
        .. Regex.Matches(text.ToLowerInvariant(), @"[\p{L}\p{M}]+").Select(static word => word.Value).Where(IsTelling).Distinct(),
    ];

    private static bool IsTelling(string word) => word.Length >= ShortestWord;
}
