namespace Zavo;

public sealed partial class ZavoController
{
    public void LoadFirstScreen() => throw new NotImplementedException();

    public void CheckSaleIsActive() => throw new NotImplementedException();
}
