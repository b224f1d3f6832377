using System.Numerics;
using ME;
using ME.Data;
using Platform;

namespace Content;

internal sealed class BoardPage : Widget
{
    private const int Points = 1000;

    private readonly cMatch match = new HeadlessMatch(FixtureMaker.Make(7)).Match;
    private readonly EngineBoard board;
    private readonly Text pointer;
    private readonly Slider seed;
    private readonly Widget[] controls;
    private int view, routine, setup;
    private bool isLeft;
    private TeamID attackers = TeamID.HOME;
    private v3d ball = v3d.zero;

    public BoardPage()
    {
        Content =
        [
            new Ground(),
            new Row
            {
                Margin = 48, ContentAnchor = Anchor.TopLeft,
                Content =
                [
                    new EngineBoard { Name = "Pitch", Dragged = MoveBall, DragStarted = MoveBall }.As(out board),
                    new Column
                    {
                        Grow = 1, Gap = 16,
                        Content =
                        [
                            new TabStrip(["Places", "Corner", "Shape"], changed: Choose),
                            new Text("", Look.Small) { Name = "Pointer", MaxLines = 4, MinHeight = 112 }.As(out pointer),
                            new Column
                            {
                                Content =
                                [
                                    new Text("Seed", Look.Small),
                                    new Slider(1, 99, 7) { Name = "Seed", IsWhole = true }.As(out seed),
                                    new Button("Scatter 1,000 points (S)", clicked: Scatter) { Name = "Scatter" },
                                ],
                            }.As(out Column places),
                            new Column
                            {
                                Content =
                                [
                                    new Button("Other end",
                                        clicked: () => ShowCorner(attackers = cSoccerEngine.otherTeam(attackers))),
                                    new Button("Other side", clicked: () => ShowCorner(isLeft = !isLeft)),
                                    new Button("Next routine",
                                        clicked: () => ShowCorner(routine = (routine + 1) % match.seSetup.corners.Count)),
                                    new Button("Next moment", clicked: () => ShowCorner(setup = (setup + 1) % 3)),
                                ],
                            }.As(out Column corner).Hidden(),
                            new Text("Drag the ball across the pitch.", Look.Body) { MaxLines = 3 }.As(out Text shape).Hidden(),
                        ],
                    },
                ],
            },
        ];
        controls = [places, corner, shape];
        ShowPlaces();
        Add(new EveryFrame(Show));
    }

    private void Choose(int chosen)
    {
        view = chosen;
        for (int i = 0; i < controls.Length; i++)
            controls[i].SetActive(i == chosen);
        (board.Dots, board.Ball) = ([], null);
        if (view == 0)
            ShowPlaces();
        else if (view == 1)
            ShowCorner();
        else
            ShowShape();
    }

    private void ShowPlaces()
    {
        cPlaces places = match.soccerEngine.places;
        List<EngineBoard.Mark> marks = [];
        void Pair(string name, v3d[] pair)
        {
            for (int end = 0; end < 2; end++)
                marks.Add(new EngineBoard.Mark(pair[end], $"{name} {end}", Look.Premium));
        }
        Pair("topCorner", places.topCorner);
        Pair("bottomCorner", places.bottomCorner);
        Pair("goal", places.goal);
        Pair("penaltySpot", places.penaltySpot);
        Pair("frontPost", places.frontPost);
        Pair("backPost", places.backPost);
        Pair("frontPenaltyArea", places.frontPenaltyArea);
        Pair("backPenaltyArea", places.backPenaltyArea);
        marks.Add(new EngineBoard.Mark(places.subEntrance[^1], "subEntrance", Look.Premium));
        marks.Add(new EngineBoard.Mark(v3d.zero, "centre", Look.Premium));
        board.Marks = marks;
    }

    private void Scatter()
    {
        var chance = new DeterministicRandom((int)seed.Value);
        board.Dots = [.. Enumerable.Range(0, Points).Select(_ => new v3d(chance.minMax(-45, 45), chance.minMax(-32, 32), 0))];
    }

    /// <summary>The argument is only the change that asks for it.</summary>
    private void ShowCorner(object? change = null)
    {
        cTeam attacking = match.teams[attackers], defending = attacking.otherTeam;
        v3d spot = attacking.getCornerPos(new v3d(0, isLeft ? -1 : 1, 0));
        match.engineStateInfo.Set("cornerIdx", routine);
        int taker = attacking.getCornerTaker(spot);
        SerializableDictionary<int, v3d> attack = attacking.getCornerPreferredAttackingPositions(taker,
            setup, spot, attacking.goalDirection);
        SerializableDictionary<int, v3d> defence = defending.getCornerPreferredDefendingPositions(setup,
            attack, spot, attacking.goalDirection);
        board.Ball = spot;
        board.Marks =
        [
            .. Discs(attack, Look.Information), .. Discs(defence, Look.Bad),
            new EngineBoard.Mark(spot + new v3d(0, MathF.Sign(spot.vy) * 1.5f, 0), $"{taker}", Look.Information, true)
        ];
    }

    private static IEnumerable<EngineBoard.Mark> Discs(SerializableDictionary<int, v3d> spots, Colour colour)
    {
        foreach ((int number, v3d spot) in spots)
            yield return new EngineBoard.Mark(spot, $"{number}", colour, true);
    }

    private void MoveBall(Vector2 onCanvas)
    {
        if (view != 2)
            return;
        v3d at = board.PlaceOf(onCanvas);
        ball = new v3d(Math.Clamp(at.vx, -45, 45), Math.Clamp(at.vy, -32, 32), 0);
        ShowShape();
    }

    private void ShowShape()
    {
        match.ball.move(ball);
        List<EngineBoard.Mark> marks = [];
        foreach (cTeam side in match.teams)
        {
            side.formationToBallPos(ball, TeamID.HOME);
            foreach (var (_, player) in side.teamPos)
                marks.Add(new EngineBoard.Mark(player.lastFormationFromBallPos, $"{player.playerNum}",
                    side.homeAway == TeamID.HOME ? Look.Information : Look.Bad, true));
        }
        board.Ball = ball;
        board.Marks = marks;
    }

    private void Show()
    {
        if (Input.WasPressed(Key.S) && view == 0)
            Scatter();
        v3d at = board.PlaceOf(Input.PointerPosition / InterfaceHost.Scale);
        Vector3 inScene = at.ToScreen(true);
        pointer.Value = $"Engine  x {at.vx:0.0}  y {at.vy:0.0}\nScene  x {inScene.X:0.0}  z {inScene.Z:0.0}\n{AreaOf(at)}";
    }

    private string AreaOf(v3d at)
    {
        cSoccerEngine engine = match.soccerEngine;
        if (!engine.isOnPitch(at, 0))
            return "Outside the lines";
        int end = at.vx > 0 ? 1 : -1;
        string half = end > 0 ? "right" : "left";
        return engine.InSixYardBox(at, end) ? $"Six-yard box, {half}" : engine.inPenaltyArea(at, end) ? $"Penalty area, {half}"
            : $"Open field, {half} half";
    }
}
