namespace Platform;

/// <summary>Drives the program as a person would, in a test or in a window.</summary>
public sealed partial class Driver;
