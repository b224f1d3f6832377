namespace Server;

public sealed record OpenMatch(int Club, long Begun);
