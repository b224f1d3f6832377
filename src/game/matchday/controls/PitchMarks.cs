using VisualEngine;
using static ME.PitchData.Dimensions;
using static ME.SwipeKickShoot;

namespace Zavo;

/// <summary>The templates of what the controls draw on the pitch.</summary>
internal static class PitchMarks
{
    private const float GoalLine = Pitch.HalfLength, Third = Goal.Width / 3, Bar = Goal.CrossbarHeight;

    private static readonly Picture disc =
        new DrawnPicture(64, 64, static painter => painter.Oval(new Rect(2, 2, 60, 60), Colour.White));
    private static readonly Picture ring =
        new DrawnPicture(128, 128, static painter => painter.Arc(new Rect(4, 4, 120, 120), 0, 360, Colour.White, 10));

    public static SceneObject SwipeKick()
    {
        var root = new SceneObject();
        SceneObject widget = root.AddChild(new SceneObject("SwipeKickWidget"));
        PlateModel tap = Flat(root, "TappedIndicator", ring, 1, Colour.White);
        Text toast = root.AddChild(new Text { Name = "Toast" }.Hidden());
        widget.Add(new SwipeLayer
        {
            Widget = widget.Add(new LineModel()),
            PositionHelper = root.AddChild(new SceneObject("SwipePosition")),
            TappedIndicator = tap.Object.Hidden().Add(new SwipeTappedController(tap)),
            swipeKickUIController = widget.Add(new SwipeKickUIController(toast)),
            GoalColliders = [root.AddChild(GoalMouth(-1)), root.AddChild(GoalMouth(1))],
        });
        return root;
    }

    public static SceneObject Lines()
    {
        var root = new SceneObject();
        LineModel line = Line(root, "TackleLine", Look.Ink.WithAlpha(0.5f));
        line.Object.Add(new TackleLine(line));
        root.AddChild(KickArea());
        root.Add(new NameTags());
        return root;
    }

    public static SceneObject TargetMarker()
    {
        var root = new SceneObject { LocalPosition = new Vector3(0, -100, 0) };
        SceneObject onPitch = root.AddChild(new SceneObject("PitchVisual"));
        SceneObject inGoal = root.AddChild(new SceneObject("GoalVisual") { LocalEulerDegrees = new Vector3(0, 90, 0) });
        Flat(onPitch, "Centre", disc, 0.4f, Colour.White);
        inGoal.Add(new PlateModel(new Vector2(0.2f), disc) { Colour = Look.Accent });
        LineModel circle = Line(root, "CircleDisplay", Look.Accent);
        circle.IsClosed = true;
        root.Add(new SetPieceTargetUI
        {
            pitchVisual = onPitch, goalVisual = inGoal, CircleDisplay = circle,
            Halo = Flat(onPitch, "Halo", disc, 2, Colour.White.WithAlpha(0.22f)),
        });
        return root;
    }

    /// <summary>The markers that a figure carries for the controls.</summary>
    public static void LinkPlayer(cPlayer player)
    {
        if (SeController.instance.PlayerObjectBridge.GetPlayerTransform?.Invoke(player) is not { } figure)
            return;
        PlateModel taker = Flat(figure, "SetPieceMarker", ring, 1.9f, Look.Accent.WithAlpha(0.7f));
        taker.Enabled = false;
        taker.Object.Add(new Vorn_SetPieceControllerUI(taker)).SetPlayer(player);
        figure.AddChild(new SceneObject("TackleTarget")).Add(new TackleTargetUI()).SetPlayer(player);
        if (PlayerVisualStore.GetPlayerVisuals(player.Id)?.playerCircle is not { } marker)
            return;
        PlateModel energy = Flat(marker.Object, "EnergySprite", ring, 0.85f, Colour.White);
        energy.Enabled = false;
        energy.Object.Add(new Vorn_PlayerEnergyUI(energy)).SetPlayer(player);
    }

    /// <summary>Six zones between the posts, reaching a little over the bar, and one beside each post.</summary>
    private static SceneObject GoalMouth(int end)
    {
        var mouth = new SceneObject(end < 0 ? "GoalCollidersNegative" : "GoalCollidersPositive").Hidden();
        Zone(eShotTarget.Left, -2, 0, 1.5f);
        Zone(eShotTarget.Right, 2, 0, 1.5f);
        for (int column = -1; column <= 1; column++)
        {
            Zone(eShotTarget.BottomMiddle + column, column, 0, 0.5f);
            Zone(eShotTarget.TopMiddle + column, column, 0.5f, 1.5f);
        }
        return mouth;

        void Zone(eShotTarget target, int column, float low, float high) => mouth.AddChild(new SceneObject(target.ToString())
        {
            Layer = SwipeLayer.PitchMarkings,
            LocalPosition = new v3d(GoalLine * end, column * Third * end, (low + high) / 2 * Bar).ToScreen(true),
        }).Add(new SwipeKickShootZone(target, Third, (high - low) * Bar));
    }

    private static SceneObject KickArea()
    {
        var root = new SceneObject("SwipeKickArea");
        SceneObject start = root.AddChild(new SceneObject("SwipeZone")), cone = root.AddChild(new SceneObject("Cone"));
        Flat(start, "Disc", ring, 2, Colour.White).Object.LocalPosition = Vector3.Zero;
        var fill = new Material("Plain") { Queue = Material.TransparentQueue, IsTwoSided = true }
            .Set("_Color", Colour.White.WithAlpha(0.15f));
        root.Add(new SwipeKickAreaController
        {
            Widget = root.Add(new LineModel { LiesFlat = true, IsClosed = true }),
            swipeZone = start,
            Cone = cone.Add(new SwipeKickAreaMesh(cone.Add(new MeshModel { Material = fill, CastsShadow = false }))),
            TargetPositionMarker = Flat(root, "Target", disc, 0.8f, Look.Bad).Object,
            KickToTarget = Line(root, "KickToTarget", Look.Bad),
            BestPlayerLine = Line(root, "BestPlayerLine", Look.Accent),
            PlayerLine = () => Line(root, "PlayerLine", Look.Information),
            TargetOption = () => Flat(root, "TargetOption", disc, 0.5f, Look.Premium).Object,
        });
        return root;
    }

    private static LineModel Line(SceneObject parent, string name, Colour colour) =>
        parent.AddChild(new SceneObject(name)).Add(new LineModel { LiesFlat = true, StartColour = colour, EndColour = colour });

    private static PlateModel Flat(SceneObject parent, string name, Picture picture, float metres, Colour colour) => parent
        .AddChild(new SceneObject(name) { LocalPosition = new Vector3(0, 0.025f, 0), LocalEulerDegrees = new Vector3(90, 0, 0) })
        .Add(new PlateModel(new Vector2(metres), picture) { Colour = colour });
}
