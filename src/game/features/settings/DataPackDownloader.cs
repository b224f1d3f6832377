using System.Text;

namespace Zavo;

/// <summary>Brings data packs to the game. The footballers have their names from the server, so there may be none.</summary>
public static class DataPackDownloader
{
    public static void LoadDefaultDataPack()
    {
        string pack = ZavoController.LoadPremiumDatapackAsDefault ? ZavoConstants.PremiumPackName : ZavoConstants.DefaultPackName;
        if (!Resources.Has(pack) || Resources.Load<string>(pack) is not { } content)
            return;
        using var stream = new MemoryStream(Encoding.UTF8.GetBytes(content));
        DataPackDataMapper.MapPlayerDataFromPack(stream, isStaticPack: true);
    }
}
