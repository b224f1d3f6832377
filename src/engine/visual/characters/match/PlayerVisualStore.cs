/*
 * Finds the figure that belongs to a person of the engine, and keeps the squads and officials made
 * beforehand. The static lookups forward to Instance, which creates the store on first use. A
 * person has to be registered with setPlayerVisuals before he can be found by id, whereas a lookup
 * by Person makes an empty entry for a stranger. OnUpdate keeps the officials and flags in step
 * with the match, and Cleanup drops the store so that the next use starts empty.
 */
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

    public static void SetPlayerVisuals(Person person, PlayerVisuals visuals) => Instance.setPlayerVisuals(person, visuals);
    public static PlayerVisuals GetPlayerVisuals(Person player) => Instance.getPlayerVisuals(player);
    public static PlayerVisuals? GetPlayerVisuals(EntityId id) => Instance.getPlayerVisuals(id);
    public static PlayerVisuals? GetPlayerVisuals(uint id) => Instance.getPlayerVisuals(id);
    public static SceneObject GetPlayersTransform(Person player) => Instance.getPlayersTransform(player);
    public static SceneObject? GetBallTransform() => Instance.getBallTransform();

    public static AnimatorStateInfo GetCurrentAnimatorStateInfo(Person person, int layer) =>
        Instance.getCurrentAnimatorStateInfo(person, layer);

    public static AnimatorStateInfo GetCurrentAnimatorStateInfo(PlayerVisuals visuals, int layer) =>
        Instance.getCurrentAnimatorStateInfo(visuals, layer);

    public static Person? getPlayerFromVisuals(EntityId toFind) => Instance.Find(toFind);

    public static void Cleanup()
    {
        // Goes through the field and not Instance, so that no store is created just to be cleared.
        // Clearing also empties the dictionary for anyone who still holds it.
        s_instance?.playerVisuals.Clear();
        s_instance = null;
    }

    /// <summary>
    /// Links both ways: the person gets his object and the dictionary his figure. A second call for
    /// the same person replaces the first.
    /// </summary>
    public void setPlayerVisuals(Person person, PlayerVisuals visuals) =>
        (person.PlayerObject, playerVisuals[person]) = (visuals.playerObject, visuals);

    /// <summary>Somebody who has no figure is given an empty object, which stays his.</summary>
    public PlayerVisuals getPlayerVisuals(Person player)
    {
        // A miss adds an entry, so calling this for an unregistered person while looping over
        // PlayerVisuals makes the loop throw. The new entry has only its playerObjectTransform;
        // playerObject and animationPlayerNode stay null.
        if (!playerVisuals.TryGetValue(player, out PlayerVisuals? visuals))
            playerVisuals[player] = visuals = new PlayerVisuals { playerObjectTransform = new SceneObject() };
        return visuals;
    }

    /// <summary>
    /// An unknown id gives null and adds nothing, unlike the lookup by Person.
    /// </summary>
    public PlayerVisuals? getPlayerVisuals(EntityId id) => Find(id) is { } person ? playerVisuals[person] : null;

    public PlayerVisuals? getPlayerVisuals(uint id) => getPlayerVisuals(new EntityId(id));

    /// <summary>
    /// Throws KeyNotFoundException for a person who isn't registered.
    /// </summary>
    public SceneObject getPlayersTransform(Person player) => playerVisuals[player].playerObject;

    public SceneObject? getBallTransform() => MatchdayData.instance.GetMatchBallTransformHandler.Execute();

    public AnimatorStateInfo getCurrentAnimatorStateInfo(Person person, int layer) =>
        getCurrentAnimatorStateInfo(playerVisuals[person], layer);

    public AnimatorStateInfo getCurrentAnimatorStateInfo(PlayerVisuals visuals, int layer) =>
        visuals.animationPlayerNode.PlayableGraphController.GetCurrentAnimatorStateInfo(layer);

    /// <summary>
    /// GenerateVisuals must have run before, since the referee and linesmen have no figures until
    /// then.
    /// </summary>
    public void OnUpdate(float time)
    {
        UpdateRefAndLinesmmenVisibility();
        // One check serves both cloths, because GiveFlag makes them from the same template. They
        // are switched off in fast mode.
        if (linesman1Cloth != null)
            linesman1Cloth.Enabled = linesman2Cloth!.Enabled = !MatchdayData.instance.IsInFastModeHandler.Execute();
    }

    private Person? Find(EntityId id)
    {
        // The dictionary is keyed by Person, so an id takes a walk through the keys, and the cost
        // grows with the people registered.
        foreach (Person person in playerVisuals.Keys)
        {
            if (person.Id.Equals(id))
                return person;
        }
        return null;
    }

    private void UpdateRefAndLinesmmenVisibility()
    {
        // Asked anew on each update, so the three follow the players' visibility; medic and physio
        // aren't switched here.
        bool areVisible = MatchdayData.instance.ArePlayersVisibleHandler.Execute();
        refVisual.playerObject.SetActive(areVisible);
        linesman1Visual.playerObject.SetActive(areVisible);
        linesman2Visual.playerObject.SetActive(areVisible);
    }
}
