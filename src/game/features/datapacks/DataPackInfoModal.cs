namespace Zavo;

/// <summary>How to make a data pack, with a file to begin from.</summary>
public sealed class DataPackInfoModal : BaseModalUI
{
    private const string ImageURL = "<insert imageurl>";

    /// <summary>The server's pack that lists everybody with his number.</summary>
    private const int OriginalNames = 1;

    private static readonly string[] steps =
    [
        "Qev-datapack-step-1a", "Qev-datapack-step-1b", "qev-datapack-step-2a", "qev-datapack-step-2b", "qev-datapack-step-2c",
        "qev-datapack-step-3", "qev-datapack-step-4a", "qev-datapack-step-4b",
    ];

    public static string ExampleJson
    {
        get
        {
            var text = new StringWriter { NewLine = "\r\n" };
            using var writer = new JsonTextWriter(text) { Formatting = Formatting.Indented, IndentChar = '\t', Indentation = 1 };
            JObject.FromObject(new
            {
                PlayerData = Enumerable.Range(1, 2)
                    .Select(static ID => new { ID, Forename = "Player Forename", Surname = "Player Surname", ImageURL }),
                ClubData = new[] { new { ID = 1, Name = "Club Name", ShortName = "BRV", ImageURL } },
                LeagueData = new[] { new { ID = 28, Name = "League Name", ImageURL } },
                CupData = new[] { new { ID = 2, Name = "Cup Name", ImageURL } },
                StadiumData = new[] { new { ID = 1, Name = "Stadium Name" } },
            }).WriteTo(writer);
            return text.ToString();
        }
    }

    public static Widget Create()
    {
        var page = new Widget { Content = [Layout()] };
        page.Add(new DataPackInfoModal { ModalID = UIConstants.Modal.DataPackInfo });
        return page;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        SetModalTitle(Translation.GetText("qev-more-info"));
    }

    private static void CopyToClipboard() => Clipboard.Text = ExampleJson;

    private static ModalFrame Layout() => new(1_400, 984)
    {
        Content =
        [
            new Text(Translation.GetText("qev-info-desc"), Look.Body with { Colour = Look.Quiet })
            {
                Name = "ContentText", MaxLines = 2
            },
            new ScrollView
            {
                Name = "Content", Grow = 1,
                Scrolled = new Column
                {
                    Gap = 12,
                    Content =
                    [
                        .. steps.Select(static key => new Text(
                            Translation.GetText(key).Replace("{File}", DataPackDownloader.GetPackFilePath(OriginalNames)))
                        {
                            Name = key, MaxLines = 6,
                        }),
                        new Card
                        {
                            Name = "Template", Fill = Look.Hollow, Floats = false, Gap = 0,
                            Content =
                            [
                                .. ExampleJson.Split("\r\n").Select(static line =>
                                    new Text(line.TrimStart('\t'), Look.Small) { Margin = (32 * line.Count('\t'), 0, 0, 0) }),
                            ],
                        },
                    ],
                },
            },
            new QuonButton(Translation.GetText("qev-copy-template"), ButtonKind.Main, clicked: CopyToClipboard)
            {
                Name = "CopyButton"
            },
        ],
    };
}
