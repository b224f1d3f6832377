using static Zavo.ZavoController;

namespace Zavo;

/// <summary>Where coins and gems come from, each as something to press.</summary>
internal sealed class WaysToEarn : Row
{
    private WaysToEarn(params (Shape Sign, string Key, Action Go)[] ways)
    {
        (Name, Gap) = ("WaysToEarn", 16);
        foreach ((Shape sign, string key, Action go) in ways)
        {
            string words = Translation.GetText(key);
            AddChild(new QuonButton(words, icon: sign, clicked: () => Leave(go))
            {
                // The longer its words, the wider; the sign takes the room of some letters.
                Name = key, Grow = words.Length + 6, Padding = (16, 12),
            });
        }
    }

    private static EventManager Events => Instance.Events;

    public static WaysToEarn Cash() => new(
        (Icons.Ball, "earn-match", static () => UIController.Instance.ChangeScreen(UIConstants.Screen.Tactics, backFunc: false)),
        (Icons.Flag, "zavo-challenges", static () => Events.Emit(new ObjectivesModalOpts())),
        (Icons.Bin, "zavo-squad-cap", static () => ModalController.Instance.ShowModal(UIConstants.Modal.SquadCapSell)));

    public static WaysToEarn Credits() => new(
        (Icons.Gift, "zavo-daily-login", static () => ModalController.Instance.ShowModal(UIConstants.Modal.DailyLogin)),
        (Icons.Flag, "zavo-challenges", static () => Events.Emit(new ObjectivesModalOpts())),
        (Icons.Star, "qev-reward-ladder-title", static () => Events.Emit(new RewardLadderPurchaseModalOpts())));

    /// <summary>Each is named by the key of its text.</summary>
    public void Translate()
    {
        foreach (QuonButton way in Children.OfType<QuonButton>())
            way.Text = Translation.GetText(way.Name);
    }

    private static void Leave(Action go)
    {
        ModalController.Instance.CloseAllModal();
        go();
    }
}
