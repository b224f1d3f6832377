namespace ME;

public static partial class FormationZoneData
{
    private static readonly Dictionary<FormationData.PlayerRoles, List<Vector2>> attackingRoleFormationZones = new()
    {
        [FormationData.PlayerRoles.EMPTY] = [new(2, 2), new(2, -2), new(-2, 2), new(-2, -2)],
        [FormationData.PlayerRoles.KEEPER] = [],
        [FormationData.PlayerRoles.MODERN_KEEPER] = [],
        [FormationData.PlayerRoles.STOPPER] =
            [new(10.9f, 5), new(10.9f, -2), new(8.9f, 7), new(8.9f, -4), new(-1, 7), new(-1, -4)],
        [FormationData.PlayerRoles.BALL_PLAYING_DEF] =
            [new(25.7f, 5), new(25.7f, -2), new(23.7f, 7), new(23.7f, -4), new(-1, 7), new(-1, -4)],
        [FormationData.PlayerRoles.GENERAL_DEF] = [new(5, 5), new(5, -2), new(3, 7), new(3, -4), new(-1, 7), new(-1, -4)],
        [FormationData.PlayerRoles.FULL_BACK] = [new(26.8f, 8.1f), new(27.1f, -1), new(-1, 8.7f), new(-1, -1)],
        [FormationData.PlayerRoles.WING_BACK] = [new(50.4f, 13.2f), new(50.4f, -1.6f), new(-1, 13.2f), new(-1, -1.6f)],
        [FormationData.PlayerRoles.GENERAL_MID] = [new(27.9f, 7.4f), new(27.9f, -6.8f), new(-12.5f, 7.4f), new(-12.5f, -6.8f)],
        [FormationData.PlayerRoles.BOX_TO_BOX] = [new(50.8f, 7.4f), new(50.8f, -6.8f), new(-0.7f, 7.4f), new(-0.7f, -6.8f)],
        [FormationData.PlayerRoles.PLAYMAKER] =
        [
            new(16.5f, 5), new(16.5f, -5), new(11.5f, 10), new(11.5f, -10), new(-2, 12.3f), new(-2, -14), new(-4, 2), new(-4, -2)
        ],
        [FormationData.PlayerRoles.BALL_WINNING_MID] = [new(8.2f, 8.9f), new(8.2f, -9.1f), new(-8.1f, 8.9f), new(-8.1f, -9.1f)],
        [FormationData.PlayerRoles.DEEP_LYING_PLAYMAKER] =
        [
            new(6.4f, 2), new(6.4f, -2), new(-0.8f, 14), new(-0.5f, -14.1f), new(-5, 10),
            new(-5, -10), new(-10, 9.8f), new(-10, -10), new(-13.3f, 0.1f)
        ],
        [FormationData.PlayerRoles.WIDE_MID] = [new(33, 15.9f), new(33, -3.7f), new(-2, 15.9f), new(-2, -3.7f)],
        [FormationData.PlayerRoles.WINGER] =
        [
            new(44.2f, -17.3f), new(40.8f, 10.1f), new(28.4f, -18.7f), new(23.8f, 11.3f),
            new(26.5f, -6.9f), new(-1, 12), new(-1, -2)
        ],
        [FormationData.PlayerRoles.ADV_PLAYMAKER] =
        [
            new(25.7f, 15.5f), new(25.7f, -14.5f), new(20.7f, 20.5f), new(20.7f, -19.5f),
            new(-2, 17.5f), new(-2, -16.2f), new(-4, 15.5f), new(-4, -14.2f)
        ],
        [FormationData.PlayerRoles.SUPPORT_STRIKER] =
            [new(23.4f, 9.5f), new(23.4f, -10.3f), new(11, 11.2f), new(11, -11.9f), new(-2, 14.3f), new(-2, -15.3f)],
        [FormationData.PlayerRoles.GENERAL_FORWARD] = [new(16.2f, 20.1f), new(16.2f, -20), new(-2, 20.1f), new(-2, -20)],
        [FormationData.PlayerRoles.TARGET_MAN] = [new(16.2f, 20.1f), new(16.2f, -20), new(-2, 20.1f), new(-2, -20)],
        [FormationData.PlayerRoles.FINISHER] = [new(21.6f, 20.1f), new(21.6f, -19.9f), new(-1, 20.1f), new(-1, -19.9f)],
        [FormationData.PlayerRoles.WIDE_FORWARD] =
        [
            new(34.9f, -19.8f), new(33.6f, 8.7f), new(25.1f, -20), new(23.8f, 11.3f), new(21.6f, -3.5f), new(-1, 12), new(-1, -2)
        ],
        [FormationData.PlayerRoles.DEEP_LYING_FORWARD] =
            [new(5.5f, 20.2f), new(5.5f, -20.2f), new(-13.5f, 20.2f), new(-13.5f, -20.2f)],
    };

    private static readonly Dictionary<FormationData.PlayerRoles, List<Vector2>> defendingRoleFormationZones = new()
    {
        [FormationData.PlayerRoles.EMPTY] = [new(2, 2), new(2, -2), new(-2, 2), new(-2, -2)],
        [FormationData.PlayerRoles.KEEPER] = [],
        [FormationData.PlayerRoles.MODERN_KEEPER] = [],
        [FormationData.PlayerRoles.STOPPER] = [],
        [FormationData.PlayerRoles.BALL_PLAYING_DEF] = [],
        [FormationData.PlayerRoles.GENERAL_DEF] = [new(4.1f, 4.5f), new(4.1f, -4.3f), new(-0.4f, 4.5f), new(-0.4f, -4.3f)],
        [FormationData.PlayerRoles.FULL_BACK] = [],
        [FormationData.PlayerRoles.WING_BACK] = [new(12.6f, 5.1f), new(12.6f, -4.5f), new(-0.3f, 5.1f), new(-0.3f, -4.5f)],
        [FormationData.PlayerRoles.GENERAL_MID] = [new(9.1f, 3.1f), new(9.1f, -3.6f), new(-5.9f, 5.3f), new(-5.9f, -5.6f)],
        [FormationData.PlayerRoles.BOX_TO_BOX] = [new(8.2f, 5.8f), new(8.2f, -5.8f), new(-10.9f, 5.8f), new(-10.9f, -5.8f)],
        [FormationData.PlayerRoles.PLAYMAKER] = [],
        [FormationData.PlayerRoles.BALL_WINNING_MID] =
            [new(6.6f, 12.7f), new(6.6f, -12.8f), new(-4.2f, 12.7f), new(-4.2f, -12.8f)],
        [FormationData.PlayerRoles.DEEP_LYING_PLAYMAKER] = [],
        [FormationData.PlayerRoles.WIDE_MID] = [new(9.1f, 8.8f), new(9.1f, -5.5f), new(-5.9f, 8.8f), new(-5.9f, -5.5f)],
        [FormationData.PlayerRoles.WINGER] = [],
        [FormationData.PlayerRoles.ADV_PLAYMAKER] = [],
        [FormationData.PlayerRoles.SUPPORT_STRIKER] =
            [new(10.7f, 2), new(10.7f, -2), new(5, 8.4f), new(5, -8.4f), new(-1, 2), new(-1, -2)],
        [FormationData.PlayerRoles.GENERAL_FORWARD] = [],
        [FormationData.PlayerRoles.TARGET_MAN] = [],
        [FormationData.PlayerRoles.FINISHER] = [],
        [FormationData.PlayerRoles.WIDE_FORWARD] = [],
        [FormationData.PlayerRoles.DEEP_LYING_FORWARD] =
            [new(2, 2), new(2, -2), new(-4.3f, 4.1f), new(-4.1f, -4.1f), new(-12.1f, 9.7f), new(-12.1f, -9.8f)],
    };
}
