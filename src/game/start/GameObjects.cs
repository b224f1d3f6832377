namespace Zavo;

/// <summary>The objects that outlive every scene, each with the part of the game that it carries.</summary>
public static class GameObjects
{
    public static void Make()
    {
        // The controller first: the others raise events on its bus.
        Add<ZavoController>();
        Add<CustomerDataController>();
        Add<AddressablesController>();
        Add<ImageController>();
        Add<AudioController>();
        Add<ButtonPrimarySoundsController>();
        Add<SceneController>();
        Add<RuntimeErrorHandler>();
        Add<ApplicationEventHandler>();
        Add<ApplicationPauseQuitHandler>();
        Add<SKAdNetworkController>();
        Add<AdsController>();
        Add<PromoAdvertController>();
        Add<ReminderService>();
        Add<Reporter>();
        ZavoController.Instance.Object.GetOrAdd<GamestageDebugger>();
    }

    /// <summary>One that is there already stays.</summary>
    private static void Add<T>() where T : Component, new()
    {
        if (Scenes.Persistent.Root.Find(typeof(T).Name) == null)
            Scenes.Persistent.Add(new SceneObject(typeof(T).Name)).Add<T>();
    }
}
