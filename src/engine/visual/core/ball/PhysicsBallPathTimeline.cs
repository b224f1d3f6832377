using ME;

namespace VisualEngine;

/// <summary>The flights that the simulation made, in order. The first is a ball at rest, which always stays.</summary>
public sealed partial class PhysicsBallPathTimeline
{
    public const float k_Mass = MatchConst.k_BallMass;
    public const float k_Radius = MatchConst.k_BallRadius;

    public bool EnableBallPath = true;
    public bool EnableBallTarget = true;

    private readonly BallTimeline? m_ballTimeline;
    private List<TravelSection> ballTravel;

    public PhysicsBallPathTimeline(BallTimeline? ballTimeline)
    {
        m_ballTimeline = ballTimeline;
        var atRest = new TravelSection { Source = TravelSection.CreationSource.Default };
        atRest.AddCurve(new CurveSection(0, default, default, default, Quaternion.Identity, 0, 0, false, false, null));
        ballTravel = [atRest];
    }

    public List<TravelSection> GetBallTravelPath() => ballTravel;

    public void OverrideBallTravelPath(List<TravelSection> newPath) => ballTravel = newPath;

    public int TravelSectionCount() => ballTravel.Count;

    public TravelSection TravelSectionAtIndex(int index) => ballTravel[index];

    public TravelSection TravelSectionAtTime(float time) => ballTravel[TravelIndexAtTime(time)];

    /// <summary>At the time of a kick, the flight that leaves it.</summary>
    public int TravelIndexAtTime(float time)
    {
        for (int i = ballTravel.Count - 1; i > 0; i--)
        {
            if (ballTravel[i].StartTime <= time)
                return i;
        }
        return 0;
    }

    public CurveSection SectionAtTime(float time) => TravelSectionAtTime(time).GetSectionAtTime(time);

    public CurveSection GetCurveSection(float time) => SectionAtTime(time);

    public Person? BallHolder(float time, CurveSection? section = null) => (section ?? SectionAtTime(time)).Person;

    public float GetLastKickTime(float time) => ballTravel[Math.Max(TravelIndexAtTime(time) - 1, 0)].StartTime;

    public float GetNextKickTime(float time) => ballTravel[Math.Min(TravelIndexAtTime(time) + 1, ballTravel.Count - 1)].StartTime;

    /// <summary>The simulation may still replace the last flight.</summary>
    public float GetLastValidEntryTime() => ballTravel.Count < 2 ? 0 : ballTravel[^2].StartTime;

    /// <summary>The flight that arrives at the touch at this time has not been seen yet.</summary>
    public bool IsTravelSectionInFuture(float time) =>
        VisualEngineManager.ShownTime < TravelSectionAtTime(GetLastKickTime(time)).StartTime;

    /// <summary>
    /// Replaces the unseen flights that start with it or later. One that should have been seen by now is dropped.
    /// </summary>
    public void AddSection(TravelSection section)
    {
        float now = VisualEngineManager.ShownTime;
        while (ballTravel.Count > 1 && section.StartTime <= ballTravel[^1].StartTime && now <= ballTravel[^1].StartTime)
            ballTravel.RemoveAt(ballTravel.Count - 1);
        if (now < section.StartTime)
            ballTravel.Add(section);
        m_ballTimeline?.ContactBallPathTimeline.setEndTime(section.StartTime);
    }

    public void RemoveSegemntAtIndex(int index)
    {
        if (index < ballTravel.Count)
            ballTravel.RemoveAt(index);
    }

    public void ChopStart(float time)
    {
        while (ballTravel.Count > 2 && time > ballTravel[2].StartTime)
            ballTravel.RemoveAt(1);
    }

    public void ChopEnd(float time) => RemoveFlights(start => start >= time);

    private void RemoveFlights(Predicate<float> byStartTime)
    {
        for (int i = ballTravel.Count - 1; i >= 1; i--)
        {
            if (byStartTime(ballTravel[i].StartTime))
                ballTravel.RemoveAt(i);
        }
    }
}
