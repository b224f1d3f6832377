namespace Zavo;

public sealed partial class ZavoController
{
    public Task<bool> LoadGameData() => throw new NotImplementedException();
}
