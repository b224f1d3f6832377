using Platform;

namespace Zavo;

/// <summary>The first thing that anyone sees: the game's name over an evening at the ground, and the ways on.</summary>
public sealed class TitlePage : Widget
{
    public TitlePage(Action play)
    {
        Back = Application.Quit;
        AddChild(new StadiumEvening());
        AddChild(new Column
        {
            Name = "Menu", Anchor = Anchor.LeftEdge, Width = 640, Margin = (128, 0, 0, 0), Gap = 24, Gather = 0.56f,
            Content =
            [
                new Text("Brisvale", Look.Title with { Size = 168 })
                {
                    Name = "Name", Shrinks = false, Margin = (-8, 0, -200, 0),
                },
                new Text("Build a club. Win on Saturday.", Look.Section with { Weight = FontWeight.Regular, Colour = Look.Quiet })
                {
                    Name = "Line", Margin = (0, 0, 0, 56),
                },
                new Button("Play", ButtonKind.Main, clicked: play)
                {
                    Name = "Play", Height = 112, Style = Look.Section with { Size = 44, Weight = FontWeight.Bold },
                    IsFirstFocus = true,
                },
                new Button("Leave", clicked: Application.Quit) { Name = "Leave" },
            ],
        }.As(out Column menu));
        menu.Opened = () => menu.Arrive();
    }
}
