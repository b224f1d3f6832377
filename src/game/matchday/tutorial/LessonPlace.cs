using Zavo;

namespace MatchTutorial;

/// <summary>Finds the words of a lesson a place in the picture, beside the men, the ball and the controls.</summary>
internal sealed class LessonPlace(Widget words)
{
    /// <summary>Metres above the grass, and what is kept free round whoever the lesson is about and round the others.</summary>
    private const float NameHeight = 2.5f, HeadHeight = 1.9f, Clearance = 24, Gap = 8;

    private const int Columns = 17, Rows = 12;

    /// <summary>What it costs to cover one of the others, and what the lesson is about.</summary>
    private const float Man = 1, Control = 5, Main = 20;

    private readonly List<(Rect Area, float Weight)> seen = [];

    /// <summary>The match's camera at the end of its way, or the words would have to move while they are read.</summary>
    private readonly Camera atRest = new SceneObject("Lesson's view").Add(new Camera { Enabled = false });

    private Vector2 home, chosen;
    private float covered;

    private static SeController Scene => SeController.instance;

    private static AnalogInputController Controls => AnalogInputController.Instance!;

    /// <param name="start">Where it stands if nothing speaks against it.</param>
    public void Choose(Vector2 start)
    {
        (home, covered) = (start, float.PositiveInfinity);
        words.Offset = chosen = start;
    }

    /// <summary>The camera may be changed. It moves only if more is covered than before.</summary>
    public void Follow(IEnumerable<Widget> taught)
    {
        if (SwipeLayer.Camera is not { } camera)
            return;
        VornCameraController2? follower = camera.Object.GetInParents<VornCameraController2>();
        follower?.ShowTarget(atRest);
        seen.Clear();
        SeeControls(taught);
        SeePeople(follower == null ? camera : atRest);
        Vector2 size = words.AreaOnCanvas.Size;
        float now = CoveredAt(chosen, size);
        if (now > covered || covered == float.PositiveInfinity)
        {
            SeePeople(camera);
            (chosen, now) = Best(size);
        }
        covered = MathF.Min(covered, now);
        words.Offset = chosen;
    }

    private (Vector2 Place, float Covered) Best(Vector2 size)
    {
        Vector2 room = InterfaceHost.CanvasSize - size - 2 * new Vector2(home.X, 0) - new Vector2(0, home.Y + home.X);
        (Vector2 Place, float Covered) best = (home, CoveredAt(home, size));
        float bestCost = best.Covered;
        for (int place = 0; place < Columns * Rows; place++)
        {
            var share = new Vector2(place % Columns / (Columns - 1f), place / Columns / (Rows - 1f));
            Vector2 at = home + share * Vector2.Max(room, Vector2.Zero);
            float hidden = CoveredAt(at, size), cost = hidden + 0.5f * Vector2.Distance(at, home) / InterfaceHost.CanvasSize.X;
            if (cost < bestCost)
                (best, bestCost) = ((at, hidden), cost);
        }
        return best;
    }

    private float CoveredAt(Vector2 place, Vector2 size)
    {
        var area = new Rect(place, size);
        float sum = 0;
        foreach ((Rect Area, float Weight) one in seen)
            sum += area.Meets(one.Area) ? one.Weight : 0;
        return sum;
    }

    private void SeeControls(IEnumerable<Widget> taught)
    {
        foreach (Widget button in taught)
            seen.Add((button.AreaOnCanvas.Grow(Clearance), Main));
        foreach (AnalogInputButton button in Controls.CurrentLayout!.Buttons)
            seen.Add((button.uiButton.AreaOnCanvas, Control));
        seen.Add((Controls.Joysticks[0].Widget.AreaOnCanvas, Control));
        if (MatchMinimap.instance is { IsActive: true } map)
            seen.Add((map.AreaOnCanvas, Control));
    }

    private void SeePeople(Camera camera)
    {
        cPlayer? steered = Controls.SteeredPlayer;
        foreach (cPlayer player in Scene.match.HomeTeam.players.Values.Concat(Scene.match.AwayTeam.players.Values))
        {
            bool isMain = player == steered
                || player.team.homeAway == Scene.match.teamVal && player.playerNum == Scene.match.playerOnBall;
            Add(player.GetPositionAbs(Scene.time).ToScreen(), isMain ? NameHeight : HeadHeight, isMain ? Main : Man);
        }
        Add(Scene.match.ball.getPositionAbs(Scene.time).ToScreen(true), 0, Main);
        if (steered != null)
            Add(steered.GetOppositionGoalPos().ToScreen(), NameHeight, Control);

        void Add(Vector3 feet, float height, float weight)
        {
            Vector2 canvas = InterfaceHost.CanvasSize;
            Vector3 low = camera.ToScreen(feet, canvas.X / canvas.Y);
            Vector3 high = camera.ToScreen(feet + height * Vector3.UnitY, canvas.X / canvas.Y);
            var bottom = new Vector2(low.X, low.Y) * canvas;
            var top = new Vector2(high.X, high.Y) * canvas;
            Rect area = Rect.Between(top.X, MathF.Min(top.Y, bottom.Y), bottom.X, bottom.Y);
            seen.Add((area.Grow(weight == Main ? Clearance : Gap), weight));
        }
    }
}
