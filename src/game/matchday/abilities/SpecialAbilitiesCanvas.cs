/*
 * Builds one button per ability in advance and shows those that suit the steered player and
 * control type. SetAbilitiesData must run first, as it fills the dictionary in which the other
 * methods find a tile by ability number. SetAbilitiesToDisplay then rebuilds ActiveAbilityButtons,
 * and ReadKeys, run every frame, maps keys and pad buttons to places in that list.
 */
namespace Zavo;

/// <summary>The steered player's abilities, as a column of buttons above the other controls.</summary>
public sealed class SpecialAbilitiesCanvas : Column
{
    /// <summary>By the place of an ability among those of its player.</summary>
    private static readonly (Key Key, PadButton Pad, string Arrow)[] bindings =
    [
        (Key.Digit1, PadButton.Right, "→"), (Key.Digit2, PadButton.Left, "←"),
        (Key.Digit3, PadButton.Up, "↑"), (Key.Digit4, PadButton.Down, "↓"),
    ];

    private readonly Dictionary<int, SpecialAbilityContainer> abilityIndexDictionary = [];

    /// <summary>In the order of the player's abilities; the place of one that is not shown stays empty.</summary>
    public readonly List<SpecialAbilityContainer?> ActiveAbilityButtons = [];

    public SpecialAbilitiesCanvas()
    {
        (Anchor, Margin, Gap) = (Platform.Anchor.BottomRight, (0, 0, Look.PageMargin, 496), 16);
        ContentAnchor = Platform.Anchor.MiddleRight;
        Add(new EveryFrame(ReadKeys));
    }

    public void SetAbilitiesData(IEnumerable<SpecialAbility> abilities)
    {
        // The sort fixes the order of tiles in the column, while the keys follow the order of the
        // player's own dictionary.
        foreach (SpecialAbility ability in abilities.OrderBy(static ability => ability.Data.AbilityType))
        {
            var tile = new SpecialAbilityContainer { Name = "SpecialAbilityButton" }.Hidden();
            tile.SetAbilityData(ability.Data);
            // On the way down, like the other controls; dimmed at once, or a second press in this frame would count too.
            tile.GetButton().PointerPressed = () =>
            {
                if (SpecialAbilityController.Instance?.GetPlayerType() is not { } player)
                    return;
                ability.OnApply(player, SeController.instance.time);
                tile.SetInteractable(false);
            };
            abilityIndexDictionary[(int)ability.Data.AbilityType] = AddChild(tile);
        }
    }

    public void SetAbilitiesToDisplay(cPlayer player, AbilityControlType controlType)
    {
        // Tiles of the player shown before may still be active, so they are hidden before the new
        // ones are chosen.
        ToggleAllAbilities(false);
        ActiveAbilityButtons.Clear();
        foreach (int type in player.SpecialAbilityDictionary().Keys)
        {
            SpecialAbilityContainer? tile = abilityIndexDictionary.GetValueOrDefault(type);
            int place = ActiveAbilityButtons.Count;
            // A null entry holds the place of an ability of another control type. With held
            // abilities of types Offensive, Defensive, Offensive and Offensive asked for, the list
            // is tile, null, tile, so the last one answers to Digit3.
            ActiveAbilityButtons.Add(tile?.GetData().ControlType == controlType ? tile : null);
            if (ActiveAbilityButtons[place] == null)
                continue;
            // Activation must come before the refresh, which hides the tile again when no charges
            // are left.
            tile!.SetActive(true);
            tile.RefreshContainer(player);
            // There are four bindings; from the fifth place on a tile is shown without a new one.
            if (place < bindings.Length)
                tile.SetBinding(InputDevice.NameOf(bindings[place].Key), bindings[place].Arrow);
        }
    }

    public void ToggleAllAbilities(bool on)
    {
        foreach (SpecialAbilityContainer tile in abilityIndexDictionary.Values)
            tile.SetActive(on);
    }

    public bool AbilitiesInUse() => GetActiveButtonTransform() != null;

    public Widget? GetActiveButtonTransform()
    {
        foreach (SpecialAbilityContainer tile in abilityIndexDictionary.Values)
        {
            if (tile.ActiveSelf)
                return tile.GetButton();
        }
        return null;
    }

    /// <summary>The buttons are shared, so what another player spends must not show on them.</summary>
    public void UpdateAbilityTypeUI(cPlayer player, int abilityID)
    {
        if (player == SpecialAbilityController.Instance?.GetPlayerType())
            RefreshButtons(abilityID, player);
    }

    public void RefreshButtons(int index, cPlayer player) =>
        abilityIndexDictionary.GetValueOrDefault(index)?.RefreshContainer(player);

    public void SetButtonInteractable(int index, bool active)
    {
        // Writes only when the state differs, so calls made every frame leave the opacity alone
        // while nothing changes.
        if (abilityIndexDictionary.GetValueOrDefault(index) is { } tile && tile.GetButton().Interactable != active)
            tile.SetInteractable(active);
    }

    /// <summary>
    /// Needs an ability that has a tile: the indexer throws for an unknown number, where the
    /// neighbouring methods do nothing.
    /// </summary>
    public void LightUp(int index) => abilityIndexDictionary[index].LightUp();

    public Widget? GetButton(int index) => abilityIndexDictionary.GetValueOrDefault(index)?.GetButton();

    private void ReadKeys()
    {
        if (AnalogInputController.Instance?.TakesKeys != true)
            return;
        for (int i = 0; i < Math.Min(bindings.Length, ActiveAbilityButtons.Count); i++)
        {
            // An empty place or a hidden tile fails the pattern, so its key does nothing.
            if (ActiveAbilityButtons[i] is { ActiveSelf: true } tile
                && (Input.WasPressed(bindings[i].Key) || Input.WasPressed(bindings[i].Pad)))
                tile.GetButton().Press();
        }
    }
}
