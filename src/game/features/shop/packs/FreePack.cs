namespace Zavo;

/// <summary>The button that counts down to the next free pack, and then opens it.</summary>
public sealed class FreePack : MenuPart
{
    /// <summary>What it holds, and so what it looks like.</summary>
    public const CardConstants.PackType Kind = CardConstants.PackType.Bronze;

    private readonly Text title, freePackButtonText;

    private FreePack(out Button button) => button = new QuonButton(clicked: Press)
    {
        Name = "FreePack", Height = 96, Padding = (24, 12),
        Content =
        [
            new Image(Resources.Load<Picture>($"{AddressableData.AddressablePackIconsKey}{(int)Kind}]"))
            {
                Name = "Pack", Height = 72, Anchor = Anchor.MiddleLeft
            },
            new Text("", Look.Small with { Capitals = true })
            {
                Name = "Title", Anchor = Anchor.TopEdge, Margin = (72, 4, 0, 0),
            }.As(out title),
            new Text("", Look.BodyStrong with { Figures = true })
            {
                Name = "Text", Anchor = Anchor.BottomEdge, Margin = (72, 0, 0, 4)
            }
                .As(out freePackButtonText),
        ],
    };

    public static Widget Create() => new FreePack(out Button button).On(button);

    protected override void OnCreated() => freePackButtonText.Add(new Countdown(
        static () => Account.GetFreePackTime().Negate(), ShowTimeLeft, static () => Events.Emit(new UpdateFreePack())));

    protected override void OnEnabled()
    {
        HearWhileShown<UpdateFreePack>(SetFreePack);
        HearWhileShown<UpdateTranslations>(SetFreePack);
        Events.Emit(new UpdateFreePack());
    }

    private static void Press()
    {
        if (Account.CanOpenFreePack())
            ZavoController.Instance.ServerCallController.RequestServerCall(new OpenFreePack());
        else
            UIController.Instance.ShowToast(Writing.InCapitals(Translation.GetText("zavo-free-pack-not-available")));
    }

    private void SetFreePack(EventBase _)
    {
        title.Value = Translation.GetText("zavo-pack-free-pack");
        ShowTimeLeft(Helpers.FormatTimeWithIdentifiers(Account.GetFreePackTime()));
    }

    private void ShowTimeLeft(string time)
    {
        bool canOpen = Account.CanOpenFreePack();
        freePackButtonText.Colour = canOpen ? Look.Accent : Look.Ink;
        freePackButtonText.Value = canOpen ? Writing.InCapitals(Translation.GetText("zavo-pack-open-now")) : time;
    }
}
