namespace Zavo;

/// <summary>Goes round a few values by two arrows; its owner writes the chosen one into the text between them.</summary>
public sealed class ClanParamSelector : Row
{
    private readonly Button leftButton = new Button(icon: Icons.Left) { Name = "LeftButton" }.Square();
    private readonly Button rightButton = new Button(icon: Icons.Right) { Name = "RightButton" }.Square();
    private readonly Text displayChoice = new("", Look.BodyStrong) { Name = "Choice", Align = 0.5f, MinWidth = 160, Grow = 1 };
    private int[] indexValues = [];

    public ClanParamSelector() => InitReferences();

    public int CurrentIndex { get; set; }

    public Action<Text, int>? OnSelect { get; set; }

    public void InitSelector(IEnumerable<int> values)
    {
        indexValues = [.. values];
        Turn(0);
    }

    public void OnRightClicked() => Turn(1);

    public void OnLeftClicked() => Turn(-1);

    private void InitReferences()
    {
        this.Replace(leftButton, displayChoice, rightButton);
        (leftButton.Clicked, rightButton.Clicked) = (OnLeftClicked, OnRightClicked);
    }

    private void Turn(int steps)
    {
        if (indexValues.Length == 0)
            return;

        CurrentIndex = (CurrentIndex + steps + indexValues.Length) % indexValues.Length;
        OnSelect?.Invoke(displayChoice, indexValues[CurrentIndex]);
    }
}
