namespace Zavo;

public sealed partial class OpenMatchPackModal
{
    private readonly Image packImage;
    private readonly Text contents;
    private readonly Row preview;
    private readonly Widget waiting;

    private OpenMatchPackModal(out Widget content) => content = new Row
    {
        Name = "Content", Gap = 48, ContentAnchor = Anchor.MiddleLeft,
        Content =
        [
            new Image { Name = "PackImage", Width = 320, Height = 452, WaitsForPicture = true }.As(out packImage),
            new Column
            {
                Grow = 1, Gap = 12,
                Content =
                [
                    new Text("", Look.Section) { Name = "Contents" }.As(out contents),
                    new Text(Translation.GetText("pack-may-hold"), Look.Body with { Colour = Look.Quiet }),
                    new Row
                    {
                        Name = "Preview", Height = 304, Margin = (0, 16, 0, 0),
                        Content = [new Spinner { IgnoresLayout = true, Anchor = Anchor.Centre }.As(out waiting)],
                    }.As(out preview),
                ],
            },
        ],
    };

    public static Widget Create()
    {
        var modal = new OpenMatchPackModal(out Widget content) { ModalID = UIConstants.Modal.OpenMatchPack };
        return modal.MakePage(1144, content);
    }

    private static Widget PreviewSlot(out Image backing, out Image photo) => new()
    {
        Name = "PossiblePlayer", Width = 216,
        Content =
        [
            new Image { Name = "Backing", WaitsForPicture = true }.As(out backing),
            new Image
            {
                Name = "PlayerImage", Width = 210, Height = 224, Corner = 14,
                Anchor = Anchor.BottomCentre, Margin = 3, WaitsForPicture = true
            }
                .As(out photo),
        ],
    };
}
