namespace ME.Data;

public enum MatchRunMode { Project = 1, Standalone = 2 }
