namespace ME;

public partial class cPerson
{
    public void playerMoved(bool val, bool noFormations) => throw new NotImplementedException();
    public void setNewRun() => throw new NotImplementedException();
    public void syncToState() => throw new NotImplementedException();
    public void syncToLiveTime(float liveTime) => throw new NotImplementedException();
    public cPersonState saveState() => throw new NotImplementedException();
    public void loadState(cPersonState? state) => throw new NotImplementedException();
    public void StashRunTimeline() => throw new NotImplementedException();
    public void ApplyRunTimelineStash() => throw new NotImplementedException();
    public static void sendAlert(alerts type, float liveTime)
    {
        List<cPerson> persons = cMatch.instance.persons;
        for (int i = 0; i < persons.Count; i++)
            persons[i].alert(type, liveTime);
    }
    public static void syncPersonsToTime(float liveTime) => throw new NotImplementedException();
}
