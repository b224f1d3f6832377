namespace Zavo;

/// <summary>The small menu over a place of the line-up. It lies on the page and is no dialog.</summary>
public sealed class PlayerActionModal : Card
{
    private const int Nobody = -1;

    private readonly Button swapPlayerBtn, consumableBtn;
    private int playerID = Nobody, position, lineupIndex;
    private Action? closeAction;

    public PlayerActionModal()
    {
        (Name, Width, Padding, Anchor) = ("PlayerActionModal", 400, 16, Anchor.TopLeft);
        AddChild(new Column
        {
            Name = "Content", Gap = 12,
            Content =
            [
                new Button(" ", icon: Icons.Swap, clicked: () => Ask(new SwapPlayerModalOpts(position, playerID, lineupIndex)))
                {
                    Name = "SwapPlayerBtn",
                }.As(out swapPlayerBtn),
                new Button(
                    Translation.GetText("squad-apply-consumable"), icon: Icons.Bolt,
                    clicked: () => Ask(new ApplyConsumableModalOpts(playerID)))
                {
                    Name = "ApplyConsumableBtn",
                }.As(out consumableBtn),
            ],
        });
    }

    public void InitActionsParams(TacticPlayerClicked e, Action closeAction)
    {
        SetActive(true);
        (this.closeAction, lineupIndex, playerID, position) = (closeAction, e.LineupIndex, e.PlayerID, e.Position);
        Offset = e.ObjectPosition;
        consumableBtn.SetActive(playerID != Nobody);
        swapPlayerBtn.Text = playerID == Nobody ? "Add Player" : "Swap player";
    }

    private void Ask(BaseModalEvent request)
    {
        ZavoController.Instance.Events.Emit(request);
        closeAction?.Invoke();
    }
}
