/*
 * Builds the widget tree that the rest of the class fills for each request. Create runs the
 * constructor, which hands the finished page out through its out parameter while As stores the
 * inner widgets in fields. Only then does it add the places for the currency signs, and On joins
 * the component to its page. Texts start empty and the optional parts hidden, because InitModal
 * passes the fields to the request's PopulateModal and then sets up the buttons.
 */
namespace Zavo;

public sealed partial class GenericModal
{
    /// <summary>
    /// proceedBtn is the widget named "ConfirmButton" and confirmButton the one named
    /// "ConfirmButton2". ShowButtons shows the first for a purchase without a cash price, the
    /// second for a question without a shop button, and both when the request enables a second one.
    /// </summary>
    private readonly Button proceedBtn, confirmButton, shopButton, cashButton, cancelBtn;
    private readonly Text message, infoText;
    private readonly Widget contentContainer;
    private readonly Image picture;

    /// <summary>
    /// Filled by Create after the constructor has returned, so they can't be readonly. InitModal
    /// hands one of them to the request, chosen by freecurrencyPurchase.
    /// </summary>
    private Widget confirmIcon = null!, cashIcon = null!;

    private GenericModal(out Widget page) => page = new Widget
    {
        Content =
        [
            new ModalFrame(960)
            {
                Content =
                [
                    new Column
                    {
                        Name = "Content", ContentAnchor = Anchor.TopCentre,
                        Content =
                        [
                            new Row
                            {
                                // OnUpdate reaches this row as the parent of picture and sets the
                                // message's alignment to 0.5 while the row has any height, so
                                // moving the picture elsewhere changes how the words stand.
                                Name = "ImageContainer", ContentAnchor = Anchor.Centre, Gap = 32,
                                Content =
                                [
                                    new Image { WaitsForPicture = true, Name = "Image", Height = 0 }.As(out picture),
                                    new Icon(Icons.Swap, Look.Accent) { Name = "LoopedArrows", Width = 64, Height = 64 }.Hidden(),
                                    new Icon(Icons.Up, Look.Accent) { Name = "UpgradeArrow", Width = 64, Height = 64 }.Hidden(),
                                ],
                            },
                            new Text("", Look.Body with { Colour = Look.Quiet })
                            {
                                Name = "ContentText", Anchor = Anchor.Fill, MaxLines = 8,
                            }
                                .As(out message),
                            new Widget
                            {
                                Name = "Image", Content = [new Text("", Look.SmallStrong) { Name = "InfoText" }.As(out infoText)],
                            }.Hidden(),
                        ],
                    }.As(out contentContainer),
                    new Column
                    {
                        Name = "PlayerCardInfo",
                        Content = [new AbilityBoxUI(isExplanationIncluded: true) { Name = "AbilityBox" }],
                    }.Hidden(),
                    new Row
                    {
                        Name = "Buttons", Gap = 16, Margin = (0, 16, 0, 0),
                        Content =
                        [
                            new QuonButton(" ") { Name = "Cancel", Grow = 1 }.As(out cancelBtn),
                            new QuonButton(Translation.GetText("shop"), ButtonKind.Premium, Icons.Shop)
                            {
                                Name = "ShopButton", Grow = 1,
                            }.As(out shopButton),
                            new QuonButton(" ", ButtonKind.Main) { Name = "ConfirmButton", Grow = 1 }.As(out proceedBtn),
                            new QuonButton(" ", ButtonKind.Main) { Name = "ConfirmButton2", Grow = 1 }.As(out confirmButton),
                            new QuonButton(" ", ButtonKind.Main) { Name = "x_Button_Cash", Grow = 1 }.As(out cashButton),
                        ],
                    },
                ],
            },
        ],
    };

    public static Widget Create()
    {
        // The buttons have to exist first, since AddSignPlace hangs each place beside a button's
        // label.
        var modal = new GenericModal(out Widget page) { ModalID = UIConstants.Modal.Generic };
        (modal.confirmIcon, modal.cashIcon) = (AddSignPlace(modal.proceedBtn), AddSignPlace(modal.cashButton));
        return modal.On(page);
    }

    /// <summary>A round place before a button's words, for the sign of a currency.</summary>
    private static Widget AddSignPlace(Button button)
    {
        // Image and circle are hidden separately, so a sign is seen only after both have been
        // turned on.
        var image = new Image { WaitsForPicture = true, Name = "Image", Width = 48, Height = 48 }.Hidden();
        image.Add(new AddressablesSpriteLoader { autoAdded = true });
        var circle = new Widget { Name = "Circle", Content = [image] }.Hidden();
        // Index 0 puts the circle before the label; the label must already have a parent here.
        button.Label.Parent!.AddChild(circle).SiblingIndex = 0;
        return circle;
    }
}
