using ME;

namespace VisualEngine;

/// <summary>From a person of the match to his figure.</summary>
public sealed class PlayerVisualStore
{
    private static PlayerVisualStore? s_instance;

    public PlayerVisuals? physioVisual;

    private readonly Dictionary<Person, PlayerVisuals> playerVisuals = [];

    public static PlayerVisualStore Instance => s_instance ??= new PlayerVisualStore();

    public static void SetPlayerVisuals(Person person, PlayerVisuals visuals)
    {
        person.PlayerObject = visuals.playerObject;
        Instance.playerVisuals[person] = visuals;
    }

    public static PlayerVisuals? GetPlayerVisuals(EntityId id)
    {
        foreach ((Person person, PlayerVisuals visuals) in Instance.playerVisuals)
        {
            if (person.Id.Equals(id))
                return visuals;
        }
        return null;
    }

    public static SceneObject? GetBallTransform() => MatchdayData.Instance.GetMatchBallTransformHandler.Execute();

    public static void Cleanup() => s_instance = null;
}
