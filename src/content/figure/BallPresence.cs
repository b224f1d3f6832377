using System.Numerics;
using Platform;

namespace Content;

/// <summary>Keeps the ball easy to find: larger than life from afar, over a spot that spreads and pales as it rises.</summary>
internal sealed class BallPresence(MeshModel ball, PlateModel spot) : Component
{
    /// <summary>Of the picture's height: 12 pixels of 720.</summary>
    private const float LeastShare = 1 / 60f;

    /// <summary>From further off it would hide the man who has it.</summary>
    private const float MostGrowth = 2.5f;

    protected override void OnLateUpdate()
    {
        Vector3 place = ball.Object.Position;
        float wanted = (Camera.Main?.SeenHeightAt(place) ?? 0) * LeastShare / (2 * Ball.Radius);
        float growth = Math.Clamp(wanted, 1, MostGrowth);
        float risen = Shaping.Rise(0, 6, place.Y);
        ball.Material!.Set("_Growth", growth);
        // Somebody has caught it.
        ball.Enabled = !StandPlan.IsInCrowd(place);
        spot.Enabled = ball.IsActiveAndEnabled;
        spot.Size = new Vector2(Ball.Radius * growth * (3.4f + 2 * risen));
        spot.Colour = Colour.White.WithAlpha(0.85f - 0.25f * risen);
    }
}
