namespace Zavo;

/// <summary>How far a group of friends has come. Groups have no levels yet, so it shows what it was made with.</summary>
public sealed class ClanLevelBar : Component
{
    public Text? levelText { get; private set; }
    public Text? xpAmountText { get; private set; }
    public Image? progressBarFillImage { get; private set; }

    protected override void OnCreated()
    {
        levelText = Object.Find<Text>("CurrentLevel");
        xpAmountText = Object.Find<Text>("XPAmount");
        progressBarFillImage = Object.Find<Image>("ProgBar/Fill");
    }
}
