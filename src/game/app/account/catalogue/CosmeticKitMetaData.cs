namespace Zavo;

/// <summary>How a kit looks; colours are six hexadecimal digits.</summary>
public sealed class CosmeticKitMetaData
{
    public string style { get; set; } = "";
    public string spriteName { get; set; } = "";
    public string shirtColour { get; set; } = "";
    public string stripeColour { get; set; } = "";
    public string shortsColour { get; set; } = "";
    public string socksColour { get; set; } = "";
    public string trimColour { get; set; } = "";
    public string trimPrimary { get; set; } = "";
    public string trimSecondary { get; set; } = "";
}
