/*
 * Shows an ability's picture, title and description in a row that can be filled again with another
 * ability. The constructor leaves it empty, and Show looks the ability up by ID, fills it and
 * makes it visible.
 */
namespace Zavo;

/// <summary>A special ability with its sign and what it does.</summary>
public sealed class AbilityRow : Row
{
    private readonly Image icon;
    private readonly Text title, description;

    public AbilityRow()
    {
        Gap = 16;
        ContentAnchor = Anchor.MiddleAcross;
        AddChild(new Image { WaitsForPicture = true, Name = "AbilityIcon", Width = 72, Height = 72 }.As(out icon));
        AddChild(new Column
        {
            Name = "TextBox", Gap = 2, Grow = 1,
            Content =
            [
                new Text("", Look.BodyStrong) { Name = "Title" }.As(out title),
                new Text("", Look.Small) { Name = "Description", MaxLines = 2 }.As(out description),
            ],
        });
    }

    public void Show(int abilityID)
    {
        // The ID must be in the list, or this fails before anything in the row has changed.
        AbilityInfo ability = ZavoConstants.AbilityInfoLists[abilityID];
        title.Value = Translation.GetText(ability.Title);
        description.Value = Translation.GetText(ability.Description);
        // Not awaited: the row appears with its words at once, and the picture follows when it has
        // loaded.
        _ = AddressablesController.Instance.LoadAddressableByType(
            AddressableData.AddressableSpriteType.SpecialAbilities, abilityID, icon);
        this.SetActive(true);
    }
}
