namespace Platform;

public enum FillKind : byte { Plain, Line, Round }
