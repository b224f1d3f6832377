using System.Numerics;
using Assets.Character;
using Content;
using ME;
using ME.Data;
using Platform;
using VisualEngine;
using static Assets.Character.PlayerModelStaticData;
using Ball = Content.Ball;

/// <summary>The engine's generator on the content's parts.</summary>
public sealed class CharacterTests : IDisposable
{
    private readonly PlayerModelController maker;

    public CharacterTests()
    {
        GameLoop.Reset();
        MatchStatics.Reset();
        Characters.Register();
        maker = Scenes.Persistent.Add(Characters.MakeTools()).Get<PlayerModelController>()!;
        // The game's answer, once registered, stays, and follows the settings of whichever test came before.
        maker.ModelQuality = ModelQuality.High;
        FixtureKits.Register(FixtureMaker.Make(1));
    }

    public void Dispose()
    {
        GameLoop.Reset();
        MatchStatics.Reset();
    }

    [Theory]
    [InlineData(ModelQuality.High, 1, HairType.Afro, BeardType.Moustache, "Body Head Hair Beard Socks Gloves")]
    [InlineData(ModelQuality.High, 4, HairType.Bald, BeardType.Stubble, "Body Head Socks")]
    [InlineData(ModelQuality.Low, 1, HairType.Shaved, BeardType.Moustache, "Body Head Gloves")]
    [InlineData(ModelQuality.Low, 4, HairType.Ponytail, BeardType.Long, "Body Head Hair Beard")]
    public void A_player_has_the_parts_of_his_look(ModelQuality quality, int position, HairType hair,
        BeardType beard, string parts)
    {
        maker.ModelQuality = quality;
        PlayerModelBase model = Player(new() { Position = position, HairStyle = (int)hair, FacialHair = (int)beard });
        Assert.Equal(parts, string.Join(' ', model.playerBodyPartDictionary.Keys));
    }

    [Theory]
    [InlineData(1, "Head Beanie Jeans Blazer Trainers")]
    [InlineData(3, "Head Jeans Blazer Trainers")]
    public void Headwear_takes_the_place_of_a_managers_hair(int headwear, string parts)
    {
        SceneObject manager = maker.GenerateManager(new PlayerGenerationData { HairStyle = 1 }, 0, 2, 1, headwear);
        Assert.Equal(parts, string.Join(' ', manager.Get<PlayerModelBase>()!.playerBodyPartDictionary.Keys));
    }

    [Theory]
    [InlineData(1.5f, 0.9033333f)]
    [InlineData(1.8f, 1)]
    [InlineData(2.2f, 1.1333333f)]
    public void Height_scales_him_within_limits(float height, float scale) =>
        Assert.Equal(scale, ((PlayerModelMatch)Player(new() { Height = height })).player.LocalScale.Y, 1e-6);

    [Theory]
    [InlineData(0, 0, true)]
    [InlineData(12.4f, -7.7f, true)]
    [InlineData(12.4f, -7.7f, false)]
    public void The_lawn_looks_for_a_mans_shadow_where_it_falls(float x, float z, bool isThere)
    {
        SceneObject pitch = Scenes.Persistent.Add(Pitch.Make());
        SceneObject man = Player(new()).Object;
        man.Position = new Vector3(x, 0, z);
        man.SetActive(isThere);
        var eye = new SceneObject { Position = new Vector3(x, 20, z - 30) };
        eye.LookAt(man.Position, Vector3.UnitY);
        FacingModel shade = pitch.Find<FacingModel>("PitchFloor/Shade")!;
        shade.Face(eye);

        Vector3 sun = Daylight.Current.TowardsSun, head = man.Position - sun * (1.7f / sun.Y);
        bool isCovered = shade.Mesh.Vertices.Chunk(4).Any(corners => corners[0].Colour.R > 0
            && head.X >= corners[0].Position.X && head.X <= corners[2].Position.X
            && head.Z >= corners[0].Position.Z && head.Z <= corners[2].Position.Z);
        Assert.Equal(isThere, isCovered);
    }

    [Fact]
    public void A_face_belongs_to_its_id_and_changes_no_other()
    {
        int[][] faces = [.. ((int[])[7, 8, 7]).Select(id => Player(new() { ID = id })).ToList()
            .Select(static model => model.characterPreset.BlendShapes.Select(static shape => shape.Value).ToArray())];
        Assert.Equal(faces[0], faces[2]);
        Assert.NotEqual(faces[0], faces[1]);
        Assert.All(GetCharacterPresetData().GetCharacterPreset(CharacterPreset.PresetID.White).BlendShapes,
            static shape => Assert.Equal(0, shape.Value));
    }

    [Fact]
    public void The_host_is_told_whose_kit_it_dresses()
    {
        List<(TeamID, bool)> asked = [];
        MatchdayData.instance.GetTeamKitLogoHandler.Register(kit => asked.Add((kit.Team, kit.ApplyKitTexture)));
        Player(new(CharacterData.Type.AWAY_GOALKEEPER) { Position = 1 });
        Player(new() { ForceKit = true });
        Assert.Equal([(TeamID.AWAY, false), (TeamID.AWAY, false), (TeamID.HOME, true)], asked);
    }

    [Fact]
    public void A_model_that_is_filled_again_is_only_the_new_man()
    {
        PlayerModelCutscene model = maker.GenerateCutsceneModel(new PlayerData { pos = 1, hairStyle = 2 },
            CharacterData.Type.HOME_PLAYER);
        PlayerModelController.PopulatePlayerModel(model.Object, maker.RefereeGenerationData());
        Step(1);
        Assert.Equal(3, model.Mesh.Children.Count);
    }

    [Fact]
    public void Every_part_is_closed_at_every_level_and_hangs_on_bones_below_its_root()
    {
        SceneObject rig = Player(new()).Rig;
        foreach (string name in Resources.Names.Where(static name => name.StartsWith("Quon_Pre_")))
        {
            foreach (int style in name.Contains("Hair") || name.Contains("Beard") ? Enumerable.Range(1, 10) : [1])
            {
                CharacterBodyPartBase part = Resources.Instantiate(name)!.Get<CharacterBodyPartBase>()!;
                part.InitReferences(new() { HairStyle = style, FacialHair = style, ApplyText = false }, new CharacterPreset());
                part.InitBoneReferences(rig.Get<BoneReferences>()!);
                for (Mesh? level = part.GetMesh().Mesh; level != null; level = level.Coarser)
                {
                    Bone[] bones = part.GetMesh().Bones;
                    Assert.True(
                        level.Vertices.All(at => (int)bones[at.Bone] == at.Bone && (int)bones[at.SecondBone] == at.SecondBone),
                        name);
                    Assert.True(OpenEdges(level) == 0, $"{level.Name} has {OpenEdges(level)} open edges");
                }
            }
        }
    }

    [Fact]
    public void From_the_stands_a_player_has_few_triangles()
    {
        PlayerModelBase keeper =
            Player(new() { Position = 1, HairStyle = (int)HairType.Dreadlocks, FacialHair = (int)BeardType.Long });
        Assert.InRange(
            keeper.playerBodyPartDictionary.Values.Sum(static part => part.GetMesh().Mesh.LevelFor(45).Triangles.Length / 3),
            500, 1200);
    }

    [Fact]
    public void Shirt_texts_are_shared_and_drawn_one_a_frame()
    {
        Material[] shirts =
            [.. ((int[])[9, 9, 10]).Select(number => Player(new() { KitNumber = number }).GetCharcterBody()!.GetKitMaterial())];
        (Picture nine, Picture ten) = (shirts[0].GetPicture("_PlayerNumber")!, shirts[2].GetPicture("_PlayerNumber")!);
        Assert.Same(nine, shirts[1].GetPicture("_PlayerShortsNumber"));
        Step(2);
        Assert.Equal((128f, 4f), (nine.Size.X, ten.Size.X));
        Step(1);
        Assert.Equal(128, ten.Size.X);
    }

    [Fact]
    public void A_name_waits_and_fades_both_ways()
    {
        MatchPlayerCircle marker = Resources.Instantiate("GameObjects/Match/QevPlayerCircle",
            maker.Object)!.Get<MatchPlayerCircle>()!;
        marker.SetName("Duarte");
        marker.showName = true;
        Assert.Equal([0, 0, 0.5, 1, 1], Fade(5));
        marker.showName = false;
        Assert.Equal([1, 1, 0.5, 0, 0], Fade(5));
        Assert.False(marker.nameText.IsActiveAndEnabled);

        double[] Fade(int frames) => [.. Enumerable.Range(0, frames).Select(_ =>
        {
            Step(1);
            return Math.Round(marker.currentAlpha, 3);
        })];
    }

    [Theory]
    [InlineData(0.9f, null)]
    [InlineData(1, "#FF0000FF")]
    [InlineData(2.5f, "#FF0000FF")]
    [InlineData(4, "#FFEB04FF")]
    [InlineData(4.1f, null)]
    public void The_card_is_seen_during_its_spans_and_the_first_decides(float time, string? colour)
    {
        RefereeCard card = Resources.Instantiate("RefCard")!.Get<RefereeCard>()!;
        card.AddSegment(1, 3, isYellow: false);
        card.AddSegment(2, 4, isYellow: true);
        card.SetTime(3.5f);
        card.SetTime(time);
        Assert.Equal(colour, card.Object.ActiveSelf ? card.Get<MeshModel>()!.Material!.GetColour("_Color").ToHex() : null);
    }

    [Fact]
    public void The_card_is_drawn_through_the_middle_of_each_run_of_its_movement()
    {
        SceneObject card = new SceneObject("Card").Hidden();
        var shower = new CardShower(card);

        Assert.Equal([false, true, false, false, true], Array.ConvertAll([0.2f, 0.8f, 0.9f, 0, 0.3f], progress =>
        {
            shower.OnStateUpdate(progress);
            return card.ActiveSelf;
        }));
    }

    [Fact]
    public void A_recorded_clip_gets_its_players_without_a_fixture()
    {
        MovementLibrary.Register();
        _ = new VisualEngineManager();
        EntityId keeper = new(70), guest = new(71);

        PlayerVisualStore.GenerateVisualsWithoutFixture(
            new() { [keeper] = new("Ivo", "Duarte", 1, IsKeeper: true, IsHome: true, 1, 1, 1, 1) },
            new() { [guest] = new("Per", "Holm", 9, IsKeeper: false, IsHome: false, 1, 1, 1, 1) });

        Assert.Equal([("Duarte", 0, 0, true), ("Holm", 0, 1, false)], Array.ConvertAll([keeper, guest], static id =>
        {
            PlayerVisuals made = PlayerVisualStore.GetPlayerVisuals(id)!;
            PlayerDetailsCircleController marker = made.playerCircle!;
            return (marker.nameText.Text, marker.AssociatedPlayerID, marker.AssociatedPlayerTeam,
                made.playerObject.GetInChildren<CharacterGloves>() != null);
        }));
        Assert.Null(PlayerVisualStore.GetPlayerVisuals(72u));
    }

    [Fact]
    public void A_linesman_holds_his_flag_at_his_side_except_while_he_signals()
    {
        BoneReferences bones = maker.GenerateLinesman().GetInChildren<BoneReferences>()!;
        LinesmanFlag flag = Resources.Instantiate("LinesmanFlag", bones.RightHand)!.Get<LinesmanFlag>()!;
        flag.AddSegment(1, 2);
        foreach ((float time, bool isHeld) in ((float, bool)[])[(0, true), (1.5f, false), (3, true)])
        {
            bones.Skeleton.Pose[Bone.RightUpperArm] = Rotations.FromEulerDegrees(new Vector3(0, 0, 150));
            bones.Skeleton.MarkPosed();
            flag.SetTime(time);
            Step(1);
            Vector3 side = bones.RightShoulder.Find("RightHandLinesman")!.Position;
            Assert.Equal(isHeld, Vector3.Distance(bones.Skeleton.WorldPosition(Bone.RightHand), side) < 0.01f);
            Assert.Equal(isHeld, !flag.Object.Children[0].ActiveSelf);
        }
    }

    [Theory]
    [InlineData(5, 1, false, true)]
    [InlineData(5, 1, true, false)]
    [InlineData(5, 2, false, false)]
    [InlineData(15, 1, false, false)]
    public void A_linesman_looks_at_a_near_ball_in_plain_time(float metres, float timeScale, bool isFlagging, bool holdsFlag)
    {
        SceneObject ball = new("Ball") { LocalPosition = new Vector3(metres, 0, 0) }, linesman = maker.GenerateLinesman();
        SeController.instance = new SeController { ball = ball, ballLookTarget = ball, timeScaleVal = timeScale };
        (IKControl control, BoneReferences bones) = (linesman.Get<IKControl>()!, linesman.GetInChildren<BoneReferences>()!);
        (control.isLinesman, control.isFlagging) = (true, isFlagging);
        control.SetupIKController(bones.Object, bones);
        Step(2);
        Assert.Equal(holdsFlag, bones.Get<LimbSolver>()!.Enabled);
        Assert.Equal(!isFlagging, bones.Get<LookSolver>()!.Enabled);
        Assert.True(!holdsFlag || bones.Head.Forward.X > 0.7f, "his head is turned to the ball");
    }

    [Fact]
    public void From_afar_the_ball_keeps_ten_pixels()
    {
        MeshModel ball = Scenes.Persistent.Add(Ball.Make()).GetInChildren<MeshModel>()!;
        Camera camera = Scenes.Persistent.Add(new SceneObject("Camera") { LocalPosition = new Vector3(0, 0, -90) })
            .Add(new Camera { FieldOfViewDegrees = 20 });
        Step(1);
        float top = camera.ToScreen(Vector3.UnitY * 2 * Ball.Radius * ball.Material!.GetNumber("_Growth"), 16 / 9f).Y;
        Assert.InRange((0.5f - top) * 720, 10, 14);
    }

    private static void Step(int frames)
    {
        for (int i = 0; i < frames; i++)
            GameLoop.Step(0.1f);
    }

    /// <summary>On a closed surface each edge is passed as often one way as the other.</summary>
    private static int OpenEdges(Mesh mesh) => mesh.Triangles.Chunk(3)
        .SelectMany(
            static corner => ((int From, int To)[])[(corner[0], corner[1]), (corner[1], corner[2]), (corner[2], corner[0])])
        .GroupBy(static edge => (Math.Min(edge.From, edge.To), Math.Max(edge.From, edge.To)))
        .Count(static ways => ways.Sum(static edge => Math.Sign(edge.To - edge.From)) != 0);

    private PlayerModelBase Player(Appearance look) => maker.GenerateMatchPlayer(look).Get<PlayerModelBase>()!;
}
