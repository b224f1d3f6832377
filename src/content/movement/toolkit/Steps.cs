using System.Numerics;
using static Content.Shaping;

namespace Content;

/// <summary>
/// The way of one foot: where it stands, and what it passes through between. Left to itself it swings like a runner's.
/// </summary>
public sealed class Steps(Motion motion, int side)
{
    private const float ShortestSwingSeconds = 0.17f, ShortestStandSeconds = 0.07f, PivotDegrees = 42, LongestStance = 0.92f;

    private readonly List<(Stand Stand, bool IsPlaced)> planned = [];
    private readonly List<(float Time, Vector3 Ankle, Vector3 Hang, Vector3? Velocity)> passes = [];
    private Stand[] stands = [];
    private Flight[] flights = [];

    private sealed record Flight(float From, float To, FootGoal? Start, FootGoal? End, VectorTrack? Way, VectorTrack? Hang);

    public IReadOnlyList<Stand> Stands => stands;

    /// <summary>Stands with the ball of the foot at a place of the ground.</summary>
    public Steps Plant(float from, float to, Vector3 place, float heading)
    {
        planned.Add((new Stand(from, to, Flat(place), heading), true));
        return this;
    }

    /// <summary>Stands where it carries the body best in that time. It leaves earlier when it is needed elsewhere.</summary>
    public Steps Step(float from, float to)
    {
        planned.Add((new Stand(from, to, default, 0), false));
        return this;
    }

    /// <summary>
    /// Leads the ankle through a point of the figure's own space, the foot hanging on its shin by these degrees.
    /// </summary>
    public Steps Pass(float time, Vector3 ankle, float toesDown = 15, float turnedOut = 0, float soleIn = 0,
        Vector3? velocity = null)
    {
        passes.Add((time, ankle, new Vector3(toesDown, turnedOut, soleIn), velocity));
        return this;
    }

    internal void Prepare()
    {
        if (planned.Count == 0 && passes.Count == 0)
            Step(-Stand.Ever, Stand.Ever);
        planned.Sort(static (a, b) => a.Stand.From.CompareTo(b.Stand.From));
        passes.Sort(static (a, b) => a.Time.CompareTo(b.Time));
        List<Stand> made = [];
        for (int i = 0; i < planned.Count; i++)
        {
            Stand stand = planned[i].IsPlaced ? planned[i].Stand : Placed(i);
            // Nobody lifts a foot to put it down where it was.
            if (made is [.., var last] && Vector3.Distance(last.Place, stand.Place) < 0.05f
                && MathF.Abs(last.Heading - stand.Heading) < 15
                && !passes.Exists(pass => pass.Time > last.To && pass.Time < stand.From))
                made[^1] = last with { To = stand.To };
            else
                made.Add(stand);
        }
        stands = [.. made];
        flights = [.. Enumerable.Range(0, stands.Length + 1).Select(FlightBefore)];
    }

    internal FootGoal At(float time)
    {
        int next = IndexAt(time);
        if (next < stands.Length && time >= stands[next].From)
            return Standing(stands[next], time);
        Flight flight = flights[next];
        if (flight.Way == null && (flight.Start == null || flight.End == null))
            return (flight.Start ?? flight.End!.Value) with { IsPlanted = false };

        float seconds = flight.To - flight.From, share = (time - flight.From) / seconds;
        Gait gait = motion.Root.GaitAt(time);
        float letGo = flight.Way == null ? seconds * Mix(0.5f, 0.25f, gait.Running) : 0.1f;
        float leaving = flight.Start == null ? 0 : Rise(flight.From + letGo, flight.From, time);
        float landing = flight.End == null ? 0 : Rise(flight.To - letGo, flight.To, time);
        Quaternion turn = (leaving > landing ? flight.Start : flight.End)?.Turn ?? Quaternion.Identity;
        return new FootGoal(
            flight.Way?.At(time) ?? Swing.Ankle(flight.Start!.Value.Ankle, flight.End!.Value.Ankle, share, gait),
            turn, MathF.Max(leaving, landing),
            flight.Hang?.At(time) ?? new Vector3(Swing.ToesDown(share, gait), gait.ToesOutDegrees, 0), IsPlanted: false);
    }

    /// <summary>1 at a moment of the foot's flight, and 0 shortly before and after it and whenever the foot stands.</summary>
    internal float Around(float moment, float time)
    {
        Flight flight = flights[IndexAt(moment)];
        return Fade(MathF.Max(flight.From, moment - 0.14f), moment, moment, MathF.Min(flight.To, moment + 0.14f), time);
    }

    private int IndexAt(float time)
    {
        int index = 0;
        while (index < stands.Length && stands[index].To < time)
            index++;
        return index;
    }

    private Stand Placed(int index)
    {
        Stand stand = planned[index].Stand;
        float needed = index + 1 < planned.Count ? planned[index + 1].Stand.From - ShortestSwingSeconds : Stand.Ever;
        if (passes.FindIndex(pass => pass.Time > stand.From) is >= 0 and var next)
            needed = MathF.Min(needed, passes[next].Time - 0.08f);
        stand = stand with { To = MathF.Max(MathF.Min(stand.To, needed), stand.From + ShortestStandSeconds) };
        while (stand.To - stand.From < 2
            && Vector3.Distance(motion.Root.At(stand.From), motion.Root.At(stand.To)) > LongestStance)
            stand = stand with { To = stand.To - 0.01f };

        float middle = (MathF.Max(stand.From, -2) + MathF.Min(stand.To, motion.Length + 2)) / 2;
        Gait gait = motion.Root.GaitAt(middle);
        float heading = motion.Root.HeadingAt(middle) + gait.OpeningDegrees * motion.Sidestep;
        // Who speeds up pushes from behind, who brakes or turns props himself against it.
        Vector3 prop = motion.Push(middle) * -0.2f;
        Vector3 below = (motion.Root.At(MathF.Max(stand.From, -2)) + motion.Root.At(MathF.Min(stand.To, motion.Length + 2))) / 2;
        Vector3 place = below + Turned(gait.Footing(side), heading) + prop;
        return stand with { Place = place, Heading = heading + side * gait.ToesOutDegrees };
    }

    private FootGoal Standing(Stand stand, float time)
    {
        float facing = motion.Root.HeadingAt(time);
        // When the hips turn further than the leg can, the foot pivots on its ball.
        float hips = facing + motion.HipsHeadingAt(time);
        float heading = hips + Math.Clamp(Wrapped(stand.Heading - hips), -PivotDegrees, PivotDegrees);
        float pitch = HeelDegrees(stand, time);
        Quaternion turn = Euler(pitch, heading - facing, 0);
        Vector3 ball = motion.Root.Seen(time, stand.Place) with { Y = Footing.BallHeight(pitch) };
        return new FootGoal(ball - Vector3.Transform(Footing.Ball, turn), turn, 1, default, IsPlanted: true);
    }

    /// <summary>A foot that lands ahead comes down on its heel; one that is left behind rolls up on its ball.</summary>
    private float HeelDegrees(Stand stand, float time)
    {
        float seconds = MathF.Min(stand.To - stand.From, 0.5f), degrees = 0;
        if (time < stand.From + seconds * 0.3f)
        {
            Gait gait = motion.Root.GaitAt(stand.From);
            float ahead = Ahead(stand, stand.From), heelFirst = Mix(-15, Mix(-7, 12, gait.Sprinting), gait.Running);
            degrees = (heelFirst * Rise(0.1f, 0.4f, ahead) + 34 * Rise(0.12f, -0.3f, ahead))
                * Rise(stand.From + seconds * 0.3f, stand.From, time);
        }
        float rolled = MathF.Max(1 - (stand.To - time) / (seconds * 0.62f), 0);
        if (rolled == 0)
            return degrees;
        float behind = Ahead(stand, stand.To);
        // A walker's foot leaves flatter the more it goes sideways: mixed with a backward step, its toes would sink.
        Gait leaving = motion.Root.GaitAt(stand.To);
        float heel = 1 - leaving.Crabwise * (1 - leaving.Running);
        return degrees + heel * (10 * Rise(0.35f, 0.1f, behind) + 48 * Rise(0.05f, -0.42f, behind)) * rolled * rolled;
    }

    private float Ahead(Stand stand, float time) => Vector3.Dot(stand.Place - motion.Root.At(time), Towards(stand.Heading));

    private Flight FlightBefore(int next)
    {
        float from = next > 0 ? stands[next - 1].To : -Stand.Ever, to = next < stands.Length ? stands[next].From : Stand.Ever;
        FootGoal? start = next > 0 ? Standing(stands[next - 1], from) : null;
        FootGoal? end = next < stands.Length ? Standing(stands[next], to) : null;
        var led = passes.FindAll(pass => pass.Time > from && pass.Time < to);
        if (led.Count == 0)
            return new Flight(from, to, start, end, null, null);

        if (start != null)
            led.Insert(0, (from, start.Value.Ankle, new Vector3(20, 5, 0), GroundGoingBy(from) + new Vector3(0, 0.9f, 0)));
        if (end != null)
            led.Add((to, end.Value.Ankle, new Vector3(0, 5, 0), GroundGoingBy(to) - new Vector3(0, 0.7f, 0)));
        var way = new VectorTrack([.. led.Select(pass => new Moment(pass.Time, pass.Ankle))]);
        foreach (var pass in led.Where(pass => pass.Velocity != null))
            way.Sloping(pass.Time, pass.Velocity!.Value);
        return new Flight(from, to, start, end, way, new VectorTrack([.. led.Select(pass => new Moment(pass.Time, pass.Hang))]));
    }

    private Vector3 GroundGoingBy(float time) => Turned(motion.Root.VelocityAt(time), -motion.Root.HeadingAt(time)) * -0.5f;
}
