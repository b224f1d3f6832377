namespace Zavo;

/// <summary>The surface of a dialog with its title and close button; what it holds stands in "Content" and "Buttons".</summary>
public sealed class ModalFrame : Card
{
    /// <summary>Without a height it is as high as its content, in the middle of the page.</summary>
    public ModalFrame(float width, float? height = null, bool hasCloseButton = true, params Widget[] beforeClose)
    {
        Name = "Modal_Template";
        (Width, Height, Anchor) = (width, height, Anchor.Centre);
        (Padding, Gap) = (40, 24);
        AddChild(new Row
        {
            Name = "TopPanel", ContentAnchor = Anchor.MiddleLeft, MinHeight = Look.ControlHeight,
            Content =
            [
                new Text("", Look.Section with { Size = height == null ? 36 : 44, Weight = FontWeight.Bold, Capitals = true })
                {
                    Name = "Text", Grow = 1,
                },
                .. beforeClose,
                new QuonButton(icon: Icons.Close) { Name = "CloseButton", IsAside = true }.Square().Hidden(!hasCloseButton),
            ],
        });
    }

    /// <summary>Opens the dialog's tutorial again.</summary>
    public static Widget ToolTip() =>
        new QuonButton(icon: Icons.Information) { Name = "x_ToolTip", IsAside = true }.Square();

    /// <summary>As large as a page, below the space of the top bar.</summary>
    public static ModalFrame Page(params Widget[] beforeClose) => new(1920 - 2 * Look.PageMargin, 1080 - 96, true, beforeClose);
}
