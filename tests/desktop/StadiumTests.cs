/*
 * Checks the stadium in two ways: by generating stands straight from StadiumPiece values, and by
 * loading a friendly and watching hoardings and crowd sound as frames pass. Generate has to run
 * before Model and Supports, which read the built pieces by their position. ShownMatch is made for
 * tests without a match too, since it opens the platform and its Dispose resets it.
 */
using System.Net;
using System.Net.Sockets;
using System.Numerics;
using Content;
using ME;
using ME.Crowds;
using ME.Data;
using Platform;
using static ME.StadiumGenerator.StadiumPos;

public sealed class StadiumTests : IDisposable
{
    private readonly ShownMatch shown = new();

    private static StadiumGenerator Generator => StadiumGenerator.Instance!;

    /// <summary>
    /// White gives way to the second colour, and very dark colours come out lighter: black turns
    /// into #404040 and #0000E0 into #4040FF, while #B3202C stays as it is.
    /// </summary>
    [Theory]
    [InlineData("#B3202C", "#FFFFFF", "#B3202CFF")]
    [InlineData("#FFFFFF", "#1F5FBF", "#1F5FBFFF")]
    [InlineData("#FFFFFF", "#000000", "#404040FF")]
    [InlineData("#0000E0", "#FFFFFF", "#4040FFFF")]
    public void Seats_take_a_home_colour_that_can_be_seen(string first, string second, string seats)
    {
        Generate(Pieces(1), Colour.Hex(first), Colour.Hex(second));
        Assert.Equal(seats, Model(SOUTH).seats!.Material!.GetColour("_BaseColor").ToHex());
    }

    [Fact]
    public void Each_piece_is_dressed_by_its_state()
    {
        StadiumPiece[] pieces = Pieces(5);
        (pieces[(int)WEST].underConstruction, pieces[(int)EAST].roofType) = (true, 0);
        (pieces[(int)SOUTH].pieceLevel, pieces[(int)SOUTH_WEST].pieceLevel) = (9, 1);
        Generate(pieces, Colour.White, Colour.Black, attendance: 50);
        Generator.ToggleCrowd(true);

        // A stand of level 5 gets its own model, while level 9 is shown with that of level 8.
        Assert.Equal(["StandLevel5(Clone)", "StandLevel8(Clone)", "CornerLevel1(Clone)"],
            [Model(NORTH).Object.Name, Model(SOUTH).Object.Name, Model(SOUTH_WEST).Object.Name]);
        // Generating writes into the piece it is given: the corner went in with level 1 and comes
        // out with 0.
        Assert.Equal(0, pieces[(int)SOUTH_WEST].pieceLevel);
        Assert.True(Model(WEST) is { construction.IsActive: true, seats.Object.IsActive: false, roof.Object.IsActive: false });
        Assert.DoesNotContain(Model(WEST).crowd, static block => block.Object.IsActive);
        Assert.Equal((false, true), (Model(EAST).roof!.Object.IsActive, Model(NORTH).roof!.Object.IsActive));
        Assert.Same(Generator.Crowd.awayCrowd, Model(EAST).crowd[0].Material);
        Assert.Same(Generator.Crowd.homeCrowd, Model(SOUTH).crowd[0].Material);
        // Attendance is 50 of a capacity of 100, so half of a block's seats are filled.
        Assert.All(Model(SOUTH).crowd, static block => Assert.Equal(block.Seats.Vertices.Length / 2, block.MaxParticles));
        Assert.Equal((4, false), Supports(NORTH));
        Assert.Equal((1, true), Supports(SOUTH));
    }

    [Fact]
    public void Seats_are_sorted_into_tiers_rows_and_aisles_and_flags_keep_apart()
    {
        var mesh = new Mesh();
        // Three rows of five seats, given out of order. Sorted, they stand at 0, 0.5, 1, 2.2 and
        // 2.7; the gap of 1.2 comes after three seats, hence the boundary at 3 expected below.
        mesh.Set([.. from row in new[] { (Y: 1f, Z: 40f), (Y: 1.3f, Z: 41f), (Y: 7.3f, Z: 42f) }
            from x in new[] { 2.7f, 0, 0.5f, 1, 2.2f }
            select new Vertex { Position = new Vector3(x, row.Y, row.Z) }], []);
        CrowdSegment section = new SceneObject().Add(new CrowdSegment { m_crowdMesh = mesh });
        section.AssignCrowdPositions();

        Assert.Equal([0, 1, 1], section.m_crowdRows.Select(static row => row.m_seatingTier));
        Assert.All(section.m_crowdRows, static row => Assert.Equal([3], row.m_gapBoundaries));
        Assert.Equal(-Vector3.UnitZ, section.m_flagFaceDirection);
        List<Vector3> flags = [];
        // Far more tries than places: each flag marks its area as occupied, and a try that finds
        // none is passed over, so only two flags come out.
        for (int i = 0; i < 200; i++)
        {
            if (section.GetAreaAtEdgeOfTier(3) is not { } area)
                continue;
            section.SetFlagAreaOccupied(area);
            flags.Add(section.GetPositionForFlagFromArea(area));
        }
        Assert.Equal([40, 42], flags.Select(static place => place.Z).Order());
    }

    [Fact]
    public void Adverts_are_fetched_once_and_come_round_and_a_failed_one_leaves_the_own_picture()
    {
        // Port 0 lets the system pick a free one; the addresses below read it from LocalEndpoint
        // after Start.
        using var host = new TcpListener(IPAddress.Loopback, 0);
        host.Start();
        List<string> asked = [];
        _ = Task.Run(() => Serve(host, asked));
        var advert = new PixelPicture(1, 1, [1, 2, 3, 255]);
        Func<byte[], PixelPicture?>? read = PictureFile.Read;
        // Any answer now counts as this picture, since the server's body is a single letter and no
        // image. The real reader is put back before the assertions.
        PictureFile.Read = _ => advert;
        shown.Load(seed: 11, prepare: () =>
        {
            MatchdayData hub = MatchdayData.instance;
            (hub.matchAdvertType, hub.matchAdvertLength) = (MatchBillboardController.Internal, 1);
            hub.selfHostedAdvertURLs = [$"http://{host.LocalEndpoint}/good", $"http://{host.LocalEndpoint}/gone"];
        });
        Material boards = MatchBillboardController.instance!.billboardMat;
        List<Picture?> seen = [boards.GetPicture(MatchBillboardController.TEXTURE_1_ID)];
        shown.Watch = () =>
        {
            MatchCameraController.instance!.currentCamType = CameraTypes.TV_CAM;
            // Notes a picture only when it differs from the last one, so the list shows the
            // changes and not the frames.
            if (boards.GetPicture(MatchBillboardController.TEXTURE_1_ID) is var now && now != seen[^1])
                seen.Add(now);
        };
        shown.Until(() => seen.Count == 4);
        PictureFile.Read = read;

        // The board goes from its own picture to the advert and round again; the address that
        // failed adds nothing.
        Assert.Equal([seen[0], advert, seen[0], advert], seen);
        // Two rounds were shown, yet each address was asked for once.
        Assert.Equal(["/good", "/gone"], asked);
    }

    [Fact]
    public void Hoardings_scroll_in_play_and_a_pause_holds_them_and_the_sound()
    {
        shown.Load(seed: 11);
        shown.Skip(SeController.SkipReason.PREMATCH_LINEUP);
        Material boards = MatchBillboardController.instance!.billboardMat;
        SoundSource crowd = MatchAudio.Instance!.audioSources[(int)MatchAudioClip.CROWD];
        // Waits until the boards have visibly moved, so that standing still later is due to the
        // pause.
        shown.Until(() => boards.GetNumber(MatchBillboardController.OFFSET_X_ID) > 0.05f);
        shown.Scene.StartRoutine(shown.Scene.PauseGame());
        // The pause comes with a delay, so the offset is noted only after it has taken hold.
        shown.Wait(0.6f);
        float offset = boards.GetNumber(MatchBillboardController.OFFSET_X_ID);
        shown.Wait(1);
        Assert.Equal((offset, false), (boards.GetNumber(MatchBillboardController.OFFSET_X_ID), crowd.IsPlaying));
        shown.Scene.UnPauseGame();
        shown.Wait(1);
        Assert.True(crowd.IsPlaying && offset != boards.GetNumber(MatchBillboardController.OFFSET_X_ID));
    }

    public void Dispose() => shown.Dispose();

    /// <summary>
    /// The tests index this array by the position's number, which relies on those numbers running
    /// from 0 without a gap.
    /// </summary>
    private static StadiumPiece[] Pieces(int level) =>
        [.. Enum.GetValues<StadiumGenerator.StadiumPos>().Select(at => new StadiumPiece(at, level) { roofType = 1 })];

    private static StadiumPieceModel Model(StadiumGenerator.StadiumPos at) =>
        Generator.pieceObjects[(int)at].Get<StadiumPieceModel>()!;

    /// <summary>
    /// Single throws unless exactly one pillar on the left is active, so reading the index also
    /// checks that.
    /// </summary>
    private static (int Left, bool Right) Supports(StadiumGenerator.StadiumPos at) =>
        (Model(at).leftSupportParent!.Children.Single(static pillar => pillar.IsActive).SiblingIndex,
            Model(at).rightSupport!.IsActive);

    private static void Generate(StadiumPiece[] pieces, Colour first, Colour second, int attendance = 100)
    {
        StadiumScene.PutUp(Scenes.Active!, level: 0);
        // The crowd's size is set before the stands are generated, which fill their blocks by it.
        Generator.Crowd.SetCrowdCapacity(100, attendance);
        Generator.GenerateStadium(pieces, 0, first, second, second, first, true, true);
    }

    private static void Serve(TcpListener host, List<string> asked)
    {
        // Ends when the test disposes the listener and the waiting accept throws; the exception
        // stays in the task nobody awaits.
        while (true)
        {
            using TcpClient caller = host.AcceptTcpClient();
            using var request = new StreamReader(caller.GetStream());
            // The request line reads like "GET /good HTTP/1.1", so the second word is the path.
            asked.Add(request.ReadLine()!.Split(' ')[1]);
            caller.GetStream().Write(asked[^1] == "/good"
                ? "HTTP/1.1 200 OK\r\nContent-Length: 1\r\n\r\nx"u8
                : "HTTP/1.1 404 Not Found\r\nContent-Length: 0\r\n\r\n"u8);
        }
    }
}
