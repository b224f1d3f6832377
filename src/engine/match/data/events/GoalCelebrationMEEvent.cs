/*
 * Records a player's goal celebration and whether he is only in the background of it.
 */
namespace ME;

public sealed class GoalCelebrationMEEvent : MEEvent
{
    public bool IsBackground;

    public GoalCelebrationMEEvent(float startTime, Player subject, MEBallData? ball, bool isBackgroundPlayer)
        : base(startTime, MEEventType.GoalCelebration, subject, ball)
    {
        IsBackground = isBackgroundPlayer;
        // The key is "background", and the parsed constructor must read it by that name.
        Record().AddData("background", isBackgroundPlayer);
    }

    public GoalCelebrationMEEvent(ParsedMatchEventData data) : base(data) => IsBackground = data.Read<bool>("background");
}
