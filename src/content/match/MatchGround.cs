/*
 * Makes the stadium for the day's fixture and adds a component that links its crowd to the match.
 * The match calls static delegates, which only note an action for each side; every update then
 * eases the crowd's joy towards the value of that action.
 */
using System.Numerics;
using ME;
using ME.Data;
using Platform;

namespace Content;

/// <summary>The stadium in the colours of the day's fixture, with a crowd that does what the match tells it.</summary>
internal sealed class MatchGround : Component
{
    private const int Spectators = 10_000;
    /// <summary>
    /// These are indices into joyOf, so both have to change together.
    /// </summary>
    private const int Disappointed = 0, Sitting = 1, Standing = 2, Cheering = 3;

    private static readonly float[] joyOf = [0, 0, 0.25f, 1];

    private readonly int[] actions = [Sitting, Sitting];
    private Crowd crowd = null!;

    public static SceneObject Make()
    {
        FixtureInformation.FixtureData fixture = MatchdayData.Instance.GetFixtureInfoData();
        SceneObject stadium = Stadium.Make(Spectators, Colours(fixture.home), Colours(fixture.away));
        // A match brings goals of its own, whose nets move.
        stadium.Find("Pitch/Goal1")!.SetParent(null);
        stadium.Find("Pitch/Goal2")!.SetParent(null);
        stadium.Add(new MatchGround());
        return stadium;
    }

    protected override void OnCreated()
    {
        crowd = Object.GetInChildren<Crowd>()!;
        // Assignment replaces earlier handlers, so the ground created last is the one that
        // answers.
        MatchStadiumDelegates.GetTeamAction = side => actions[(int)side];
        MatchStadiumDelegates.SetCrowdDisappointed = side => actions[(int)side] = Disappointed;
        MatchStadiumDelegates.SetCrowdSitting = side => actions[(int)side] = Sitting;
        MatchStadiumDelegates.SetCrowdStanding = side => actions[(int)side] = Standing;
        MatchStadiumDelegates.SetCrowdCheering = side => actions[(int)side] = Cheering;
    }

    /// <summary>
    /// Covers a share of the remaining way, four times the frame's seconds and at most all of it.
    /// At 0.05 s, cheering takes joy from 0 to 0.2 and then 0.36.
    /// </summary>
    protected override void OnUpdate() =>
        crowd.Joy = Vector2.Lerp(crowd.Joy, new Vector2(joyOf[actions[0]], joyOf[actions[1]]), MathF.Min(Clock.Delta * 4, 1));

    private static Colour[] Colours(FixtureInformation.TeamData team) =>
        [Colour.Hex("#" + team.colour), Colour.Hex("#" + team.colourAway)];
}
