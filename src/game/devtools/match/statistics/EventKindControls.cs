namespace Zavo;

/// <summary>The buttons of one kind of event, shown while that kind is chosen.</summary>
public sealed class EventKindControls : Column
{
    private bool isInit;

    public required ShowSwitch[] Switches { get; init; }

    /// <summary>None for a kind that is listed for both sides, and for one that follows the other kinds' choice.</summary>
    public Button? SideSwitch { get; init; }

    public bool IsOfOneSide { get => field || SideSwitch != null; init; }

    /// <summary>The first list is that of the other side.</summary>
    public bool StartsWithOtherSide { get; init; }

    /// <summary>None where each event chooses its own.</summary>
    public EventsDisplayVisual? Visual { get; init; }

    public EventKindControls()
    {
        Gap = 6;
        Anchor = Anchor.TopEdge;
        this.DisableUIGroup();
    }

    /// <summary>All its sorts show from the first choice on.</summary>
    public void Init(Action<Button> switchSide)
    {
        if (isInit)
            return;
        isInit = true;
        foreach (ShowSwitch shown in Switches)
        {
            AddChild(shown);
            shown.Switch();
        }
        if (SideSwitch == null)
            return;
        AddChild(SideSwitch.MakeSmall());
        SideSwitch.Clicked = () => switchSide(SideSwitch);
        if (StartsWithOtherSide)
            switchSide(SideSwitch);
    }
}
