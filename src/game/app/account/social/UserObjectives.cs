namespace Zavo;

public sealed class UserObjectives(int id, ZavoConstants.AreaToCheck area)
{
    public int ID = id;
    public ZavoConstants.AreaToCheck Area = area;
    public object?[] ObjectiveData = new object?[3];
    public object? Progress;
    public bool Completed;

    public string GetName() => "";

    public string GetDescription() => "";
}
