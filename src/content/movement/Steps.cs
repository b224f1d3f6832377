using System.Numerics;
using Platform;

namespace Content;

/// <summary>The way of one foot over the ground: where it stands, and between that it swings to the next place.</summary>
public sealed class Steps(int side, float lift, params Stand[] stands)
{
    private const float PushOffSeconds = 0.12f, StrikeSeconds = 0.08f, PushOffDegrees = 42, StrikeDegrees = -8;

    /// <summary>Puts the foot into a pose whose travel is set already.</summary>
    public void Place(Pose pose, float time)
    {
        int next = Array.FindIndex(stands, stand => stand.To >= time);
        Stand at = next < 0 ? stands[^1] : stands[next];
        if (next <= 0 || time >= at.From)
        {
            bool staysPut = next < 0 || next == stands.Length - 1;
            float pitch = staysPut ? 0 : PushOffDegrees * Loft.Rise(at.To - PushOffSeconds, at.To, time);
            if (next > 0 && time < at.From + StrikeSeconds)
                pitch = StrikeDegrees * (1 - (time - at.From) / StrikeSeconds);
            Put(pose, new Vector3(at.X, Footing.Ground, at.Z), pitch, at.Heading);
            return;
        }
        Stand before = stands[next - 1];
        float s = (time - before.To) / (at.From - before.To), eased = s * s * (3 - 2 * s);
        Put(pose,
            new Vector3(before.X + (at.X - before.X) * eased, Footing.Ground + lift * MathF.Sin(s * MathF.PI),
                before.Z + (at.Z - before.Z) * eased),
            PushOffDegrees + (StrikeDegrees - PushOffDegrees) * Loft.Rise(0.1f, 0.9f, s),
            before.Heading + (at.Heading - before.Heading) * eased);
    }

    /// <summary>The ground stays where it is while the body travels over it.</summary>
    private void Put(Pose pose, Vector3 ball, float pitchDegrees, float headingDegrees) =>
        Put(pose, side, ball, pitchDegrees, headingDegrees);

    public static void Put(Pose pose, int side, Vector3 ball, float pitchDegrees, float headingDegrees)
    {
        Vector3 seen = Vector3.Transform(ball - pose.Travel, Quaternion.CreateFromAxisAngle(Vector3.UnitY, -pose.TravelHeading));
        Footing.Place(pose, side, seen, pitchDegrees, headingDegrees - pose.TravelHeading * 180 / MathF.PI);
    }
}
