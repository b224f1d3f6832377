namespace Zavo;

/// <summary>Lets letters of every script, digits and blanks into a text field.</summary>
public sealed class ASCIIValidator
{
    /// <summary>Writes the character at the position, or refuses it with 0.</summary>
    public char Validate(ref string text, ref int position, char character)
    {
        if (!char.IsLetter(character) && !char.IsDigit(character) && !char.IsWhiteSpace(character))
        {
            UIController.Instance.ShowToast(Translation.GetText("zavo-invalid-character"));
            return '\0';
        }
        text = text.Insert(position, $"{character}");
        position++;
        return character;
    }
}
