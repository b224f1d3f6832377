namespace Zavo;

/// <summary>Where Escape has nowhere left to go back to, one press too many must not end the game.</summary>
public sealed class QuitQuestion : Dialog
{
    private QuitQuestion() : base(Translation.GetText("quit-question"))
    {
        Name = "QuitQuestion";
        Buttons =
        [
            new Button(Translation.GetText("quit-game"), clicked: Application.Quit) { Name = "QuitButton" },
            new Button(Translation.GetText("quit-stay"), ButtonKind.Main, clicked: Close)
            {
                Name = "StayButton", IsFirstFocus = true,
            },
        ];
    }

    public static void Ask()
    {
        // A key that is held asks again each second.
        if (Scenes.Find(nameof(QuitQuestion)) is not Widget { IsModal: true })
            Scenes.Persistent.Add(new QuitQuestion());
    }
}
