namespace ME.Data;

public sealed class MatchdayKit
{
    public string? HomeColour1;
    public string? HomeColour2;
    public string? AwayColour1;
    public string? AwayColour2;
    public string? LogoFilename;
    public MatchdayKitStyle HomeKitStyle;
    public MatchdayKitStyle AwayKitStyle;
    public int SponsorID;
    public int KitID;

    public void SetKitID(int id) => KitID = id;

    public void SetSponsor(int id) => SponsorID = id;

    public void SetLogo(string filename) => LogoFilename = filename;

    public void SetHomeKits(string colour1, string colour2) => (HomeColour1, HomeColour2) = (colour1, colour2);

    public void SetAwayKits(string colour1, string colour2) => (AwayColour1, AwayColour2) = (colour1, colour2);

    public void SetHomeKitStyle(int style) => HomeKitStyle = (MatchdayKitStyle)style;

    public void SetHomeKitStyle(MatchdayKitStyle style) => HomeKitStyle = style;

    public void SetHomeKitStyle(string style) => HomeKitStyle = Parse(style);

    public void SetAwayKitStyle(int style) => AwayKitStyle = (MatchdayKitStyle)style;

    public void SetAwayKitStyle(MatchdayKitStyle style) => AwayKitStyle = style;

    public void SetAwayKitStyle(string style) => AwayKitStyle = Parse(style);

    private static MatchdayKitStyle Parse(string text) =>
        Enum.TryParse(text, ignoreCase: true, out MatchdayKitStyle style) && Enum.IsDefined(style)
            ? style
            : MatchdayKitStyle.noStripes;
}
