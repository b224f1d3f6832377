namespace Zavo;

public sealed class NewsfeedData
{
    public string? Heading { get; set; }
    public string? Body { get; set; }

    /// <summary>3 for a promotion, 2 for one that opens by itself.</summary>
    public int DisplaySetting { get; set; }

    public string? ItemID { get; set; }
    public string? Link { get; set; }

    /// <summary>A JSON object from language code to text.</summary>
    public string? HeadingTranslations { get; set; }
    public string? BodyTranslations { get; set; }

    public long StartTime { get; set; }
    public long EndTime { get; set; }

    [JsonProperty("CallToAction")]
    public List<NewsFeedCallToAction> CallToActions { get; set; } = [];

    public string? ImageAddress { get; set; }
    public string? ImageLargeAddress { get; set; }
}
