/*
 * Registers factories under fixed names, from which MatchdayUIZavo.Place and others get their
 * objects. Nothing is built here; each factory runs when its name is asked for. Register must come
 * before the interface loads, since Place returns null for a name it doesn't find.
 */
namespace Zavo;

/// <summary>The pages and widgets of a match, by the names under which they are asked for.</summary>
public static class MatchTemplates
{
    public static void Register()
    {
        Add("UI/MatchOverlay_Zavo", static () => new MatchOverlayLayout());
        Add("UI/VornMatchOverviewMode", static () => new OverviewLayout());
        Add("Screens/LineUpOverlay", static () => new MatchLineup().Build());
        Add("UI/Minimap", static () => new MatchMinimap());
        Add("PlayerScorePopup", static () => new PlayerScorePopup().Build());
        // Serves both sides: PlaceCard asks for this name and renames the copy.
        Add("HomeMatchPlayerCard", static () => new MatchPlayerCard().Build());
        Add("3GoalWinObject", static () => new MatchOverShield().Build());
        Add("CameraOptionsButton", static () => new CameraOptionsButton().Build());
        Add(TacticsMatchPlayer.Template, TacticsMatchPlayer.Create);
        Resources.Register(SpecialAbilityData.SpecialAbilitiesData, SpecialAbilityData.Create);
        LoadingHider.RegisterPictures();
        Add("FingerImpactUI", static () => new FingerImpactUI().Build());
        Add("PlayerPuck", PlayerPuck.Make);
        // One name per ring type, made of the enum member's name, while its number goes to
        // PlayerRing.Make; renaming a member changes the name to ask for.
        foreach (CardConstants.PlayerRingType ring in Enum.GetValues<CardConstants.PlayerRingType>())
            Add($"MatchPlayerRings/{ring}", () => PlayerRing.Make((int)ring));
    }

    private static void Add(string name, Func<SceneObject> make) => Resources.Register(name, make);
}
