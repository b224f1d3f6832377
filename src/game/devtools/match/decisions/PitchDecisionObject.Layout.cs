namespace Zavo;

public sealed partial class PitchDecisionObject
{
    public const int DestinationLines = 12;

    private static readonly Picture disc =
        new DrawnPicture(64, 64, static painter => painter.Oval(new Rect(2, 2, 60, 60), Colour.White));

    private static readonly Picture ring = new DrawnPicture(
        256, 256, static painter => painter.Arc(new Rect(4, 4, 248, 248), 0, 360, Colour.White, 4));

    private readonly SceneObject infoBox = new("infoBox");
    private readonly LabelModel textVisual = new(0.7f);
    private readonly PlateModel hitbox = new(new Vector2(1.4f), disc), radiusSprite = new(Vector2.One, ring),
        considerationSprite = new(Vector2.One, ring), targetRect = new(Vector2.One) { Colour = new Colour(1, 1, 0, 0.25f) };
    private readonly LineModel[] lineRenderers =
        [.. Enumerable.Range(0, DestinationLines).Select(static _ => DecisionDrawings.NewLine(plainColour))];
    private readonly PlateModel[] targetSprites =
        [.. Enumerable.Range(0, DestinationLines).Select(static _ => new PlateModel(new Vector2(0.8f), disc))];
    private readonly LineModel dashedLine = DecisionDrawings.NewLine(new Colour(1, 0.8f, 0)),
        ballPointVisual = DecisionDrawings.NewLine(new Colour(1, 0.5f, 0));

    protected override void OnCreated()
    {
        Flat("Hitbox", hitbox).Add(new CapsuleCollider { Radius = 0.7f });
        Object.AddChild(infoBox).Add(textVisual);
        infoBox.LocalPosition = new Vector3(0, 2.4f, 0);
        foreach ((LineModel line, PlateModel target) in lineRenderers.Zip(targetSprites))
        {
            Add("Destination", line);
            Flat("Target", target).SetActive(false);
        }
        Add("Pass target", dashedLine);
        Add("Ball points", ballPointVisual);
        Flat("Radius", radiusSprite).SetActive(false);
        Flat("Consideration", considerationSprite).SetActive(false);
        Flat("Target rectangle", targetRect).SetActive(false);
        Tint(matIdle);
    }

    private SceneObject Add(string name, Model model)
    {
        SceneObject item = Object.AddChild(new SceneObject(name));
        item.Add(model);
        item.SetActive(false);
        return item;
    }

    private SceneObject Flat(string name, Model plate)
    {
        SceneObject item = Object.AddChild(new SceneObject(name) { LocalEulerDegrees = new Vector3(90, 0, 0) });
        item.LocalPosition = new Vector3(0, AboveTurf, 0);
        return plate.On(item);
    }
}
