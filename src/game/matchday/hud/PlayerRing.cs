namespace Zavo;

/// <summary>The turning ring on which the user's players stand, in the colour of their cards.</summary>
internal static class PlayerRing
{
    private const float Metres = 1.25f, DegreesASecond = 40;

    private static readonly Picture arcs = new DrawnPicture(128, 128, static painter =>
    {
        for (int arc = 0; arc < 3; arc++)
            painter.Arc(new Rect(8, 8, 112, 112), arc * 120, 104, Colour.White, 11);
    });

    public static SceneObject Make(int cardType)
    {
        var ring = new SceneObject();
        ring.AddChild(Flat("Arcs", arcs, Metres, PlayerPuck.GetColorForRating(cardType)).Object);
        ring.Add(new EveryFrame(() => ring.LocalEulerDegrees = new Vector3(0, (float)Clock.Time * DegreesASecond % 360, 0)));
        return ring;
    }

    /// <summary>A picture that lies on the grass.</summary>
    public static PlateModel Flat(string name, Picture picture, float metres, Colour colour) =>
        new SceneObject(name) { LocalPosition = new Vector3(0, 0.03f, 0), LocalEulerDegrees = new Vector3(90, 0, 0) }
            .Add(new PlateModel(new Vector2(metres), picture) { Colour = colour });
}
