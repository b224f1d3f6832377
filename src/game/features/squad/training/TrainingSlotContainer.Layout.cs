namespace Zavo;

public sealed partial class TrainingSlotContainer
{
    private readonly Widget LockedObject, AvailableObject, InProgressObject;
    private readonly Text title, lockedText, addPlayerText, playerName, timeText;
    private readonly Panel backdrop;
    private readonly Image playerImage, drillImg;
    private readonly Platform.ProgressBar bar;
    private readonly Button claimButton, rushButton;

    public TrainingSlotContainer(int slotID)
    {
        this.slotID = slotID;
        Name = $"TrainingSlot{slotID + 1}";
        Content =
        [
            new Panel(Look.Hollow.WithAlpha(0.55f))
            {
                Name = "Locked", Edge = Look.Line.WithAlpha(0.35f),
                Content =
                [
                    new QuonButton(kind: ButtonKind.Quiet, clicked: ShowClub)
                    {
                        Name = "Button", Content = [Sign(Icons.Lock, Look.Quiet, 72, "LockedText", Look.Small, out lockedText)],
                    },
                ],
            }.As(out LockedObject),
            new QuonButton(clicked: PickPlayer)
            {
                Name = "StartTrainingBox",
                Content = [Sign(Icons.Plus, Look.Accent, 112, "AddPlayerText", Look.BodyStrong, out addPlayerText)],
            }.As(out AvailableObject),
            new Card
            {
                Name = "InProgress", Padding = 0, Gap = 0, Clips = true, Floats = false,
                Content =
                [
                    new Panel
                    {
                        Name = "Backdrop", Height = 208, Corner = 0,
                        Content =
                        [
                            new Image
                            {
                                WaitsForPicture = true, Name = "PlayerImage", Width = 172, Height = 184,
                                Anchor = Anchor.BottomCentre,
                            }.As(out playerImage),
                            new Image
                            {
                                WaitsForPicture = true, Name = "DrillImage", Width = 64, Height = 64, Anchor = Anchor.TopRight,
                                Margin = 16,
                            }.As(out drillImg),
                        ],
                    }.As(out backdrop),
                    new Column
                    {
                        Padding = (20, 8, 20, 20), Gap = 8, Grow = 1, Gather = 1,
                        Content =
                        [
                            new Text("", Look.BodyStrong) { Name = "PlayerName" }.As(out playerName),
                            new Row
                            {
                                Gap = 12, Margin = (0, 0, 0, 6), ContentAnchor = Anchor.MiddleLeft,
                                Content =
                                [
                                    new Platform.ProgressBar { Name = "Progress", Grow = 1 }.As(out bar),
                                    new Text("", Look.Small with { Figures = true }) { Name = "TimeText" }.As(out timeText),
                                ],
                            },
                            new QuonButton(" ", ButtonKind.Main, clicked: Claim) { Name = "Claim", Padding = (16, 12) }
                                .As(out claimButton),
                            new QuonButton(" ", icon: Icons.Bolt, clicked: Rush) { Name = "ReduceTimeBtn", Padding = (16, 12) }
                                .As(out rushButton),
                        ],
                    },
                ],
            }.As(out InProgressObject),
            new Text("", Look.Small) { Name = "Title", Anchor = Anchor.TopLeft, Margin = (20, 16) }.As(out title),
        ];
        backdrop.AddChild(new PackFireParticleEffect { Name = "Stars", IgnoresLayout = true, Scale = 0.4f });
        countdown = timeText.Add(new Countdown(() => Drill.TimeLeft(), ShowTimeLeft, EndDrill) { Enabled = false });
        Add(new ObjectClipPlayer(new ObjectClip(DrillSelectedClip, 0.4f)
            .Change(0.9f, 1, scale => InProgressObject.Scale = scale)
            .Change(2, 1, scale => drillImg.Scale = scale)));
    }

    private static Column Sign(Shape icon, Colour colour, float size, string name, TextStyle style, out Text words) => new()
    {
        Anchor = Anchor.Centre, ContentAnchor = Anchor.TopCentre, Gap = 20,
        Content = [new Disc(icon, colour, size), new Text("", style) { Name = name, Align = 0.5f, MaxLines = 2 }.As(out words)],
    };
}
