namespace Zavo;

public sealed class PlayerToggleButton(int playerNum, TeamID team)
    : FilterToggle(MatchEventManager.Instance.GetSurname(team, playerNum), Look.Ink)
{
    public int playerNum { get; } = playerNum;
    public TeamID myTeam { get; } = team;

    public void SetDisplayText(string additionalInfo) => Count.Value = additionalInfo;

    public bool GetValue() => Value;

    public void ForceValue(bool val) => SetQuietly(val);
}
