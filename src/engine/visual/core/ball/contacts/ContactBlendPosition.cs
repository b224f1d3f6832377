/*
 * Gives a blend end that stays at one point, with virtual members through which a subclass can
 * answer differently.
 */
namespace VisualEngine;

/// <summary>An end of a blend.</summary>
public class ContactBlendPosition(Vector3 position = default)
{
    public Vector3 m_fixedValue = position;
    public ContactBlendType myType;

    public virtual bool IsDynamic() => false;

    public virtual bool MultiplePoints() => false;

    public virtual Vector3 GetPosition() => m_fixedValue;
}
