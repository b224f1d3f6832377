namespace Platform;

/// <summary>From top to bottom.</summary>
public class Column() : Stack(isLevel: false);
