namespace ME;

public sealed class TeamColourDictionary : SerializableDictionary<TeamID, Colour32[]>;
