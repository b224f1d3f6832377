namespace Zavo;

public enum PitchStyle { Square, Circular, UnKept }
