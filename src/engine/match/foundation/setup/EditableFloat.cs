namespace ME;

/// <summary>A tuning value that a match editor can override and put back.</summary>
public class EditableFloat(float val)
{
    public float value = val;
    public bool modded;
    public float unmoddedValue;

    public float Value => value;

    public static implicit operator float(EditableFloat editable) => editable.value;

    public bool IsModifiedByMatchEditor => modded;

    public void ModifyValue(float newValue)
    {
        if (!modded)
            unmoddedValue = value;
        value = newValue;
        modded = true;
    }

    public void RevertValue()
    {
        if (!modded)
            return;
        value = unmoddedValue;
        unmoddedValue = 0;
        modded = false;
    }
}
