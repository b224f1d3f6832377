namespace ME;

public enum IncidentType { None, Warning, YellowCard, SecondYellowCard, RedCard }
