using static Zavo.SeasonWidgets;

namespace Zavo;

/// <summary>One step of the reward ladder, with the arrow that leads on from it.</summary>
internal sealed class LadderBox : Row
{
    private readonly Button box;
    private readonly Widget lockOverlay, purchased, arrow;

    public LadderBox(Action take)
    {
        (Gap, ContentAnchor) = (8, Anchor.MiddleLeft);
        AddChild(box = new QuonButton(clicked: take)
        {
            Name = "RewardBox", Width = 336, Padding = 16,
            Content =
            [
                new Column
                {
                    Gap = 8,
                    Content =
                    [
                        new Widget
                        {
                            Height = 264,
                            Content =
                            [
                                RewardImage,
                                lockOverlay = new Disc(Icons.Lock, Look.Quiet, 48) { Name = "Lock", Anchor = Anchor.TopRight },
                                purchased = new Disc(Icons.Check, Look.Good, 48) { Name = "Purchased", Anchor = Anchor.TopRight },
                            ],
                        },
                        Description,
                        ClaimButton = new CostButton(ButtonKind.Main, take) { Name = "ClaimButton" },
                    ],
                },
            ],
        });
        AddChild(arrow = new Icon(Icons.Right, Look.Ink) { Name = "Arrow" });
    }

    public RewardPicture RewardImage { get; } = new(240);

    public Text Description { get; } = Centred("Description", "", Look.BodyStrong);

    public CostButton ClaimButton { get; }

    public void Show(int index, int lastTaken, int steps)
    {
        bool isTaken = index <= lastTaken;
        lockOverlay.SetActive(index > lastTaken + 1);
        purchased.SetActive(isTaken);
        arrow.SetActive(index < steps - 1);
        ClaimButton.Interactable = box.IsChosen = index == lastTaken + 1;
        box.Interactable = !isTaken;
        RewardImage.Opacity = isTaken ? 0.45f : 1;
        if (isTaken)
            ClaimButton.ShowWord(Translation.GetText("zavo-claimed"));
    }
}
