namespace Zavo;

/// <summary>The place of a card that is still to be chosen.</summary>
internal sealed class EmptyPlayerExchangeCard : Button
{
    private readonly Image backing;
    private readonly Text words = new("", Look.Small) { Name = "PlayerName", Anchor = Anchor.BottomCentre, Margin = 16 };

    public EmptyPlayerExchangeCard(int slot, Action clicked) : base(clicked: clicked)
    {
        (Name, Width, Height, Padding, Corner) = ($"EmptySquadBuildingCard{slot}", 216, 304, 0, 16);
        IsFirstFocus = true;
        AddChild(backing = new Image { Name = "Image", WaitsForPicture = true, KeepsAspect = false, Opacity = 0.16f });
        AddChild(new Disc(Icons.Plus, Look.Quiet, 72));
        AddChild(words);
        Translate();
    }

    public void Translate() => words.Value = Translation.GetText("zavo-empty-slot");

    protected override void OnOpened() =>
        UIController.Instance.LoadPlayerCardBackingImage(backing, CardConstants.PlayerCardType.Purple);
}
