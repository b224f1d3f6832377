/*
 * Shows the hand and shifts it diagonally by 50, depending on which half of the canvas it is in;
 * in the lower half it is also turned by 180 degrees.
 */
namespace Zavo;

/// <summary>The pointing hand of the tutorials, which keeps away from the nearest corner of the page.</summary>
public sealed class HandAnimationController : Component
{
    private const float cornerOffset = 50, bottomCornerRotation = 180;

    private float zRotation;

    private Widget Hand => (Widget)Object;

    public void InitialiseHandPosition()
    {
        Hand.SetActive(true);
        Vector2 canvas = InterfaceHost.CanvasSize;
        // A hand wholly outside the canvas keeps its offset and turn.
        if (Rect.Common(Hand.AreaOnCanvas, new Rect(Vector2.Zero, canvas)).IsEmpty)
            return;
        // Cleared first, so that an earlier shift can't sway the measurement below.
        Hand.Offset = Vector2.Zero;
        bool isNearTop = Hand.AreaOnCanvas.Centre.Y <= canvas.Y / 2;
        if (!isNearTop)
            zRotation = bottomCornerRotation;
        Hand.Offset = isNearTop ? new Vector2(cornerOffset, cornerOffset) : new Vector2(-cornerOffset, -cornerOffset);
        Hand.TurnDegrees += zRotation;
    }
}
