/*
 * Puts a figure beside the pitch and keeps it going through a looping round of gestures. Before
 * makes an empty scene object that carries this component. OnUpdate waits for the match, has Come
 * add the character generation, waits again until a skeleton turns up beneath the object, and from
 * then on poses it frame by frame. The fields hasCome and body record how far this has got.
 */
using System.Numerics;
using Assets.Character;
using ME;
using ME.Crowds;
using ME.Data;
using Platform;
using static Assets.Character.PlayerModelStaticData;

namespace Content;

/// <summary>One side's manager before his dugout. He comes when there is a match, in his club's colours.</summary>
internal sealed class Manager(TeamID side) : Component
{
    private const float RoundSeconds = 46;

    /// <summary>What he does in turn while he watches.</summary>
    private static readonly Act watching = Act.Standing(0, 0, 0).InStep()
        .Doing(Gestures.ArmsFolded, 0, 13).Doing(Gestures.HandsOnHips, 13.5f, 22).Doing(Gestures.Points, 23, 25.5f)
        .Doing(Gestures.ArmsFolded, 27, 37).Doing(Gestures.Claps, 38, 41).Doing(Gestures.HandsBehindBack, 42, RoundSeconds);

    private Skeleton? body;
    private bool hasCome;
    /// <summary>
    /// The away manager starts 23 seconds into the round, at his pointing, so that the two do not
    /// gesture in unison.
    /// </summary>
    private float seconds = side == TeamID.HOME ? 0 : RoundSeconds / 2;

    public static SceneObject Before(TeamID side)
    {
        bool isHome = side == TeamID.HOME;
        var place = new SceneObject($"{side} manager")
        {
            LocalPosition = new Vector3(isHome ? 10.5f : -11.2f, 0, PitchMeasures.HalfWidth + PitchMeasures.SideMargin - 2.3f),
            LocalEulerDegrees = new Vector3(0, isHome ? 200 : 165, 0),
        };
        place.Add(new Manager(side));
        return place;
    }

    protected override void OnUpdate()
    {
        if (!hasCome && SeController.instance is { MatchLoadersComplete: true, match.fixtureInfo: not null })
            Come();
        // Looked for again each frame until one is found, as the skeleton need not be there yet in
        // the frame in which Come runs.
        body ??= hasCome ? Object.GetInChildren<Skeleton>() : null;
        if (body == null)
            return;
        // The remainder closes the loop: 45.9 and a step of 0.2 give 0.1.
        seconds = (seconds + Clock.Delta) % RoundSeconds;
        body.Pose.Reset();
        watching.Bend(body.Pose, seconds, RoundSeconds);
        body.MarkPosed();
    }

    private void Come()
    {
        // Set first, so that OnUpdate does not call this again and add a second generation.
        hasCome = true;
        Colour club = CrowdFlag.GetTeamColor(side);
        Colour dark = Colour.Hex("#1B2029");
        Object.Add(side == TeamID.HOME
            ? new ManagerGeneration
            {
                model = Object, topType = TopType.Blazer, trouserType = TrouserType.SuitTrousers,
                shoeType = FootwearType.SuitShoes, hairType = HairType.Short, beardType = BeardType.Stubble,
                preset = CharacterPreset.PresetID.White,
                primaryColour = dark, trimPrimaryColour = club, bottomsColour = dark,
            }
            : new ManagerGeneration
            {
                model = Object, topType = TopType.TracksuitJacket, trouserType = TrouserType.TracksuitBottoms,
                shoeType = FootwearType.Trainers, headwearType = HeadwearType.Cap, hairType = HairType.Cropped,
                beardType = BeardType.Full, preset = CharacterPreset.PresetID.Brown,
                primaryColour = club, trimPrimaryColour = Colour.White, bottomsColour = dark,
            });
    }
}
