namespace ME;

/// <summary>The same operations on the vector itself.</summary>
public partial struct v3d
{
    public readonly float length() => length(this);

    public readonly float lengthSquared() => lengthSquared(this);

    public readonly float directionXY() => directionXY(this);

    public v3d normalize() => normalize(ref this);

    public v3d normScale(float s) => normScale(ref this, s);

    public v3d scale(float s) => scale(ref this, s);

    public v3d setLengthXY(float val) => setLengthXY(ref this, val);

    public v3d pitchPos(float goalDirection) => pitchPos(ref this, goalDirection);

    public v3d rotateXY(float angle) => rotateXY(ref this, angle);

    public v3d rotateXZ(float angle) => rotateXZ(ref this, angle);
}
