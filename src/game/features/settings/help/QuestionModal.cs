namespace Zavo;

/// <summary>Asks how the user likes the game, with two answers.</summary>
public abstract class QuestionModal : BaseModalUI
{
    protected static Widget Create(QuestionModal modal, Button lesser, Button main)
    {
        (lesser.Grow, main.Grow, main.Kind) = (1, 1, ButtonKind.Main);
        return modal.On(new Widget
        {
            Content =
            [
                new ModalFrame(800)
                {
                    Content =
                    [
                        new Disc(Icons.Heart, Look.Bad, 112),
                        new Text(Translation.GetText("qev-enjoying-Qev")) { Name = "ContentText", Align = 0.5f, MaxLines = 3 },
                        new Row { Name = "Buttons", Gap = 16, Margin = (0, 16, 0, 0), Content = [lesser, main] },
                    ],
                },
            ],
        });
    }

    protected static Button Answer(string name, string key, Action clicked) =>
        new QuonButton(Translation.GetText(key), clicked: clicked) { Name = name };
}
