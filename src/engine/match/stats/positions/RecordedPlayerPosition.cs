namespace ME;

public readonly record struct RecordedPlayerPosition(float Time, uint position)
{
    public Vector3 Position => StatsPositionConverter.UnconvertPosition(position);
}
