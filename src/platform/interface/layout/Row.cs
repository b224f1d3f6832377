namespace Platform;

/// <summary>From left to right.</summary>
public class Row() : Stack(isLevel: true);
