namespace VisualEngine;

/// <summary>One straight or curved piece of the ball's way through a clip.</summary>
public sealed class BallPathPoint
{
    public float StartTime, EndTime;
    public Vector3 StartPosition, EndPosition;
    public Vector3 StartRotVelocity, EndRotVelocity;

    /// <summary>From the share of the time to the share of the way.</summary>
    public Curve LerpCurve = new();

    public bool isBezier;
    public List<Vector3>? bezierPoints;
    public List<Quaternion>? bezierRotations;

    public BallPathPoint(float st, float et, Vector3 sp, Vector3 ep, bool isBezier)
    {
        (StartTime, EndTime, StartPosition, EndPosition) = (st, et, sp, ep);
        SetBezier(isBezier);
    }

    public bool IsTimeInRange(float t) => StartTime <= t && t <= EndTime;

    public Vector3 GetStart() => isBezier ? bezierPoints![0] : StartPosition;

    public Vector3 GetEnd() => isBezier ? bezierPoints![^1] : EndPosition;

    public Vector3 SamplePosition(float t)
    {
        if (!IsTimeInRange(t))
            return t < StartTime ? StartPosition : EndPosition;
        return isBezier
            ? Bezier.GetPoint(bezierPoints![0], bezierPoints[1], bezierPoints[2], bezierPoints[3], Eased(t))
            : Vector3.Lerp(StartPosition, EndPosition, Eased(t));
    }

    public Vector3 SampleVelocity(float t)
    {
        if (isBezier)
            return Bezier.GetFirstDerivative(bezierPoints![0], bezierPoints[1], bezierPoints[2], bezierPoints[3], Eased(t));
        return EndTime == StartTime ? Vector3.Zero : (EndPosition - StartPosition) / (EndTime - StartTime);
    }

    public Vector3 SampleRotationVelocity(float t)
    {
        if (!IsTimeInRange(t))
            return t < StartTime ? StartRotVelocity : EndRotVelocity;
        return Vector3.Lerp(StartRotVelocity, EndRotVelocity, Eased(t));
    }

    public void SetBezier(bool val)
    {
        isBezier = val;
        if (bezierPoints is not { Count: > 0 })
            RefreshBezier();
    }

    public void RefreshBezier()
    {
        if (!isBezier)
            return;
        Vector3 third = (EndPosition - StartPosition) / 3;
        bezierPoints = [StartPosition, StartPosition + third, StartPosition + 2 * third, EndPosition];
        bezierRotations = [.. Enumerable.Repeat(Quaternion.Identity, 4)];
    }

    /// <summary>Ends this piece at a share of its way and gives the rest as a new one.</summary>
    public BallPathPoint SplitThisPoint(float lerp)
    {
        lerp = Math.Clamp(lerp, 0, 1);
        var rest = new BallPathPoint(
            float.Lerp(StartTime, EndTime, lerp), EndTime, Vector3.Lerp(StartPosition, EndPosition, lerp), EndPosition, isBezier);
        (EndTime, EndPosition) = (rest.StartTime, rest.StartPosition);
        RefreshBezier();
        return rest;
    }

    public void LineUpToNextPoint(BallPathPoint nextPoint) =>
        (EndTime, EndPosition, EndRotVelocity) = (nextPoint.StartTime, nextPoint.StartPosition, nextPoint.StartRotVelocity);

    public void LineUpToPrevPoint(BallPathPoint prevPoint) =>
        (StartTime, StartPosition, StartRotVelocity) = (prevPoint.EndTime, prevPoint.EndPosition, prevPoint.EndRotVelocity);

    /// <summary>The copy shares the curve and the control points.</summary>
    public BallPathPoint Duplicate() => (BallPathPoint)MemberwiseClone();

    private float Eased(float t)
    {
        float share = StartTime == EndTime ? 0 : Math.Clamp((t - StartTime) / (EndTime - StartTime), 0, 1);
        return Math.Clamp(LerpCurve.Evaluate(share), 0, 1);
    }
}
