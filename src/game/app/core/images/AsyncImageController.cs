namespace Zavo;

/// <summary>The badges of the two clubs that play, for as long as their scene lasts.</summary>
public sealed class AsyncImageController : Component
{
    private Picture? defaultBadge, homeBadge, awayBadge;

    public static AsyncImageController? Instance { get; internal set; }

    public Picture? HomeBadge => homeBadge ?? defaultBadge;
    public Picture? AwayBadge => awayBadge ?? defaultBadge;

    public void SetBadge(TeamID team, Picture? badge)
    {
        if (team == TeamID.HOME)
            homeBadge = badge;
        else
            awayBadge = badge;
    }

    protected override void OnCreated()
    {
        if (Instance.Exists())
        {
            Object.Destroy();
            return;
        }
        Instance = this;
        defaultBadge = AddressablesController.GetDefaultSprite(AddressableData.AddressableSpriteType.Badge);
    }
}
