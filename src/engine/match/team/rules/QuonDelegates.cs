namespace ME;

/// <summary>Place of a second rule set; there is none.</summary>
public class QuonDelegates
{
}
