using Platform;
using Zavo;
using Screen = Zavo.UIConstants.Screen;

/// <summary>The frame of the menus with plain pages in it, without a server.</summary>
public abstract class MenusTest : OwnedClub
{
    protected readonly UIController ui;

    protected MenusTest()
    {
        Content.GameData.Register();
        Content.MenuPictures.Register();
        GameScenes.Register();
        Templates.Register();
        Add<AddressablesController>();
        Add<ImageController>();
        Add<SceneController>();
        Translation.LoadTranslationFromFile();
        ZavoMetaData.MetaData = new MetaDataContainer { AllStickerBook = [], DivisionData = new DivisionDataContainer() };
        foreach (Screen screen in (Screen[])[Screen.Landing, Screen.Tactics, Screen.Squad, Screen.Facilities, Screen.PostMatch])
            Resources.Register<SceneObject>($"Screens/{screen}Screen", () => PlainPage.Create(screen));
        ui = UIController.AddTo(Scenes.Persistent);
        Step();
    }

    /// <summary>No test waits for the pictures of a dialog, so the test runner must not either.</summary>
    protected static ModalController Dialogs
    {
        get
        {
            BeMainThread();
            return ModalController.Instance;
        }
    }

    /// <summary>The back key counts once a second.</summary>
    protected void GoBack()
    {
        Step(seconds: 1);
        Press(Key.Escape);
    }

    protected void Press(Key key)
    {
        Input.Feed(new InputEvent(InputKind.KeyDown, Code: (int)key));
        Step(seconds: 0.01f);
        Input.Feed(new InputEvent(InputKind.KeyUp, Code: (int)key));
        Step(seconds: 0.01f);
    }

    private static void Add<T>() where T : Component, new() => Scenes.Persistent.Add(new SceneObject(typeof(T).Name)).Add<T>();

    private sealed class PlainPage : BaseScreenUI
    {
        public static Widget Create(Screen screen)
        {
            var page = new Widget();
            page.Add(new PlainPage
            {
                ScreenID = screen, HasTooltip = false, BackBtnFunc = UIConstants.BackBtnType.BackPreviousScreen,
                ShowBottomBar = screen != Screen.Landing,
            });
            return page;
        }
    }
}
