namespace Zavo;

/// <summary>Shows the packs that matches brought and that are still sealed, and opens the next one.</summary>
public sealed class PackSlot : MenuPart
{
    private readonly Image picture;
    private readonly Badge count;

    private PackSlot(out Button button) => button = new QuonButton(clicked: Open)
    {
        Name = "PackSlot", Width = 168, Padding = (24, 12),
        Content =
        [
            new Image { Name = "Pack", Height = 84, Anchor = Anchor.MiddleLeft, WaitsForPicture = true }.As(out picture),
            new Badge("") { Name = "Count", Anchor = Anchor.MiddleRight }.As(out count),
        ],
    };

    /// <summary>The play button opens those of the division.</summary>
    private static IEnumerable<KeyValuePair<string, int>> Sealed =>
        ZavoController.Zavoaccount.Packs.Where(static pack => pack.Value > 0 && !pack.Key.Contains("#Division"));

    public static Widget Create() => new PackSlot(out Button button).On(button);

    protected override void OnCreated()
    {
        Hear<UpdateMatchPacks>(Show);
        Hear<PackValueChanged>(Show);
    }

    protected override void OnStart() => Show(new UpdateMatchPacks());

    private static void Open()
    {
        if (Sealed.FirstOrDefault().Key is { } key && SquadCapState.HasRoomOrSaysSo())
            ZavoController.Instance.ServerCallController.RequestServerCall(new OpenPack(key, null, true, ""));
    }

    private void Show(EventBase _)
    {
        Object.SetActive(Sealed.Any());
        count.Label.Value = $"{Sealed.Sum(static pack => pack.Value)}";
        UIController.Instance.LoadPackImage(Sealed.FirstOrDefault().Key ?? "", picture);
    }
}
