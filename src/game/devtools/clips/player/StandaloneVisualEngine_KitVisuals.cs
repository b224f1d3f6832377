/*
 * Holds the kit materials of both sides and passes them to a figure's material through TakeFrom.
 * PopulateKits has to run before AssignMaterial, because the lookup by team throws while MatchKits
 * is empty.
 */
namespace VisualEngine.StandalonePlayer;

/// <summary>What the two sides of a replayed clip wear.</summary>
[OutlivesMatch]
public static class StandaloneVisualEngine_KitVisuals
{
    public static Dictionary<TeamID, StandaloneVETeamData> MatchKits { get; private set; } = [];

    /// <summary>
    /// Builds a new dictionary each time, so no kit of an earlier call remains.
    /// </summary>
    public static void PopulateKits(Material homeKit, Material awayKit, Material homeKeeper, Material awayKeeper) =>
        MatchKits = new() { [TeamID.HOME] = new(homeKit, homeKeeper), [TeamID.AWAY] = new(awayKit, awayKeeper) };

    public static void AssignMaterial(DelegateStructs.PlayerMaterialAssignment toAssign) =>
        AssignMaterial(toAssign.Team, (Material)toAssign.Material, isKeeper: false);

    public static void AssignMaterial(TeamID team, Material material, bool isKeeper) =>
        material.TakeFrom(isKeeper ? MatchKits[team].KeeperMaterial : MatchKits[team].KitMaterial);
}
