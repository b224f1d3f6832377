namespace Zavo;

/// <summary>The help desk's own view: what was written and answered, and a line to write on.</summary>
internal sealed class SupportChat : Dialog
{
    private readonly HelpDesk desk;
    private readonly ScrollView view;
    private readonly Column messages;
    private readonly TextField field;

    public SupportChat(HelpDesk desk) : base(Translation.GetText("help-support"), width: 1_080)
    {
        (Name, this.desk) = ("SupportChat", desk);
        Body =
        [
            new ScrollView { Name = "Messages", Height = 560, Scrolled = new Column { Gap = 12 }.As(out messages) }.As(out view),
            new Row
            {
                Gap = 12,
                Content =
                [
                    new TextField("", Translation.GetText("support-write"))
                    {
                        Name = "SupportField", MaxLength = 400, Grow = 1, IsFirstFocus = true, Submitted = _ => Send(),
                    }.As(out field),
                    new Button(Translation.GetText("support-send"), ButtonKind.Main, clicked: Send) { Name = "SendButton" },
                ],
            },
        ];
        Buttons = [new Button(Translation.GetText("close"), clicked: Close) { Name = "CloseSupport" }];
        Show();
    }

    private void Send()
    {
        // Whoever pressed the button writes on.
        field.Focus();
        if (string.IsNullOrWhiteSpace(field.Value))
            return;
        desk.Send(field.Value.Trim());
        field.Value = "";
        Show();
    }

    private void Show()
    {
        messages.Replace([.. desk.Conversation.Select(Bubble)]);
        view.ScrollTo(messages.Children.OfType<Widget>().Last());
    }

    private static Row Bubble(HelpDesk.Message message)
    {
        Colour ink = message.IsOwn ? Look.OnAccent : Look.Ink;
        var bubble = new Panel(message.IsOwn ? Look.Accent : Look.Raised)
        {
            Name = message.IsOwn ? "Own" : "Answer", Padding = (24, 14), Corner = Look.Corner, Grow = 4,
            Content =
            [
                new Column
                {
                    Gap = 8,
                    Content =
                    [
                        message.Topic == null ? null : new Text(message.Topic, Look.BodyStrong) { Name = "Topic", MaxLines = 2 },
                        new Text(message.Text, Look.Body with { Colour = ink }) { Name = "Text", MaxLines = 12 },
                        message.Note == null ? null : new Text(message.Note, Look.Small) { Name = "Note", MaxLines = 3 },
                    ],
                },
            ],
        };
        var space = new Spacer { Grow = 1 };
        return new Row { Content = message.IsOwn ? [space, bubble] : [bubble, space] };
    }
}
