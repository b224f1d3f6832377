namespace ME.Crowds;

/// <param name="m_aimPos">The point on the pitch's axis that it faces.</param>
public sealed record CrowdColumn(int m_columnNum, Vector3 m_aimPos);
