/*
 * Lets a developer tag, drag and send players with the pointer, and draws marks over the pitch
 * that show their state. The per-frame entry point handles tagging, the target point and a debug
 * line; dragging and placing the tagged player are separate calls. Picks go through PickPoint,
 * which follows a ray from the debug camera down to the ground and gives pitch coordinates, and
 * toDrawCoords turns these back for drawing. The tagged player, the dragged player and the target
 * are static, so all instances share them.
 */
namespace ME;

/// <summary>
/// Pointer tools on the players of the shown match, for a host that calls <see cref="update"/> in every frame. Live times
/// count from <see cref="Match.SimTime"/>.
/// </summary>
public partial class cDebugMatch
{
    /// <summary>
    /// DrawStateOf only asks whether a player's flags are zero, so any other value would show his
    /// headings too.
    /// </summary>
    private const int Tagged = 3;
    private const float HeadingLength = 1.5f;

    private static readonly Colour red = new(1, 0, 0), black = new(0, 0, 0), green = new(0, 1, 0), blue = new(0, 0, 1);

    [OutlivesMatch] public static v3d refTarget;
    public static cPlayer? draggedPlayer, taggedPlayer;

    public v3d ballPos, offset;

    private static Camera? DebugCamera => MatchCameraController.instance?.getDebugCam();

    public void update(float liveTime)
    {
        tagPlayer(liveTime);
        setMovexTargetPoint(liveTime);
        debugDrawLine(toDrawCoords(ballPos), toDrawCoords(offset), Colour.White, 2);
    }

    public void debugOffset(v3d ballStartPos, v3d offsetFromBall) => (ballPos, offset) = (ballStartPos, offsetFromBall);

    /// <summary>
    /// Gives v3d.vNull unless button and key are both held and the pointer meets the pitch, so
    /// callers must test vx against v3d.NULL. As it asks for held and not pressed, the point
    /// follows the pointer from frame to frame.
    /// </summary>
    public v3d getClickPos() =>
        Input.IsHeld(0) && Input.IsHeld(Key.LeftControl) ? PickPoint() ?? v3d.vNull : v3d.vNull;

    public void tagPlayer(float liveTime)
    {
        // Only the frame of the press counts; a held button would switch the tag on and off in
        // every frame.
        if (Input.WasPressed(0) && Input.IsHeld(Key.LeftShift) && PickPoint() is { } point
            && cMatch.instance.findNearestPlayer(point, liveTime).nearest is { } nearest)
        {
            SwitchTag(nearest);
        }
        foreach (cTeam team in cMatch.instance.teams)
        {
            foreach ((_, cPlayer player) in team.teamPos)
                DrawStateOf(player, liveTime);
        }
        if (taggedPlayer != null)
            debugCross(toDrawCoords(taggedPlayer.getPosition(liveTime)), Colour.White);
    }

    public void setMovexTargetPoint(float liveTime)
    {
        // Without a valid click the last target stays, and its cross is still drawn.
        if (getClickPos() is { vx: not v3d.NULL } point)
            refTarget = point;
        debugCross(toDrawCoords(refTarget), blue);
    }

    /// <summary>
    /// The first frame with button and key held grabs the nearest player, later frames move that
    /// same player, and letting go of either releases him.
    /// </summary>
    public void dragPlayer(float liveTime)
    {
        if (!Input.IsHeld(0) || !Input.IsHeld(Key.LeftShift))
        {
            // The flag must fall before the reference is dropped, or he would stay held at the
            // dragged place.
            draggedPlayer?.debugPositionHack = false;
            draggedPlayer = null;
            return;
        }
        // With the pointer off the pitch a grabbed player stays grabbed and keeps his last place.
        if (PickPoint() is not { } point)
            return;
        if (draggedPlayer != null)
        {
            // Must come before the new place is written, or the previous one would be lost.
            draggedPlayer.debugPrevPositionHackPos = draggedPlayer.debugPositionHackPos;
            draggedPlayer.debugPositionHackPos = point;
        }
        else if (cMatch.instance.findNearestPlayer(point, liveTime).nearest is { } nearest)
        {
            nearest.debugPositionHack = true;
            // Both places start out equal, so the grab itself shows no movement between them.
            nearest.debugPrevPositionHackPos = nearest.debugPositionHackPos = point;
            draggedPlayer = nearest;
        }
    }

    /// <summary>
    /// The pitch lies in the XZ plane with its y axis reversed, and height is dropped: (10, 5) is
    /// drawn at (10, 0, -5), which fromDrawCoords turns back into (10, 5, 0).
    /// </summary>
    public static Vector3 toDrawCoords(v3d place) => new(place.vx, 0, -place.vy);

    public static v3d fromDrawCoords(Vector3 place) => new(place.X, -place.Z, 0);

    /// <summary>A wide line is several thin ones, spread across the view.</summary>
    public static void debugDrawLine(Vector3 p0, Vector3 p1, Colour colour, int width)
    {
        // A single line also has to leave here because the spread below divides by width - 1.
        if (width < 2)
        {
            Debug.DrawLine(p0, p1, colour);
            return;
        }
        Vector3 eye = DebugCamera?.Object.Position ?? Vector3.Zero;
        // The cross product is at right angles to both the line and the view, so the copies lie
        // side by side as seen from the camera. For width 4 they sit at -1/2, -1/6, 1/6 and 1/2 of
        // at most 0.08, a band of 0.08 or less.
        Vector3 across = Vector3.Cross(Rotations.Normalize(p1 - p0), Rotations.Normalize(eye - p0)) * width * 0.02f;
        for (int i = 0; i < width; i++)
        {
            Vector3 aside = across * (i / (width - 1f) - 0.5f);
            Debug.DrawLine(p0 + aside, p1 + aside, colour);
        }
    }

    public static void debugCross(Vector3 p, Colour colour)
    {
        debugDrawLine(p + new Vector3(0.5f, 0, 0.5f), p - new Vector3(0.5f, 0, 0.5f), colour, 3);
        debugDrawLine(p + new Vector3(-0.5f, 0, 0.5f), p + new Vector3(0.5f, 0, -0.5f), colour, 3);
    }

    public static void debugSquare(Vector3 p, Colour colour)
    {
        // The corners are p ± along and p ± across, one unit from the centre on each axis, so a
        // side is 2 long.
        Vector3 along = new(1, 0, 1), across = new(-1, 0, 1);
        debugDrawLine(p + along, p + across, colour, 3);
        debugDrawLine(p + along, p - across, colour, 3);
        debugDrawLine(p - along, p + across, colour, 3);
        debugDrawLine(p - along, p - across, colour, 3);
    }

    /// <summary>In a match that a developer has stopped, the tagged player runs to where he is sent.</summary>
    internal void PlaceTaggedPlayer()
    {
        if (taggedPlayer is not { } player || getClickPos() is not { vx: not v3d.NULL } point)
            return;
        player.syncToState();
        player.move(point, cSoccerEngine.runTypes.SPEED, player.maxSpeed(), stopAtEnd: 0.1f);
        player.setIndependent(indyTypes.OCCUPIED, 0, 0);
    }

    private static void SwitchTag(cPlayer nearest)
    {
        // The old mark goes first, so a switch leaves one marked player at most. Clicking the
        // tagged player again clears his flags and leaves nobody tagged.
        taggedPlayer?.debugRotFlags = 0;
        taggedPlayer = nearest == taggedPlayer ? null : nearest;
        taggedPlayer?.debugRotFlags = Tagged;
    }

    private static void DrawStateOf(cPlayer player, float liveTime)
    {
        Vector3 place = toDrawCoords(player.getPosition(liveTime));
        if (player.getIndyType(liveTime) != indyTypes.NONE)
            debugSquare(place, red);
        // Without sections the first and last lookups below would throw.
        if (player.debugRotFlags == 0 || player.rot.sections.Count == 0)
            return;
        DrawHeading(player.rot.sections[0].ang, red);
        DrawHeading(player.rot.sections[^1].ang, black);
        DrawHeading(player.rot.angle(liveTime), green);

        // Angle 0 gives (0, -1) on the pitch, drawn towards +Z; a quarter turn gives (1, 0), drawn
        // towards +X.
        void DrawHeading(float angle, Colour colour) => debugDrawLine(
            place, place + toDrawCoords(new v3d(MathF.Sin(angle), -MathF.Cos(angle), 0) * HeadingLength), colour, 4);
    }

    /// <summary>The place on the pitch under the pointer.</summary>
    private static v3d? PickPoint()
    {
        Vector2 screen = Input.PointerPosition / new Vector2(InterfaceHost.Width, InterfaceHost.Height);
        // Only a ray that points down can meet the ground ahead of the camera; otherwise, or
        // without a camera, there is no point. From height 10 with ray.Y = -0.5 the factor is -20,
        // so the point lies 20 rays ahead at height 0.
        return DebugCamera?.RayThrough(screen, (float)InterfaceHost.Width / InterfaceHost.Height) is (var origin, { Y: < 0 } ray)
            ? fromDrawCoords(origin - ray * (origin.Y / ray.Y))
            : null;
    }
}
