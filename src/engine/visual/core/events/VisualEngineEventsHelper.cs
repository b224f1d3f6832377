/*
 * Builds the subjects and balls that action events carry, and tells whether playback is fast. The
 * overloads for a player and a person both end in the last one, which only fills the object.
 */
using ME;

namespace VisualEngine;

public static class VisualEngineEventsHelper
{
    /// <summary>
    /// The halves are written out (104 / 2 = 52, 78 / 2 = 39), so change each pair together.
    /// </summary>
    public const float k_PitchLength = 104;
    public const float k_PitchHalfLength = 52;
    public const float k_PitchWidth = 78;
    public const float k_PitchHalfWidth = 39;

    public static ActionEventSubject CreateActionEventSubject(Player player)
    {
        TeamID side = player.Team.HomeAway;
        ActionEventSubject subject =
            CreateActionEventSubject(player, side == TeamID.HOME, player.PreferredFoot, goalKeeper: false);
        // The overload for a person leaves -1 here, so the real number, made from side and shirt,
        // has to be set afterwards.
        subject.Properties.PlayerID = EventModifiersUtility.GetPlayerID((int)side, player.PlayerNum);
        return subject;
    }

    public static ActionEventSubject CreateActionEventSubject(Person person, bool homeTeam, bool leftFooted, bool goalKeeper)
    {
        // PlayerID stays -1 for whoever is not a player, such as a referee.
        var properties = new ActionEventSubjectProperties
        {
            PlayerID = -1,
            HomeTeam = homeTeam,
            IsLeftFooted = leftFooted,
            IsGoalKeeper = goalKeeper,
            PlayerNum = person.GetPlayerNum(),
        };
        // Registering a person's visuals gives him his object.
        return CreateActionEventSubject(person.PlayerObject, properties, person.Id);
    }

    public static ActionEventSubject CreateActionEventSubject(
        SceneObject? transform, ActionEventSubjectProperties properties, EntityId entityId) =>
        new() { Visual = transform, Properties = properties, EntityID = entityId };

    /// <summary>
    /// The positions span the flight from startTime to endTime, but only the entry has a velocity.
    /// </summary>
    public static ActionEventBall CreateBall(Ball ball, float startTime, float endTime) => new()
    {
        Visual = PlayerVisualStore.GetBallTransform(),
        EntryPosition = ball.GetPosition(startTime).ToScreen(useHeight: true),
        ExitPosition = ball.GetPosition(endTime).ToScreen(useHeight: true),
        EntryVelocity = ball.GetVelocity(startTime).ToScreen(useHeight: true),
    };

    /// <summary>
    /// While the standalone player runs, the first test fails and MatchdayData is not touched.
    /// </summary>
    public static bool IsHighSpeedPlayback() =>
        !VisualEngineStandalonePlayer.IsPlaying
        && MatchdayData.instance.GetSpeedLevelHandler.Execute() >= 1
        && !MatchdayData.instance.IsInHightlightHandler.Execute();
}
