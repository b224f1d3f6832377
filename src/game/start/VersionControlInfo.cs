namespace Zavo;

/// <summary>Which game and whose, in small letters, for who has to ask for help before the first page.</summary>
public sealed class VersionControlInfo : Row
{
    public VersionControlInfo()
    {
        (Name, Gap, Anchor, Margin) = (nameof(VersionControlInfo), 24, Anchor.BottomLeft, (128, 0, 0, 40));
        TextStyle style = Look.Small with { Size = 20, Colour = Look.Quiet.WithAlpha(0.6f) };
        AddChild(new Text(Application.Version, style) { Name = "VersionText" });
        AddChild(new Text(SignInService.Instance.CurrentUser?.UserId ?? "", style) { Name = "UIDText" });
    }
}
