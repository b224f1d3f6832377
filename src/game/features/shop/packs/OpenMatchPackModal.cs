using static Zavo.CardConstants;

namespace Zavo;

/// <summary>A pack before it is bought: how much is in it, and three players who might be.</summary>
public sealed partial class OpenMatchPackModal : PackPurchaseModal
{
    private const int PreviewPlayers = 3;

    protected override void ShowOffer()
    {
        SetModalTitle(Translation.GetText(pack.Name ?? ""));
        UIController.Instance.LoadPackSprite(Enum.TryParse(pack.ImageReference, out PackType type)
            ? type
            : PackType.Diamond, packImage);
        contents.Value = Translation.GetText("contains-number-players").Replace("{Number}", $"{pack.CountPlayers()}");
        buyButton.Label.Parent!.AddChild(new Text(Translation.GetText("zavo-pack-open-now"), buyButton.Style)
        {
            Name = "OpenNow"
        }).SiblingIndex = 0;

        int[] unknown = [.. pack.PossiblePlayers.Where(static id => !StaticData.PlayerDataDict.ContainsKey(id))];
        if (unknown.Length == 0)
            ShowPreview();
        else
            Request(new GetSpecificPlayerData(unknown, _ => ShowPreview()));
    }

    private void ShowPreview()
    {
        if (!IsAlive)
            return;

        waiting.SetActive(false);
        PlayerData[] possible =
            [.. pack.PossiblePlayers.Select(StaticData.PlayerDataDict.GetValueOrDefault).OfType<PlayerData>()];
        if (possible.Length < PreviewPlayers)
        {
            Debug.LogError("Not enough players available to show a preview.");
            return;
        }
        Chance.Shuffle<PlayerData>(possible);
        for (int i = 0; i < PreviewPlayers; i++)
        {
            Widget slot = preview.AddChild(PreviewSlot(out Image backing, out Image photo));
            UIController.Instance.LoadPlayerCardBackingImage(backing, (PlayerCardType)possible[i].CardType);
            PlayerPortrait.Load(possible[i], photo);
            slot.Arrive(delay: 0.08f * i);
        }
    }
}
