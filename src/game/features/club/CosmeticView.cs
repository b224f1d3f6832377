using static Zavo.ZavoConstants;

namespace Zavo;

/// <summary>A kit, a badge or a nameplate. A nameplate is shown as it would be worn, with the club's name on it.</summary>
public sealed class CosmeticView : Widget
{
    private readonly CosmeticType kind;

    public CosmeticView(CosmeticType kind, int id)
    {
        (Name, this.kind) = ("Cosmetic", kind);
        Padding = kind == CosmeticType.Badge ? 16 : 0;
        AddChild(Image = new Image { Name = "Image", WaitsForPicture = true });
        if (kind == CosmeticType.Nameplate)
        {
            Text name = AddChild(new Text("", Look.SmallStrong with { Size = 24 }) { Name = "ClubName", Margin = (16, 0) });
            Add(new EveryFrame(() => name.Value = ZavoController.Zavoaccount.Club.Name));
        }
        Show(id);
    }

    public Image Image { get; }

    public void Show(int id) =>
        _ = AddressablesController.Instance.LoadAddressableByType(AddressableData.GetSpriteTypeFromCosmetic(kind), id, Image);
}
