namespace ME;

/// <summary>The stretcher team's ways on and off. Today the physio goes alone.</summary>
public partial class cMedic
{
    private const float SecondsAtPlayer = 10f;

    public float runToFoulPos(v3d foulPos)
    {
        v3d tunnel = soccerEngine.places.tunnel;
        float speed = PlayerMovementModel.GetRandomRunSpeedBetweenTypes(RunSpeedType.Jog, RunSpeedType.Sprint);
        float way = v3d.length(foulPos - tunnel) / speed;
        ResetRun(tunnel, v3d.normScale(foulPos - tunnel, speed));
        newRun.addSection(way, foulPos, v3d.zero);
        return way + SecondsAtPlayer;
    }

    public float withdrawFromPos()
    {
        v3d here = getPosition(0f);
        v3d way = soccerEngine.places.tunnel - here;
        float speed = soccerEngine.rand.minMax(4f, 6f);
        ResetRun(here, v3d.normScale(way, speed));
        return v3d.length(way) / speed;
    }
}
