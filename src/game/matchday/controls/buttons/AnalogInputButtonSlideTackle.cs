namespace Zavo;

public sealed class AnalogInputButtonSlideTackle() : TackleButton(Type.SlideTackle)
{
    public const float TimeBuffer = 0.1f, radius = 1.5f;

    private const float HighestHolder = 0.3f, SlideMetres = 3, SuperSlideMetres = 8;

    public static AnalogInputButtonSlideTackle? instance => Find<AnalogInputButtonSlideTackle>();

    public static bool HasPressedSlideTackle { get; set; }

    public static bool IsHoldingTackle => instance?.IsHeld == true;

    public static bool CanTackle => instance?.IsTackling == true;

    public static bool CanPlayerTackle() => CanTackle && Match.engineStateVal == engineStates.PLAYER_IN_CONTROL;

    public static cPlayer? GetSlideTacklingPlayer(TeamID team) =>
        HasPressedSlideTackle && team == Match.managedTeam
            ? SwipeKickInputController.Instance.GetContestingPlayerOnTeam(team)
            : null;

    public bool IsSuperSlidePossible(cPlayer? player) => IsSuperPossible(player) && IsStateValidForSlide(isSuperSlide: true)
        && Match.plan?.actions.ElementAtOrDefault(Match.planIndex)?.type is null or cAction.Type.DRIBBLE;

    public void PerformSuperSlide()
    {
        ModularMatchSections.isSuperSlide = true;
        PerformSuper();
    }

    public bool IsStateValidForSlide(bool isSuperSlide) => Match.WillPlayerOnBallStayOnBall()
        && (isSuperSlide || Match.nextStateTime - Scene.time >= TimeBuffer || Scene.time - Match.time <= TimeBuffer);

    /// <summary>Whether his run meets the dribbler's, or he is near enough anyway.</summary>
    public bool CanPerformSlideTackle(cPlayer player, bool isSuperSlide)
    {
        if (Scene.GetCurrentPlayerOnBall() is not { } holder || holder.GetPositionAbs(Scene.time).vz > HighestHolder)
            return false;
        float now = Scene.time - ME.Match.SimTime;
        Vector2 him = holder.getPosition(now).toVector2(), from = player.getPosition(now).toVector2();
        Vector2 to = from + player.getVelocity(now).toVector2();
        Vector2 slant = new(radius / 2, radius / 2), other = new(radius / 2, -radius / 2);
        return Cross(him, him + holder.getVelocity(now).toVector2(), from, to)
            || Cross(him + slant, him + other, from, to) || Cross(him + other, him - slant, from, to)
            || Cross(him - slant, him - other, from, to) || Cross(him - other, him + slant, from, to)
            || Vector2.Distance(him, from) < (isSuperSlide ? SuperSlideMetres : SlideMetres);
    }

    /// <summary>Shows developers a line between two points of the pitch.</summary>
    public static void DrawVector2Line(Vector2 p1, Vector2 p2, Colour colour) =>
        Debug.DrawLine(new v3d(p1.X, p1.Y, 0).ToScreen(true), new v3d(p2.X, p2.Y, 0).ToScreen(true), colour);

    private static bool Cross(Vector2 a, Vector2 b, Vector2 c, Vector2 d) =>
        !same_sign(Side(a, b, c), Side(a, b, d)) && !same_sign(Side(c, d, a), Side(c, d, b));

    private static bool same_sign(float a, float b) => a * b >= 0;

    private static float Side(Vector2 from, Vector2 to, Vector2 point) =>
        (to.X - from.X) * (point.Y - from.Y) - (to.Y - from.Y) * (point.X - from.X);
}
