/*
 * Supplies the country entries for the list that FilterSelectModal runs. It gives the IDs and a
 * row with flag and name for each, and on confirming emits the chosen ID and closes.
 */
namespace Zavo;

/// <summary>The countries from which the club has a player.</summary>
public sealed class CountrySelectModal : FilterSelectModal
{
    private CountrySelectModal(out Widget page) : base(out page) { }

    /// <summary>
    /// Worked out once, when the modal is created; Distinct leaves one entry for a country with
    /// several players.
    /// </summary>
    protected override IReadOnlyList<int> DataIDs { get; } =
        [.. Account.GetPlayersByNationality().Select(static card => card.PlayerData.CountryDataID).Distinct()];

    public static Widget Create() =>
        new CountrySelectModal(out Widget page) { ModalID = UIConstants.Modal.CountrySelect }.On(page);

    protected override void OnCreated()
    {
        base.OnCreated();
        SetModalTitle(Translation.GetText("zavo-nationality-select"));
    }

    protected override ListRow MakeButton(int id)
    {
        var flag = new Image { Name = "Icon", Width = 54, Height = 36 };
        CardData.SetFlag(id, flag);
        var row = new ListRow(StaticData.GetNationality(id), lead: flag) { Name = $"Country{id}" };
        row.Title.Style = row.Title.Style with { Capitals = true };
        return row;
    }

    /// <summary>
    /// Sends 0 when no row is chosen.
    /// </summary>
    protected override void OnConfirm()
    {
        Events.Emit(new SearchCountryCriteraSet(selectedID));
        CloseModalSafely();
    }
}
