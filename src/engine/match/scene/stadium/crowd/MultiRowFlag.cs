namespace ME.Crowds;

/// <summary>Leans a flag back, so that it lies over the heads of several rows.</summary>
public sealed class MultiRowFlag : Component
{
    public float m_xAngle = -50;

    protected override void OnStart() =>
        Object.Rotation = Rotations.FromEulerDegrees(new Vector3(m_xAngle, Rotations.ToEulerDegrees(Object.Rotation).Y, 0));
}
