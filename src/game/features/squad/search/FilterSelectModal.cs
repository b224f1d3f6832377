namespace Zavo;

/// <summary>A list of which one entry, or none, is chosen and confirmed.</summary>
public abstract partial class FilterSelectModal : BaseModalUI
{
    private const int MostWithoutScrolling = 12;

    private readonly Dictionary<int, ListRow> buttons = [];

    /// <summary>0 for none.</summary>
    protected int selectedID { get; private set; }

    protected abstract IReadOnlyList<int> DataIDs { get; }

    public override void InitModal(BaseModalEvent opts)
    {
        PopulateButtons();
        int selected = ((FilterSelectModalOpts)opts).SelectedFilter;
        if (!buttons.TryGetValue(selected, out ListRow? chosen))
            return;
        chosen.IsFirstFocus = true;
        OnButtonSelected(selected);
    }

    private void PopulateButtons()
    {
        // A long list shows half of its next row, and leaves room for the scroll bar.
        if (DataIDs.Count > MostWithoutScrolling)
            (list.Height, list.Padding) = (668, (0, 0, 24, 0));
        foreach (int id in DataIDs)
        {
            ListRow button = MakeButton(id);
            button.Clicked = () =>
            {
                OnButtonSelected(id);
                if (selectedID == id)
                    InterfaceHost.GoOnAt(confirmButton);
            };
            options.AddChild(button);
            buttons[id] = button;
        }
    }

    /// <summary>A press on the chosen entry gives the choice up.</summary>
    protected void OnButtonSelected(int id)
    {
        selectedID = selectedID == id ? 0 : id;
        foreach ((int other, ListRow button) in buttons)
            button.IsChosen = other == selectedID;
    }

    protected abstract ListRow MakeButton(int id);

    protected abstract void OnConfirm();

    protected override void OnCreated()
    {
        base.OnCreated();
        confirmButton.Clicked = OnConfirm;
        confirmButton.Text = Translation.GetText("confirm");
    }
}
