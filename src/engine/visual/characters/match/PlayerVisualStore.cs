using Assets.Character;
using ME;

namespace VisualEngine;

/// <summary>
/// The one registry from the engine's persons to their figures. These are made once, hidden, and only shown later.
/// </summary>
public sealed partial class PlayerVisualStore
{
    public const int NUM_PLAYERS = 16;

    internal static PlayerVisualStore? s_instance;

    /// <summary>By place in the squad, from 0.</summary>
    public readonly PlayerVisuals[] TempTeamHome = new PlayerVisuals[NUM_PLAYERS], TempTeamAway = new PlayerVisuals[NUM_PLAYERS];
    public PlayerVisuals refVisual = null!, linesman1Visual = null!, linesman2Visual = null!;
    public PlayerVisuals physioVisual = null!, medicVisual = null!;

    private readonly Dictionary<Person, PlayerVisuals> playerVisuals = [];
    private Cloth? linesman1Cloth, linesman2Cloth;

    public static PlayerVisualStore Instance => s_instance ??= new PlayerVisualStore();

    public static Dictionary<Person, PlayerVisuals> PlayerVisuals => Instance.playerVisuals;

    public static void SetPlayerVisuals(Person person, PlayerVisuals visuals) =>
        (person.PlayerObject, PlayerVisuals[person]) = (visuals.playerObject, visuals);

    /// <summary>Somebody who has no figure is given an empty object, which stays his.</summary>
    public static PlayerVisuals GetPlayerVisuals(Person player)
    {
        if (!PlayerVisuals.TryGetValue(player, out PlayerVisuals? visuals))
            PlayerVisuals[player] = visuals = new PlayerVisuals { playerObjectTransform = new SceneObject() };
        return visuals;
    }

    public static PlayerVisuals? GetPlayerVisuals(EntityId id) =>
        getPlayerFromVisuals(id) is { } person ? PlayerVisuals[person] : null;

    public static PlayerVisuals? GetPlayerVisuals(uint id) => GetPlayerVisuals(new EntityId(id));

    public static Person? getPlayerFromVisuals(EntityId toFind)
    {
        foreach (Person person in PlayerVisuals.Keys)
        {
            if (person.Id.Equals(toFind))
                return person;
        }
        return null;
    }

    public static SceneObject GetPlayersTransform(Person player) => PlayerVisuals[player].playerObject;

    public static SceneObject? GetBallTransform() => MatchdayData.Instance.GetMatchBallTransformHandler.Execute();

    public static void Cleanup()
    {
        s_instance?.playerVisuals.Clear();
        s_instance = null;
    }

    public void OnUpdate(float time)
    {
        UpdateRefAndLinesmmenVisibility();
        if (linesman1Cloth != null)
            linesman1Cloth.Enabled = linesman2Cloth!.Enabled = !MatchdayData.Instance.IsInFastModeHandler.Execute();
    }

    private void UpdateRefAndLinesmmenVisibility()
    {
        bool areVisible = MatchdayData.Instance.ArePlayersVisibleHandler.Execute();
        refVisual.playerObject.SetActive(areVisible);
        linesman1Visual.playerObject.SetActive(areVisible);
        linesman2Visual.playerObject.SetActive(areVisible);
    }
}
