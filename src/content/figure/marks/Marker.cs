using System.Numerics;
using Assets.Character;
using Platform;

namespace Content;

/// <summary>The template of a player's marker. What stands above the head is measured for the usual view of a match.</summary>
internal static class Marker
{
    private const float BarWidth = 0.9f, BarHeight = 0.1f;

    private static readonly Colour night = Look.GroundBottom.WithAlpha(0.7f);
    private static readonly Picture ring = Ring(11), thinRing = Ring(5);
    private static readonly Picture disc =
        new DrawnPicture(64, 64, static painter => painter.Oval(new Rect(2, 2, 60, 60), Colour.White));
    private static readonly Picture pointer = Outline("M8 14 L56 14 L32 52 Z"), chevron = Outline("M32 6 L60 56 L32 42 L4 56 Z");

    public static SceneObject Make()
    {
        var root = new SceneObject("QevPlayerCircle");
        SceneObject overhead = Overhead(root), feet = root.AddChild(new SceneObject("AnimatedRing"));
        Flat(feet, "FeetCircle", ring, 1.15f).Colour = Colour.White.WithAlpha(0.8f);
        Label(overhead.AddChild(new SceneObject("NameLabel")), "PlayerName", y: 0.2f);

        // Arrow, bars and badges are shown whether or not the name is.
        Hidden(Plate(Billboard(root, "Focus", height: 1.98f), "FocusArrow", new Vector2(0, 0.68f), new Vector2(0.56f), pointer));
        SceneObject gauges = Billboard(root, "Gauges", height: 0), threat = Hidden(gauges, "Threat");
        SceneObject direction = Hidden(root, "DirectionArrow"), inControl = root.AddChild(new SceneObject("InControlVisual"));
        // At no angle it points along the pitch.
        SceneObject arrow = Flat(direction, "Arrow", chevron, 0.6f).Object;
        (arrow.LocalPosition, arrow.LocalEulerDegrees) = (arrow.LocalPosition with { X = 1.05f }, new Vector3(90, 90, 0));
        inControl.Add(new PlayerCircleVisual { PlayerCircle = Flat(inControl, "PlayerCircle", thinRing, 1.9f) })
            .PlayerCircle.Enabled = false;
        PlateModel power = Bar(gauges, "PowerIndicator", y: -0.72f, Look.Accent);
        // It also shows before a 50-50, when nobody may have charged anything yet.
        power.FillAmount = 0;
        PlateModel badge = Plate(overhead, "RatingCircle", new Vector2(0, 1.05f), new Vector2(0.56f), disc);

        root.Add(new MatchPlayerCircle
        {
            inControlVisual = inControl,
            inControlArrow = Plate(overhead, "InControlArrow", new Vector2(0, 0.62f), new Vector2(0.42f), pointer),
            DirectionArrow = direction,
            PowerIndicator = power.Object.Parent!,
            PowerIndicatorFill = power,
            PowerBarGradient = new Gradient((0, Look.Good), (0.6f, Look.Premium), (1, Look.Bad)),
            EnergyFill = Bar(gauges, "Energy", y: -0.54f, Look.Accent),
            longTermFitnessFill = Bar(gauges, "Fitness", y: -0.9f, Look.Good),
            threatText = Label(threat, "ThreatText", y: -1.2f),
            RatingCircle = badge,
            ratingColour = Plate(badge.Object, "RatingColour", default, new Vector2(0.46f), disc, order: 1),
            ratingText = Label(badge.Object, "RatingText", y: 0),
            editSelected = Hidden(Flat(root, "EditSelected", ring, 1.7f)),
            editHovered = Hidden(Flat(root, "EditHovered", thinRing, 2.1f)),
            runVisual = Line(root, "RunVisual"),
            currentRunVisual = Line(root, "CurrentRunVisual"),
            formationLine = FormationLine(root, "FormationLine", strength: 0.9f),
            formationLineTemp = FormationLine(root, "FormationLineTemp", strength: 0.45f),
            hitbox = Hidden(root, "Hitbox"),
            formationZone = Hidden(root, "FormationZone").Add(Zone()),
        }).Create();
        root.Find<Model>("EditSelected")!.Enabled = root.Find<Model>("EditHovered")!.Enabled = false;
        Flat(root, "DebugPos", disc, 0.3f).Enabled = false;
        return root;
    }

    private static SceneObject Overhead(SceneObject root)
    {
        SceneObject overhead = Billboard(root, "OverheadCanvas", height: 1.98f);
        overhead.Add(new FadeGroup());
        return overhead;
    }

    private static SceneObject Billboard(SceneObject root, string name, float height)
    {
        SceneObject canvas = root.AddChild(new SceneObject(name) { LocalPosition = new Vector3(0, height, 0) });
        canvas.Add(new SteadySize(canvas.Add(new CamFacingBillboard { reverseFace = true })));
        return canvas;
    }

    private static PlateModel Plate(SceneObject parent, string name, Vector2 at, Vector2 size,
        Picture? picture = null, int order = 0)
    {
        var plate = new PlateModel(size, picture) { Order = 2 + order };
        plate.Material!.Shader = "Sign";
        return parent.AddChild(new SceneObject(name) { LocalPosition = new Vector3(at, 0) }).Add(plate);
    }

    private static LabelModel Label(SceneObject parent, string name, float y)
    {
        var label = new LabelModel(0.42f) { Order = 4 };
        label.Material!.Shader = "Sign";
        return parent.AddChild(new SceneObject(name) { LocalPosition = new Vector3(0, y, 0) }).Add(label);
    }

    /// <summary>Gives the fill; its parent is the whole bar.</summary>
    private static PlateModel Bar(SceneObject parent, string name, float y, Colour colour)
    {
        PlateModel bar = Hidden(Plate(parent, name, new Vector2(0, y), new Vector2(BarWidth + 0.05f, BarHeight + 0.05f)));
        PlateModel fill = Plate(bar.Object, "Fill", default, new Vector2(BarWidth, BarHeight), order: 1);
        (bar.Colour, fill.Colour) = (night, colour);
        return fill;
    }

    private static PlateModel Flat(SceneObject parent, string name, Picture picture, float metres) => parent
        .AddChild(new SceneObject(name) { LocalPosition = new Vector3(0, 0.025f, 0), LocalEulerDegrees = new Vector3(90, 0, 0) })
        .Add(new PlateModel(new Vector2(metres), picture));

    private static LineModel Line(SceneObject root, string name) => Hidden(root, name).Add(new LineModel { LiesFlat = true });

    private static LineModel FormationLine(SceneObject root, string name, float strength)
    {
        LineModel line = Line(root, name);
        line.Object.Add(new GradientPalette(Fading(Colour.White), Fading(Look.Premium)));
        return line;

        Gradient Fading(Colour colour) => new(colour.WithAlpha(strength), colour.WithAlpha(strength / 3));
    }

    private static MeshModel Zone() => new(
        new MeshBuilder().Box(new Vector3(0, 0.015f, 0), new Vector3(8, 0, 8)).Build("formation zone"),
        new Material("Plain") { Queue = Material.TransparentQueue }.Set("_Color", Colour.White.WithAlpha(0.15f)))
    {
        CastsShadow = false,
    };

    private static SceneObject Hidden(SceneObject parent, string name)
    {
        var child = new SceneObject(name);
        child.SetActive(false);
        return parent.AddChild(child);
    }

    private static PlateModel Hidden(PlateModel plate)
    {
        plate.Object.SetActive(false);
        return plate;
    }

    private static DrawnPicture Ring(float width) => new(128, 128, painter =>
    {
        painter.Oval(new Rect(4, 4, 120, 120), Colour.White.WithAlpha(0.1f));
        painter.Frame(new Rect(4, 4, 120, 120), Colour.White.WithAlpha(0.8f), width, corner: 60);
    });

    private static DrawnPicture Outline(string path) => new(64, 64, painter =>
    {
        var shape = new Shape(path);
        painter.Stroke(shape, night, 7);
        painter.Draw(shape, Colour.White);
    });
}
