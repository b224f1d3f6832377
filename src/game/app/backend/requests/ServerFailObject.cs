namespace Zavo;

/// <summary>Stands in place of a result that the server didn't give.</summary>
public sealed record ServerFailObject(string ErrorMsg);
