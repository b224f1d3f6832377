namespace Zavo;

/// <summary>While the club is about to be deleted: on which day, and the way to stop that.</summary>
public sealed class DeletionNotice : QuonButton
{
    private readonly Text day, keep;

    public DeletionNotice() : base(clicked: static () => ZavoController.Instance.Events.Emit(new AccountDeletionModalOpts()))
    {
        (Name, Padding) = ("DeletionNotice", (32, 0));
        AddChild(new Row
        {
            Gap = 24, ContentAnchor = Anchor.MiddleLeft,
            Content =
            [
                new Icon(Icons.Warning, Look.Bad),
                new Column
                {
                    Gap = 2, Grow = 1,
                    Content =
                    [
                        new Text("", Look.Section with { Size = 32 }) { Name = "Day", MaxLines = 2 }.As(out day),
                        new Text("", Look.Small) { Name = "Keep" }.As(out keep),
                    ],
                },
            ],
        });
    }

    public void Show(CustomerData account)
    {
        SetActive(account.AccountDeletionRequested);
        if (!ActiveSelf)
            return;
        DateTime time = DateTime.SpecifyKind(CustomerDataController.ToTime(account.AccountDeletionTime), DateTimeKind.Utc);
        day.Value = Translation.GetText("landing-deletion")
            .Replace("{Date}", TimeDateHelpers.FormatShortDateForVersion(time.ToLocalTime()));
        keep.Value = Translation.GetText("landing-deletion-keep");
    }
}
