/*
 * Generates both sides and the officials of one fixture, stands them in a line and gives each
 * player a marker. Build fills two lists whose order the rest relies on: people holds the hosts at
 * 0 to 10, linesman, referee and linesman at 11 to 13, and the guests at 14 to 24, while markers
 * has players only. The steps address people and markers by these fixed numbers, so the order of
 * AddSide and AddOfficials must stay. Stand poses and places a person, and ShowMarkers sets the
 * markers' states.
 */
using System.Numerics;
using Assets.Character;
using ME.Data;
using Platform;

namespace Content;

/// <summary>All people of a fixture as the generator makes them, with their markers, the officials' props and the ball.</summary>
public sealed class TeamsScene : TestScene
{
    /// <summary>
    /// Has no entries for the officials, so the indexes agree with people for the hosts alone: the
    /// first guest is marker 11 but person 14.
    /// </summary>
    private readonly List<MatchPlayerCircle> markers = [];
    private readonly List<SceneObject> people = [];

    public override void Build(Scene scene)
    {
        Characters.Register();
        scene.Add(Pitch.Make());
        scene.Add(Characters.MakeTools());
        scene.Add(new SceneObject("Light")).Add(new Daylight { ShadowReach = 22 });
        FixtureInformation fixture = FixtureMaker.Make(11);
        // The fixture's kits are registered before the first player is generated.
        FixtureKits.Register(fixture);
        AddSide(fixture.Data.home, CharacterData.Type.HOME_PLAYER);
        AddOfficials();
        AddSide(fixture.Data.away, CharacterData.Type.AWAY_PLAYER);
        scene.Add(Ball.Make()).LocalPosition = new Vector3(0.6f, 0, -1);
        SceneObject eye = scene.Add(new SceneObject("Camera"));
        eye.Add(new Camera { FieldOfViewDegrees = 21 });
        // Person 12, the referee, stands at x = 0, with twelve people on either side out to 10.2.
        foreach ((int i, SceneObject person) in people.Index())
            Stand(person, new Vector3((i - 12) * 0.85f, 0, 0), 180, Movements.Idle, i);
        Look(new Vector3(-12.5f, 1.5f, -4.5f), new Vector3(-7.5f, 1.15f, 0));

        Step("the hosts have their names and numbers within a second", static driver => driver.Wait(1));
        Step("the guests", _ => Look(new Vector3(12.5f, 1.5f, -4.5f), new Vector3(7.5f, 1.15f, 0)));
        Step("the referee shows a card, and one linesman signals", driver =>
        {
            Look(new Vector3(0, 1.6f, -6.5f), new Vector3(0, 1.05f, 0));
            RefereeCard.Instance!.AddSegment(1, 2, isYellow: true);
            RefereeCard.Instance.SetTime(1.5f);
            // Only the linesman at 13 gets a segment. Both flags are then set to time 1.5, halfway
            // through it, so one signals and the other does not.
            people[13].GetInChildren<LinesmanFlag>()!.AddSegment(1, 2);
            foreach (SceneObject linesman in (SceneObject[])[people[11], people[13]])
                linesman.GetInChildren<LinesmanFlag>()!.SetTime(1.5f);
            // The end of the range is left out: this takes 12 and 13, the referee and the
            // signalling linesman.
            foreach (SceneObject official in people[12..14])
                RaiseArm(official.GetInChildren<Skeleton>()!);
            driver.Step();
        });
        Step("from the stands, with all that a marker can show", driver =>
        {
            // A fixed seed scatters the people the same way on each run.
            var chance = new Random(8);
            foreach ((int i, SceneObject person) in people.Index())
                Stand(person, new Vector3(i - 12, 0, chance.Next(-10, 14)), chance.Next(360), Movements.Sprint, i);
            Look(new Vector3(0, 17, -42), Vector3.Zero);
            ShowMarkers();
            driver.Wait(0.5);
            // Marker 3 asked for its name, being divisible by three, and marker 4 did not; the
            // half second before gives the names time to fade in.
            driver.Expect(markers[3].currentAlpha == 1 && markers[4].currentAlpha == 0,
                "only a name that was asked for is shown");
        });

        void Look(Vector3 from, Vector3 at)
        {
            eye.LocalPosition = from;
            eye.LookAt(at, Vector3.UnitY);
        }
    }

    private void AddSide(FixtureInformation.TeamData side, CharacterData.Type type)
    {
        // Leaves out the first entry of the list and takes the next eleven. Fewer would shift the
        // fixed indexes used elsewhere.
        foreach (PlayerData player in side.players.Skip(1).Take(11))
        {
            people.Add(PlayerModelController.Instance.GenerateMatchPlayer(new PlayerModelStaticData.Appearance(type, player)));
            // The marker is attached to the person just added, so it moves along with that person.
            markers.Add(Resources.Instantiate("GameObjects/Match/QevPlayerCircle", people[^1])!.Get<MatchPlayerCircle>()!);
            markers[^1].SetName(player.surName);
            markers[^1].SetColour(ColorExtensions.HexToColour(side.colour).WithAlpha(0.8f));
            // Hidden until ShowMarkers, so the line-up steps show people without markers.
            markers[^1].Object.SetActive(false);
        }
    }

    /// <summary>
    /// Must run after the hosts and before the guests, since it counts on the officials landing at
    /// 11 to 13.
    /// </summary>
    private void AddOfficials()
    {
        PlayerModelController maker = PlayerModelController.Instance;
        people.AddRange(maker.GenerateLinesman(), maker.GenerateReferee(), maker.GenerateLinesman());
        // The card is put into the referee's hand before RefereeCard is initialised with him.
        Hand("RefCard", people[12]).LocalPosition = new Vector3(-0.136f, -0.045f, 0.02f);
        RefereeCard.InitializeRefereeCard(people[12]);
        foreach (SceneObject flag in (SceneObject[])[Hand("LinesmanFlag", people[11]), Hand("LinesmanFlag", people[13])])
            (flag.LocalPosition, flag.LocalEulerDegrees) = (new Vector3(-0.091f, -0.061f, 0.0167f), new Vector3(63, 240, 252));
        // The last of the hosts, at index 10, has to carry a PhysioBag component; the prop is hung
        // on its object.
        Resources.Instantiate("physioBag", people[10].GetInChildren<PhysioBag>()!.Object);

        static SceneObject Hand(string prop, SceneObject to) =>
            Resources.Instantiate(prop, to.GetInChildren<BoneReferences>()!.RightHand)!;
    }

    private void ShowMarkers()
    {
        foreach ((int i, MatchPlayerCircle marker) in markers.Index())
        {
            marker.Object.SetActive(true);
            marker.showName = i % 3 == 0;
        }
        // Markers 3, 6 and 9 share the remaining features between them. Their numbers are
        // divisible by three, so each shows its name as well.
        markers[3].Object.Find("Focus/FocusArrow")!.SetActive(true);
        markers[3].ShowDirectionArrow(true);
        markers[3].SetDirectionArrowRotation(90);
        markers[3].SetQevEnergyVisible(true);
        markers[3].SetQevEnergy(0.6f);
        markers[3].ShowPowerIndicator(true);
        markers[3].SetPowerIndicator(0.8f);
        markers[6].SetFitnessVisible(true);
        markers[6].SetFitness(0.7f, 1);
        markers[9].InitMatchEditorSettings();
        markers[9].SetSelected(true);
        markers[9].DrawFormationLine(Vector3.Zero, independent: true);
    }

    private static void Stand(SceneObject person, Vector3 place, float degrees, Clip clip, int moment)
    {
        Skeleton skeleton = person.GetInChildren<Skeleton>()!;
        // Moments lie 0.37 seconds apart and wrap at the clip's end, so neighbours are out of
        // step: in a clip of 1 second, person 3 is at 1.11 - 1 = 0.11.
        clip.Sample(moment * 0.37f % clip.Length, skeleton.Pose);
        skeleton.MarkPosed();
        (person.LocalPosition, person.Children[0].LocalEulerDegrees) = (place, new Vector3(0, degrees, 0));
    }

    private static void RaiseArm(Skeleton skeleton)
    {
        // Replaces one bone of the pose that Stand sampled and leaves the others, so it has to
        // come after Stand.
        skeleton.Pose[Bone.RightUpperArm] = Rotations.FromEulerDegrees(new Vector3(0, -60, 150));
        skeleton.MarkPosed();
    }
}
