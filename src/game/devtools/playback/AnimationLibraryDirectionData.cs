/*
 * Copies a direction and a weight onto its object as local rotation and uniform scale, and
 * refreshes both when either is set.
 */
namespace VisualEngine;

/// <summary>An arrow for a direction and its weight.</summary>
public sealed class AnimationLibraryDirectionData : Component
{
    public Vector3 directionVisualEuler, directionVisualScale = Vector3.One;

    /// <summary>Degrees about the three axes.</summary>
    public Vector3 Direction
    {
        get;
        set
        {
            field = value;
            UpdateDirectionVisual();
        }
    }

    /// <summary>
    /// The starting 1 goes into the backing field without running the setter.
    /// </summary>
    public float Weight
    {
        get;
        set
        {
            field = value;
            UpdateDirectionVisual();
        }
    } = 1;

    /// <summary>
    /// Direction is assigned first, so the first of the two refreshes still uses the old weight.
    /// </summary>
    public void SetDirection(Vector3 newDirection, float newWeight) => (Direction, Weight) = (newDirection, newWeight);

    public void UpdateDirectionVisual()
    {
        (directionVisualEuler, directionVisualScale) = (Direction, new Vector3(Weight));
        Object?.LocalEulerDegrees = directionVisualEuler;
        Object?.LocalScale = directionVisualScale;
    }
}
