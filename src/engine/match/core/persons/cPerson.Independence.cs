namespace ME;

public partial class cPerson
{
    /// <summary>The last added section that covers the time, or the first of the list, which stands for none.</summary>
    public cIndySection GetIndySectionAtTime(float time)
    {
        float at = Match.SimTime + time;
        for (int i = indyList.sections.Count - 1; i >= 1; i--)
        {
            var section = (cIndySection)indyList.sections[i];
            if (section.t <= at && at <= section.endTime)
                return section;
        }
        return (cIndySection)indyList.sections[0];
    }

    public indyTypes getIndyType(float time) => GetIndySectionAtTime(time).type;

    public bool isIndependent(float time) => getIndyType(time) != indyTypes.NONE;

    public bool IsAvailableToRun() => getIndyType(0f) == indyTypes.NONE;

    public bool IsAbleToTackle(float time) => getIndyType(time) is indyTypes.NONE or indyTypes.DEFENSIVE;

    /// <summary>
    /// Makes the person busy for a time span that replaces what was to follow. The times are offsets from the
    /// simulation time, with an end of 0 for the end of the run, or absolute times.
    /// </summary>
    public void setIndependent(indyTypes type, float start, float end, bool useSimTime = true)
    {
        if (useSimTime)
        {
            start += Match.SimTime;
            end = end == 0f ? newRun.stop : end + Match.SimTime;
        }
        indyList.ChopFrom(start);
        indyList.Add(new cIndySection(type, start, end));
    }

    public void ChopIndyListAtEnd(float time)
    {
        indyList.ChopFrom(time);
        AddFreeMoment(time);
    }

    /// <summary>Ends defensive actions at an absolute time; other kinds go on.</summary>
    public void ChopDefensiveIndySections(float time)
    {
        List<cMatchSection> sections = indyList.sections;
        for (int i = sections.Count - 1; i >= 0; i--)
        {
            var section = (cIndySection)sections[i];
            if (section.type != indyTypes.DEFENSIVE)
                continue;
            if (section.t > time && sections.Count > 1)
                sections.RemoveAt(i);
            else if (time < section.endTime)
                section.endTime = time;
        }
        AddFreeMoment(time);
    }

    /// <summary>Once for each section: lets the person come to rest where its own action ends.</summary>
    public void purifyIndependent(cIndySection section)
    {
        if (section.purified)
            return;
        section.purified = true;
        if (section.type is indyTypes.NONE or indyTypes.DEFENSIVE)
            return;
        if (newRun.stop < section.endTime)
            newRun.slowToStop(15f, 5f);
        newRun.FinishAtTime(section.endTime);
        moved = true;
        overrideFormations = false;
    }

    private void AddFreeMoment(float time) => indyList.Add(new cIndySection(indyTypes.NONE, time, time + 0.1f));
}
