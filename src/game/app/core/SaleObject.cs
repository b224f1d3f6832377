namespace Zavo;

/// <summary>A sale that the remote settings announce; times are milliseconds of the server's clock.</summary>
public sealed class SaleObject
{
    public string Header = "";
    public string Description = "";
    public string Sale_Background_Image = "";
    public string Sale_Product_Image = "";
    public long Sale_Start_Timestamp;
    public long Sale_End_Timestamp;
}
