/*
 * Records an emotion shown by a player, optionally directed at another person, and restores both
 * from parsed data.
 */
namespace ME;

public sealed class EmotionMEEvent : MEEvent
{
    public enum EmotionType
    {
        Anger = 0, Disappointment = 1, Disgust = 2, Frustration = 3, Happiness = 4, Relief = 5, Sadness = 6, Surprise = 7,
        Denial = 8,
    }

    public MEEmotion Emotion { get; }
    public Person? Target { get; }

    public EmotionMEEvent(float startTime, Player subject, MEEmotion emotion, Person? target)
        : base(startTime, MEEventType.Emotion, subject, null)
    {
        Emotion = emotion;
        Target = target;
        MatchEventData recorded = Record();
        // Stored as a number, so renumbering MEEmotion changes the meaning of events already
        // recorded.
        recorded.AddData("emotion", (int)emotion);
        if (target != null)
            recorded.AddData("target", target.Id.GetIDVal());
    }

    public EmotionMEEvent(ParsedMatchEventData data) : base(data)
    {
        // The key is written only when there was a target, so it is checked first; without it
        // Target stays null.
        if (data.data.ContainsKey("target"))
            Target = data.Person("target");
        Emotion = (MEEmotion)data.Read<int>("emotion");
    }
}
