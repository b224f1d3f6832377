/*
 * A coloured segment that can tell whether it may be drawn at the moment. CanDraw joins its
 * visibility flag with its type and, for time-based lines, asks DebugLineDrawrer about the time.
 * DrawLine does not check this, so the caller must.
 */
using static System.FormattableString;

namespace VisualEngine;

public class DebugLine(Vector3 start, Vector3 end, Colour colour = default, float startTime = 0, float endTime = 0)
{
    public Vector3 m_startPos = start;
    public Vector3 m_endPos = end;
    public Colour m_lineColor = colour;
    public float m_startTime = startTime;
    public float m_endTime = endTime;
    /// <summary>
    /// Starts as Permenant, the zero value, so the two times limit nothing until the type is
    /// changed.
    /// </summary>
    public DebugLineType m_myType;
    public bool m_canDraw = true;

    public virtual Vector3 GetStart() => m_startPos;

    public virtual Vector3 GetEnd() => m_endPos;

    public bool CanDraw() => m_canDraw && m_myType switch
    {
        DebugLineType.Permenant => true,
        DebugLineType.TimeBased => DebugLineDrawrer.IsTimeInRange(m_startTime, m_endTime),
        _ => false,
    };

    public void DrawLine() => Debug.DrawLine(GetStart(), GetEnd(), m_lineColor);

    public override string ToString() => Invariant($"{m_startPos} to {m_endPos} Times {m_startTime} to {m_endTime}");
}
