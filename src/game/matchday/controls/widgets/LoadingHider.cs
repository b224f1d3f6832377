/*
 * Lays a background and a logo over the scene until loading is reported done. RegisterPictures
 * supplies both pictures under the names by which OnCreated loads them. OnCreated also hands
 * OnLoadingDone to PageSlots, and that call finds the cover and removes it, at once or after
 * timeToWait seconds.
 */
namespace Zavo;

/// <summary>Covers the match scene while its pieces are put up.</summary>
public sealed class LoadingHider(Image BG, Image Logo) : Component
{
    public float timeToWait = 1;

    public static string GetBGFilename() => "Background_Stadium 1 - Copy";

    public static string GetLogoFilename() => "newvornLogo 1";

    public static void OnLoadingDone(bool DestroyInstantly)
    {
        // Looked up at each call, so a call without a cover in the scene finds null and does
        // nothing.
        LoadingHider? cover = Scenes.FindFirst<LoadingHider>();
        if (DestroyInstantly)
            cover?.Object.Destroy();
        else
            cover?.Hide();
    }

    public void Hide() => StartRoutine(HideLater());

    internal static void RegisterPictures()
    {
        Resources.Register(GetBGFilename(), static () =>
            new DrawnPicture(16, 9,
                static painter => painter.Box(new Rect(0, 0, 16, 9), Fill.Down(Look.GroundTop, Look.GroundBottom))));
        Resources.Register(GetLogoFilename(), static () =>
            new DrawnPicture(Icon.Field, Icon.Field, static painter => painter.Stroke(Icons.Ball, Look.Accent, 1.2f)));
    }

    internal static Widget Make()
    {
        var cover = new Widget
        {
            Name = "LoadingHider",
            Content =
            [
                new Image { Name = "BG", WaitsForPicture = true, KeepsAspect = false }.As(out Image ground),
                new Image { Name = "Logo", WaitsForPicture = true, Anchor = Anchor.Centre, Height = 160 }.As(out Image logo),
            ],
        };
        cover.Add(new LoadingHider(ground, logo));
        return cover;
    }

    protected override void OnCreated()
    {
        (BG.Picture, Logo.Picture) = (Resources.Load<Picture>(GetBGFilename()), Resources.Load<Picture>(GetLogoFilename()));
        PageSlots.Instance.OnLoadingDone = OnLoadingDone;
    }

    private IEnumerable<Wait> HideLater()
    {
        // The wait counts from the call of Hide, not from when the cover was made.
        yield return Wait.Seconds(timeToWait);
        Object.Destroy();
    }
}
