namespace Zavo;

/// <summary>Lets letters, digits and blanks into a text field.</summary>
public sealed class ASCIIValidator
{
    public char Validate(ref string text, ref int position, char character) => throw new NotImplementedException();
}
