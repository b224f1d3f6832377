using System.Numerics;
using Assets.Character;
using Platform;

namespace Content;

/// <summary>
/// Lifts a name over the name of a man who stands before him. Places count in units of the label, whose size on the screen
/// is the same from near and from afar.
/// </summary>
internal sealed class NameRoom(CamFacingBillboard billboard, LabelModel label) : Component
{
    private const float LineHeight = 0.46f, Gap = 0.12f, SettleSeconds = 0.12f;

    private static readonly List<NameRoom> shown = [];

    private readonly LabelModel label = label;
    private readonly float restHeight = label.Object.LocalPosition.Y;
    private Vector2 place;
    private float lift, speed;

    protected override void OnEnabled() => shown.Add(this);

    protected override void OnDisabled()
    {
        shown.Remove(this);
        (lift, speed) = (0, 0);
    }

    protected override void OnLateUpdate()
    {
        if (billboard.renderCam is not { } camera)
            return;
        Vector3 seen = Vector3.Transform(Object.Position, camera.View) / Object.LocalScale.X;
        place = new Vector2(seen.X, seen.Y);
        float wanted = 0;
        foreach (NameRoom other in shown)
        {
            bool isUnder = other != this && other.place.Y < place.Y;
            if (isUnder && MathF.Abs(other.place.X - place.X) < (label.Size.X + other.label.Size.X) / 2 + Gap)
                wanted = MathF.Max(wanted, other.place.Y + other.lift + LineHeight - place.Y);
        }
        lift = Smoothing.Damp(lift, wanted, ref speed, SettleSeconds, Clock.Delta);
        label.Object.LocalPosition = label.Object.LocalPosition with { Y = restHeight + lift };
    }
}
