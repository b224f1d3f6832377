namespace Zavo;

/// <summary>Locks entries of a drop-down list by their place, from 0 on, and keeps its words in the user's language.</summary>
public sealed class DropDownController : Component
{
    private readonly List<string> keys = [];

    public List<int> indexesToDisable { get; } = [];

    private DropDown _dropdown => (DropDown)Object;

    public void EnableOption(int index, bool enable)
    {
        if (enable)
            indexesToDisable.Remove(index);
        else if (!indexesToDisable.Contains(index))
            indexesToDisable.Add(index);
        _dropdown.SetLocked(index, !enable);
    }

    /// <summary>An entry that isn't there changes nothing.</summary>
    public void EnableOption(string label, bool enable)
    {
        int index = _dropdown.Options.ToList().IndexOf(label);
        if (index >= 0)
            EnableOption(index, enable);
    }

    public void ToggleAllOptions(bool enabled)
    {
        for (int i = 0; i < _dropdown.Options.Count; i++)
            EnableOption(i, enabled);
    }

    /// <summary>The entries are text keys; what is shown for them follows the language.</summary>
    public void TranslateDropdown()
    {
        if (keys.Count == 0)
            keys.AddRange(_dropdown.Options);
        int chosen = _dropdown.Chosen;
        _dropdown.SetOptions(keys.Select(static key => Translation.GetText(key.ToLowerInvariant())), chosen);
        indexesToDisable.ForEach(index => _dropdown.SetLocked(index, true));
    }

    public void ClearPreviousEntries()
    {
        keys.Clear();
        indexesToDisable.Clear();
        _dropdown.SetOptions([]);
    }

    public void DisableContent() => _dropdown.Close();
}
