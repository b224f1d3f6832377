using System.Text.RegularExpressions;

namespace Zavo;

/// <summary>
/// Stands where a help desk's service would. The conversation stays on this machine: every message is noted for the user
/// to pass on, and answered from the help centre where that can.
/// </summary>
public sealed class HelpDesk
{
    private const string ConversationFile = "support.json";
    private const int ShortestWord = 4, LongestConversation = 60;

    /// <summary>A word that more topics have says nothing about the question.</summary>
    private const int MostTopicsOfAWord = 2;

    public static readonly string[] Topics = ["controls", "league", "money", "cards", "training", "saving"];

    /// <param name="Topic">The help centre's question to which the text is the answer.</param>
    /// <param name="Note">What became of the user's message.</param>
    public sealed record Message(bool IsOwn, string Text, string? Topic = null, string? Note = null);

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
        Conversation.Add(AnswerTo(text, isKept: LeaveFeedbackModal.Keep(text)));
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

    public static string AnswerOn(string topic) => InputDevice.WithKeys(Translation.GetText(
        topic == "saving" && SignInService.Instance.BuiltIn == null
            ? "help-saving-answer-elsewhere"
            : $"help-{topic}-answer"));

    /// <summary>The help centre may have understood something else, so its own question is shown too.</summary>
    private static Message AnswerTo(string text, bool isKept)
    {
        if ((TopicOf(text) ?? TopicAsked(text)) is not { } topic)
            return new Message(false, Translation.GetText(isKept ? "support-noted" : "feedback-not-kept"));
        string note = Translation.GetText(isKept ? "support-noted-too" : "feedback-not-kept");
        return new Message(false, AnswerOn(topic), Translation.GetText($"help-{topic}"), note);
    }

    /// <summary>
    /// Many type without accents. They are understood where they ask just what the help centre does; else an accent may make
    /// another word.
    /// </summary>
    private static string? TopicAsked(string question)
    {
        string typed = Helpers.GetSearchedText(question);
        return Array.Find(Topics, topic => WordsOf(Translation.GetText($"help-{topic}")) is { Length: > 1 } asked
            && Array.TrueForAll(asked, word => typed.Contains(Helpers.GetSearchedText(word))));
    }

    /// <summary>The one which shares most words with the question, in what it asks itself or else in its answer.</summary>
    private static string? TopicOf(string question)
    {
        string[][] asked = [.. Topics.Select(static topic => WordsOf(Translation.GetText($"help-{topic}")))];
        string[][] known = [.. Topics.Select((topic, index) => (string[])[.. asked[index], .. WordsOf(AnswerOn(topic))])];
        // Inside a longer word it may mean something else, as "play" in "players". But Thai is typed without blanks.
        (int[] Asking, int[] Naming)[] words =
        [
            .. from word in WordsOf(question)
            let naming = Having(known, one => one.StartsWith(word, StringComparison.Ordinal) || word.Contains(one))
            where naming.Length > 0
            select (
                Having(asked, one => one.StartsWith(word, StringComparison.Ordinal) || word[0] >= 'ก' && word.Contains(one)),
                naming),
        ];
        // "How" begins any question, so it only decides where nothing else is known.
        if (Array.Exists(words, static word => word.Asking.Length <= 1))
            words = [.. words.Where(static word => word.Asking.Length <= 1)];
        float[] shared = new float[Topics.Length];
        foreach ((int[] asking, int[] naming) in words)
        {
            int[] topics = asking.Length > 0 ? asking : naming.Length <= MostTopicsOfAWord ? naming : [];
            foreach (int topic in topics)
                shared[topic] += 1f / naming.Length;
        }
        int best = Array.IndexOf(shared, shared.Max());
        return shared[best] == 0 ? null : Topics[best];
    }

    /// <summary>The places of the topics that have such a word.</summary>
    private static int[] Having(string[][] topics, Predicate<string> isMeant) =>
        [.. topics.Index().Where(topic => Array.Exists(topic.Item, isMeant)).Select(static topic => topic.Index)];

    /// <summary>Vowels above and below a letter belong to a word, as in Thai.</summary>
    private static string[] WordsOf(string text) =>
    [
        .. Regex.Matches(Writing.Culture.TextInfo.ToLower(text), @"[\p{L}\p{M}]+")
            .Select(static word => word.Value).Where(IsTelling).Distinct(),
    ];

    private static bool IsTelling(string word) => word.Length >= ShortestWord;
}
