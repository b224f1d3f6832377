/*
 * Pairs the outfield kit material of one side with its keeper's.
 */
namespace VisualEngine.StandalonePlayer;

public sealed record StandaloneVETeamData(Material KitMaterial, Material KeeperMaterial);
