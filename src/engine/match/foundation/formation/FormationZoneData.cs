using static ME.FormationData;

namespace ME;

/// <summary>Where a role roams around its place, as triangle strips. The lists are shared and must not be changed.</summary>
public static partial class FormationZoneData
{
    public static List<Vector2> GetAttackingRoleFormationZone(PlayerRoles role) => role switch
    {
        PlayerRoles.KEEPER or PlayerRoles.MODERN_KEEPER => attackingRoleFormationZones[PlayerRoles.EMPTY],
        _ => attackingRoleFormationZones.GetValueOrDefault(role) ?? attackingRoleFormationZones[PlayerRoles.EMPTY],
    };

    public static List<Vector2> GetDefendingRoleFormationZone(PlayerRoles role) => defendingRoleFormationZones[role switch
    {
        PlayerRoles.STOPPER or PlayerRoles.GENERAL_DEF or PlayerRoles.BALL_PLAYING_DEF or PlayerRoles.FULL_BACK =>
            PlayerRoles.GENERAL_DEF,
        PlayerRoles.WING_BACK or PlayerRoles.WINGER or PlayerRoles.WIDE_FORWARD => PlayerRoles.WING_BACK,
        PlayerRoles.BALL_WINNING_MID or PlayerRoles.DEEP_LYING_PLAYMAKER or PlayerRoles.ADV_PLAYMAKER
            or PlayerRoles.SUPPORT_STRIKER
            or PlayerRoles.TARGET_MAN or PlayerRoles.FINISHER or PlayerRoles.GENERAL_FORWARD => PlayerRoles.BALL_WINNING_MID,
        PlayerRoles.GENERAL_MID or PlayerRoles.PLAYMAKER => PlayerRoles.GENERAL_MID,
        PlayerRoles.BOX_TO_BOX or PlayerRoles.WIDE_MID or PlayerRoles.DEEP_LYING_FORWARD => role,
        _ => PlayerRoles.EMPTY,
    }];
}
