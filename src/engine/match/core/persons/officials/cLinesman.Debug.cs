namespace ME;

/// <summary>Further runs of an assistant referee. No match calls them.</summary>
public partial class cLinesman
{
    private int dumpedSections;
    private bool isTestedAtSpeed;

    /// <summary>Where he would stand for a side at an offset in time.</summary>
    public v3d GetFollowPlayPos(cTeam followingTeam, float interval) => PatrolPoint(followingTeam, interval);

    /// <summary>To his line level with a foul, or to a distance short of it.</summary>
    public float runToLinePos(v3d foulPos, float dist = 0f)
    {
        var onLine = new v3d(foulPos.vx, GetLinesmanYPosition(), 0f);
        v3d target = dist > 0f ? v3d.distanceFrom(onLine, dist, getPosition(0f)) : onLine;
        return newRun.moveToX(target, 0f, 9f, 9f);
    }

    public float getRotationToFacePitch(float time) => getPosition(time).vy > 0f ? 0f : MathF.PI;

    /// <summary>Runs to the developers' target, by turns to a halt and at full speed.</summary>
    public float testMovex()
    {
        isTestedAtSpeed = !isTestedAtSpeed;
        return newRun.moveToX(cDebugMatch.refTarget, isTestedAtSpeed ? 0f : 10f, 9f, 9f);
    }

    /// <summary>Writes the sections that his run has gained since the last call into a file of the data folder.</summary>
    public void debugDumpStats(int idx)
    {
        string file = Path.Combine(Application.DataFolder, $"linesman{idx}.txt");
        dumpedSections = Math.Min(dumpedSections, newRun.sectionCount);
        File.AppendAllLines(file, newRun.sections.Skip(dumpedSections).Select(section => section.ToString()));
        dumpedSections = newRun.sectionCount;
    }
}
