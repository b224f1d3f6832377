namespace ME;

/// <summary>Aids for looking at what a person does of his own accord, and for ending it. No match calls them.</summary>
public partial class cPerson
{
    /// <summary>Set by a developer: a sliding man follows the one he slid at.</summary>
    [WhenShown] public bool IndyDebug;

    /// <summary>The run that the last loaded state replaced.</summary>
    [WhenShown] public cNewRun? m_oldRun;

    /// <summary>When his own actions begin.</summary>
    public string GetIndyDebug() => string.Concat(indyList.sections.Select(section => section.t + ", "));

    public void BinOffIndyList() => indyList = new cMatchList(new cIndySection(indyTypes.NONE, 0f, 0f));

    public void ClearIndyList()
    {
        indyList.chopEndAtTime(0f);
        indyList.chopStart(0f);
        AddFreeMoment(Match.SimTime);
    }

    public void SyncToVisibleTime(float visibleTime)
    {
        newRun.SyncToVisibleTime(visibleTime);
        newRot.syncToLiveTime(visibleTime);
    }
}
