namespace ME;

public partial class SeController
{
    private BallTrail? ballTrail;
    private SceneObject? ballCollider;

    public void ShowBall() => ballVisual.SetActive(true);

    public void HideBall() => ballVisual.SetActive(false);

    private void MakeBall()
    {
        ball = Resources.Load<SceneObject>(BallTemplate)!;
        ball.Name = "BallSprite";
        ball.LocalScale *= localScale;
        ballVisual = ball.Find("BallVisual")!;
        ballLookTarget = ball.Find("BallLookTarget")!;
        ballDebugLine = ball.Find<LineModel>("DashedLine");
        ballTrail = ballVisual.Children[0].Get<BallTrail>();
        ballCollider = ballVisual.Find("BallDynamic");
        Object.Root.AddChild(ball);
    }

    private (SceneObject? Still, SceneObject? Moving) HangNets(SceneObject? goal)
    {
        SceneObject? moving = goal?.Find("GoalNet_Dynam");
        moving?.SetActive(false);
        moving?.Get<NetCloth>()?.Collider = ballCollider;
        return (goal?.Find("GoalNet_Static"), moving);
    }

    private void PlaceBall()
    {
        liveTime = MathF.Max(time - match.time, 0);
        match.ball.currentPos = match.ball.getPosition(liveTime);
        match.ball.DisplaySectionAtTime(liveTime);
        ballPos = debugBallMover ? ballMoverPos : match.ball.currentPos;
    }

    private void SpinBall()
    {
        v3d velocity = match.ball.getVelocity(liveTime);
        v3d spin = match.ball.angVel = match.ball.getPlayerAbs(time) != null ? v3d.zero : new v3d(velocity.vy, -velocity.vx, 0);
        Quaternion turned = ballRot + new Quaternion(-spin.vx, spin.vz, spin.vy, 0) * ballRot * (0.5f * deltaTime);
        ballRot = turned.Length() > float.Epsilon ? Quaternion.Normalize(turned) : Quaternion.Identity;
    }

    /// <summary>A net moves only while the ball is in its penalty area.</summary>
    private void UpdateGoalNets()
    {
        v3d corner = match.soccerEngine.places.penaltyArea[1].topLeft;
        bool isNear = !InFastMode && match.highlightState != cMatch.NORMAL_PLAY
            && MathF.Abs(ballPos.vx) > corner.vx && MathF.Abs(ballPos.vy) < MathF.Abs(corner.vy);
        bool awayMoves = isNear && ballPos.vx > 0, homeMoves = isNear && ballPos.vx < 0;
        awayDynamicGoalNetting?.SetActive(awayMoves);
        awayStaticGoalNetting?.SetActive(!awayMoves);
        homeDynamicGoalNetting?.SetActive(homeMoves);
        homeStaticGoalNetting?.SetActive(!homeMoves);
    }
}
