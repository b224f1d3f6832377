using ME;
using ME.Data;
using VelderSpace;

public class WireFormTests
{
    public static TheoryData<object?, Type, string> Forms => new()
    {
        { null, typeof(FixtureInformation.PitchSize), "00" },
        { new FixtureInformation.PitchSize { x = 90, y = 64 }, typeof(FixtureInformation.PitchSize), "010000B44200008042" },
        { new VornSkipEvent(10, 20, 3), typeof(VornSkipEvent), "01000020410000A04103000000" },
        { new VornSkipUpdateEvent(2, "ab"), typeof(VornSkipUpdateEvent), "010200000003006162" },
        { null, typeof(string), "0000" },
        { "", typeof(string), "0100" },
        { "abc", typeof(string), "0400616263" },
        { null, typeof(int[]), "FFFFFFFF" },
        { Array.Empty<int>(), typeof(int[]), "00000000" },
        { new[] { 7, -1 }, typeof(int[]), "0200000007000000FFFFFFFF" },
        { null, typeof(byte[]), "00000000" },
        { Array.Empty<byte>(), typeof(byte[]), "01000000" },
        { new byte[] { 0x7F, 0x80 }, typeof(byte[]), "030000007F80" },
        { GameType.Tutorial, typeof(GameType), "04000000" },
        { TeamID.UNDEFINED, typeof(TeamID), "FFFFFFFF" },
        { new cTactics.TacticsOption(5), typeof(cTactics.TacticsOption), "05" },
        { new object(), typeof(object), "01" },
        { null, typeof(object), "00" },
        {
            new Zavo.TeamBadgeData { ID = 5, id = 6, PrimaryColour = "a" }, typeof(Zavo.TeamBadgeData),
            "010500000006000000020061" + "0000" + "0000"
        },
    };

    [Theory]
    [MemberData(nameof(Forms))]
    public void A_value_has_exactly_these_bytes_and_comes_back(object? value, Type type, string bytes)
    {
        var writer = new NetworkWriter();
        WireTable.Put(writer, type, value);
        Assert.Equal(bytes, Convert.ToHexString(writer.Written));

        var reader = new NetworkReader(writer.ToArray());
        object? back = WireTable.Take(reader, type);
        Assert.Equal(0, reader.Left);
        writer.Clear();
        WireTable.Put(writer, type, back);
        Assert.Equal(bytes, Convert.ToHexString(writer.Written));
    }

    [Fact]
    public void A_fixture_comes_back_whole_but_for_short_names_and_abilities()
    {
        var fixture = new FixtureInformation();
        fixture.Data.home.players[3].shortName = "Given";
        fixture.Data.home.players[3].workRate.value = 3;
        fixture.Data.home.players[3].workrate.value = 4;
        fixture.Data.home.inst.FormationGrid[2] =
            new cTactics.FormationPosData(4, 5) { defaultInstructions = [(FormationData.PlayerRoles)2] };

        byte[] bytes = new FixtureMessage { fixture = fixture }.ToBytes();
        Assert.Equal("B5490101", Convert.ToHexString(bytes.AsSpan(0, 4)));
        FixtureInformation back = FixtureMessage.Read(bytes).fixture!;

        Assert.Equal(bytes, new FixtureMessage { fixture = back }.ToBytes());
        PlayerData player = back.Data.home.players[3];
        Assert.Equal((3, 4), (player.workRate.value, player.workrate.value));
        Assert.Equal("S. red 3", player.shortName);
        Assert.Equal(5, back.Data.home.inst.FormationGrid[2].pos[1]);
        Assert.Null(back.Data.home.players[0]);
    }

    [Fact]
    public void The_longest_text_fits_and_a_longer_one_is_neither_written_nor_read()
    {
        var writer = new NetworkWriter();
        writer.WriteText(new string('x', 32767));
        Assert.Equal(32767, new NetworkReader(writer.ToArray()).ReadText()!.Length);
        Assert.Throws<ArgumentException>(() => writer.WriteText(new string('x', 32768)));
        Assert.Throws<NetworkFormatException>(() => new NetworkReader((byte[])[1, 128, .. new byte[40000]]).ReadText());
    }

    [Theory]
    [InlineData("05000000" + "01000000", typeof(int[]))]
    [InlineData("FEFFFFFF", typeof(int[]))]
    [InlineData("FFFFFF7F" + "00", typeof(Zavo.PlayerData[]))]
    [InlineData("FFFFFFFF" + "00", typeof(byte[]))]
    [InlineData("01" + "0A0000", typeof(VornSkipEvent))]
    [InlineData("", typeof(bool))]
    public void What_announces_more_than_there_is_can_not_be_read(string bytes, Type type) =>
        Assert.Throws<NetworkFormatException>(() => WireTable.Take(new NetworkReader(Convert.FromHexString(bytes)), type));
}
