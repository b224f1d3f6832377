/*
 * Checks the formation tables and the lookups that read them: cell to tactical position, formation
 * id to layout, position to fallback, marking priority, role zones and the keeper's place. The
 * tables refer to one another by cell, position and slot number, so several checks walk whole
 * tables to see that each reference leads somewhere. Where entries are meant to be shared, the
 * checks compare references and not contents.
 */
using static ME.FormationData;

namespace Engine.Tests.Foundation;

public class FormationTests
{
    [Theory]
    [InlineData(0, 2, TacticalPos.DLR)]
    [InlineData(1, 5, TacticalPos.MLR)]
    [InlineData(3, 0, TacticalPos.GK)]
    [InlineData(3, 7, TacticalPos.AM)]
    [InlineData(3, 9, TacticalPos.FC)]
    [InlineData(9, 9, TacticalPos.UNKNOWN)]
    public void A_cell_has_its_tactical_position(int x, int y, TacticalPos expected) =>
        Assert.Equal(expected, GetTacticalPosFromPosition([x, y]));

    [Fact]
    public void Every_formation_has_a_keeper_and_ten_others_with_roles_to_choose()
    {
        Assert.Equal(8, g_formations.Length);
        foreach (FormationPosData[] slots in g_formations)
        {
            Assert.Equal(11, slots.Length);
            // Two players on one cell would leave fewer than eleven distinct pairs.
            Assert.Equal(11, slots.Select(slot => (slot.pos[0], slot.pos[1])).Distinct().Count());
            Assert.Single(slots, slot => GetTacticalPosFromPosition(slot.pos) == TacticalPos.GK);
            // A slot whose cell maps to a position without roles would leave its player nothing to
            // choose.
            Assert.All(slots, slot => Assert.NotEmpty(AvailableRoles[GetTacticalPosFromPosition(slot.pos)]));
        }
        // The numbers in a chemistry pair point into the eleven slots of a formation, hence 0 to
        // 10.
        Assert.All(zavo_ChemistryGroups.SelectMany(pairs => pairs),
            pair => Assert.All(pair.pos, slot => Assert.InRange(slot, 0, 10)));
    }

    /// <summary>
    /// The eight layouts have ids 0 to 7, so these ids lie just above, just below and far outside
    /// the table, and each must get the very first layout.
    /// </summary>
    [Theory]
    [InlineData(8)]
    [InlineData(-1)]
    [InlineData(250)]
    public void A_formation_without_a_layout_plays_as_the_first(int id) =>
        Assert.Same(g_formations[0], GetFormation(id).positions);

    [Fact]
    public void Fallbacks_depend_on_the_first_matching_position()
    {
        Assert.Same(FallbackLeftMid, GetFallbackPosition(LeftWinger));
        Assert.Same(FallbackLW, GetFallbackPosition(8192));
        // Two position bits are set, yet one fallback comes back: the positions are tried in order
        // and the first match decides.
        Assert.Same(FallbackDMC, GetFallbackPosition(32 | 4));
        Assert.Same(FallbackDefault, GetFallbackPosition(1));
    }

    /// <summary>
    /// The position is a set of bits: 18 joins 16 and 2 and still gets a single score. Here a full
    /// fit scores 10, and a poorer one such as position 1 on cell (4, 5) scores 3.
    /// </summary>
    [Theory]
    [InlineData(0, 3, 3, 10)]
    [InlineData(18, 6, 2, 10)]
    [InlineData(1, 4, 5, 3)]
    [InlineData(4, 3, 3, 9)]
    [InlineData(16384, 3, 6, 9)]
    [InlineData(32768, 0, 8, 10)]
    public void Positions_fit_cells_more_or_less(int position, int x, int y, int expected) =>
        Assert.Equal(expected, GetChemistryPos(position, x, y));

    /// <summary>
    /// The order of the arguments matters, the marker first and the opponent second; both are cast
    /// because the lookup takes plain integers.
    /// </summary>
    [Theory]
    [InlineData(TacticalPos.GK, TacticalPos.FC, 0)]
    [InlineData(TacticalPos.FC, TacticalPos.AMLR, 2)]
    [InlineData(TacticalPos.DC, TacticalPos.FC, 6)]
    [InlineData(TacticalPos.DC, TacticalPos.ALL_ROLES, 0)]
    [InlineData(TacticalPos.MLR, TacticalPos.DMLR, 6)]
    public void Markers_mind_some_opponents_more(TacticalPos marker, TacticalPos opponent, int expected) =>
        Assert.Equal(expected, GetMarkingPosPriority((int)marker, (int)opponent));

    [Fact]
    public void Roles_share_defending_zones()
    {
        Assert.Same(FormationZoneData.GetDefendingRoleFormationZone(PlayerRoles.GENERAL_DEF),
            FormationZoneData.GetDefendingRoleFormationZone(PlayerRoles.FULL_BACK));
        Assert.Same(FormationZoneData.GetDefendingRoleFormationZone(PlayerRoles.BALL_WINNING_MID),
            FormationZoneData.GetDefendingRoleFormationZone(PlayerRoles.SUPPORT_STRIKER));
        Assert.Equal(4, FormationZoneData.GetAttackingRoleFormationZone(PlayerRoles.KEEPER).Count);
        // Raw numbers are passed here and below to show that such roles also get a zone list with
        // four entries.
        Assert.Equal(4, FormationZoneData.GetAttackingRoleFormationZone((PlayerRoles)26).Count);
        Assert.Equal(4, FormationZoneData.GetDefendingRoleFormationZone((PlayerRoles)99).Count);
    }

    /// <summary>
    /// The keeper guards the goal at negative x. He drops deeper as the ball comes near, from -34
    /// with the ball at 45 to -43.44 with it at -42, and mirrors his y with the ball's. The modern
    /// style moves him forward: 5 metres with the ball at 45, about 0.41 with it at 0.
    /// </summary>
    [Theory]
    [InlineData(-42, 8, false, -43.44f, 4.16f)]
    [InlineData(-42, -8, false, -43.44f, -4.16f)]
    [InlineData(-40, 8, false, -42.52f, 3.99f)]
    [InlineData(0, 16, false, -36.75f, 1.83f)]
    [InlineData(0, 16, true, -36.3375f, 1.83f)]
    [InlineData(45, 0, false, -34, 0)]
    [InlineData(45, 0, true, -29, 0)]
    public void The_keeper_stands_between_ball_and_goal(float ballX, float ballY, bool modern, float x, float y)
    {
        v3d place = cFormation.KeeperPlace(new v3d(ballX, ballY, 0), new cDimensions(), modern, out _);
        Assert.Equal(x, place.vx, 0.006f);
        Assert.Equal(y, place.vy, 0.006f);
    }
}
