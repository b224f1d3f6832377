/*
 * Registers factories under the resource names by which menu objects are later loaded. The two
 * helpers build the name from a path, the enum member and a suffix, so Screen.Landing becomes
 * "Screens/LandingScreen".
 */
using Modal = Zavo.UIConstants.Modal;
using Screen = Zavo.UIConstants.Screen;

namespace Zavo;

/// <summary>Every page, dialog and card of the menus, by the name under which it is asked for.</summary>
public static class Templates
{
    public static void Register()
    {
        AddScreen(Screen.Landing, LandingScreen.Create);
        AddModal(Modal.LoadSpinner, LoadSpinnerModal.Create);
        // Each pass has its own size variable, so each factory keeps its own size, under names
        // such as "LargePlayerCard".
        foreach (CardConstants.CardSize size in (CardConstants.CardSize[])
                 [CardConstants.CardSize.Large, CardConstants.CardSize.LargeWorldClass, CardConstants.CardSize.Small])
            Resources.Register<SceneObject>($"{size}PlayerCard", () => PlayerCardFace.Create(size));
    }

    private static void AddScreen(Screen screen, Func<Widget> make) =>
        Resources.Register<SceneObject>($"{UIConstants.ScreenResourcePath}{screen}Screen", make);

    private static void AddModal(Modal modal, Func<Widget> make) =>
        Resources.Register<SceneObject>($"{UIConstants.ModalResourcePath}{modal}Modal", make);
}
