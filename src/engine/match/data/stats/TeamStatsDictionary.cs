namespace ME.Data;

public sealed class TeamStatsDictionary : SerializableDictionary<TeamID, cTeamStats>;
