using Zavo;

namespace VelderSpace;

/// <summary>Whoever watches two computer sides may take the home side over, and give it back.</summary>
internal sealed class ViewerLayer : Widget
{
    private readonly SeController scene = SeController.instance;
    private readonly Widget controls;
    private readonly Button play;

    public ViewerLayer()
    {
        AddChild(controls = new Widget
        {
            Name = "Controls",
            Content =
            [
                play = new Button(clicked: ChangePlayer)
                {
                    Name = "Play", MinWidth = 170, Anchor = Anchor.TopRight, Margin = (0, 176, 32, 0),
                },
            ],
        }.Hidden());
        Add(new EveryFrame(Show));
    }

    private static SideHandover Handover => SwipeKickInputController.Instance.Handover;

    private void ChangePlayer()
    {
        if (Handover.IsSteered)
            Handover.GiveBack();
        else
            Handover.TakeOver();
        // Or Space and Enter would press it again.
        InterfaceHost.SetFocus(null);
    }

    private void Show()
    {
        if (scene.matchQuitting)
            return;
        controls.SetActive(!scene.ShouldControlsBeHidden() && !scene.IsGoalCelebrated);
        // Whoever learns to play doesn't hand it back, and the words may need the room.
        play.SetActive(AnalogInputController.Instance?.IsTaught != true);
        play.Text = Translation.GetText(Handover.IsSteered ? "match-watch" : "match-play");
    }
}
