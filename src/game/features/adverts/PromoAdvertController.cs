namespace Zavo;

/// <summary>Holds the promotions of other games, and what the user has seen of them.</summary>
public sealed class PromoAdvertController : DontDestroySingleton<PromoAdvertController>
{
    [Flags]
    public enum PromoAdvertConfig : short { Disabled = 0, IncludeNewUsers = 1, ShowOnAppLaunch = 2, ShowOnLoadOrNewGame = 4 }

    public PromoAdvertConfig config { get; private set; }
    public short Config { set => config = (PromoAdvertConfig)value; }
    public List<PromoAdvert> promoAdverts { get; } = [];
    public PromoAdvertInteractionManager promoAdInteractionManager { get; } = new();

    public static PromoAdvertController GetInstance() => Instance;
}
