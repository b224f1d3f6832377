using Zavo;

namespace VelderSpace;

/// <summary>For whoever watches two computer sides: he may ask about a player, or take the home side over.</summary>
internal sealed class ViewerLayer : Widget
{
    /// <summary>How near to a player a click must be, in canvas units.</summary>
    private const float ClickReach = 70;

    private readonly SeController scene = SeController.instance;
    private readonly Widget controls, pitch;
    private readonly PlayerPanel player;
    private readonly Button play;

    public ViewerLayer()
    {
        AddChild(controls = new Widget
        {
            Name = "Controls",
            Content =
            [
                pitch = new Widget { Name = "Pitch", Clicked = AskAboutPlayer },
                player = new PlayerPanel(() => player!.Player = null)
                {
                    // The developers' buttons stand at the edge.
                    Name = "Player", Anchor = Anchor.TopLeft, Margin = (DeveloperTools.AreOn ? 136 : 32, 176, 0, 0),
                }.Hidden(),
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
        pitch.SetActive(!Handover.IsSteered);
        // Whoever learns to play doesn't hand it back, and the words may need the room.
        play.SetActive(AnalogInputController.Instance?.IsTaught != true);
        play.Text = Translation.GetText(Handover.IsSteered ? "match-watch" : "match-play");
        player.Show();
    }

    private void AskAboutPlayer()
    {
        Vector2 pointer = InterfaceHost.ToCanvas(Input.PointerPosition), canvas = InterfaceHost.CanvasSize;
        player.Player = scene.GetPlayers().Where(person => Distance(person) < ClickReach).MinBy(Distance);

        float Distance(cPlayer person) =>
            Camera.Main?.ToScreen(person.GetPositionAbs(scene.time).ToScreen() + Vector3.UnitY,
                canvas.X / canvas.Y) is { Z: > 0 } seen
                ? Vector2.Distance(new Vector2(seen.X, seen.Y) * canvas, pointer)
                : ClickReach;
    }
}
