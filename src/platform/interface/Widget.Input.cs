using System.Numerics;

namespace Platform;

public partial class Widget
{
    private bool? catchesPointer;

    /// <summary>With all above it: whether it may be pressed, dragged, typed in and focused.</summary>
    public bool Interactable
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            RepaintAll();
            TellInteractable();
        }
    } = true;

    public bool CanInteract => Interactable && (Parent is not Widget above || above.CanInteract);

    /// <summary>The pointer goes through it and all in it to what lies behind.</summary>
    public bool IgnoresPointer { get; set; }

    /// <summary>It stands in the pointer's way. Surfaces and controls do, mere order does not.</summary>
    public bool CatchesPointer
    {
        get => catchesPointer ?? (CatchesByNature || HasHandlers);
        set => catchesPointer = value;
    }

    /// <summary>While it shows, keys reach only what is in it or drawn over it.</summary>
    public bool IsModal
    {
        get;
        set
        {
            field = value;
            InterfaceHost.RequestLayers();
        }
    }

    public Action? Clicked { get; set; }
    public Action? PointerEntered { get; set; }
    public Action? PointerLeft { get; set; }
    public Action? PointerPressed { get; set; }
    public Action? PointerReleased { get; set; }

    /// <summary>Dragging, with the pointer's place on the canvas.</summary>
    public Action<Vector2>? DragStarted { get; set; }
    public Action<Vector2>? Dragged { get; set; }
    public Action<Vector2>? DragEnded { get; set; }

    /// <summary>Something dragged was let go over this widget.</summary>
    public Action<Widget>? Dropped { get; set; }

    public Action? FocusGained { get; set; }
    public Action? FocusLost { get; set; }

    /// <summary>What Escape and the back button do while this is the topmost widget that says so.</summary>
    public Action? Back { get; set; }

    /// <summary>Keys and gamepad can go to it.</summary>
    public virtual bool CanFocus => false;

    /// <summary>It answers them for all that is in it, where they don't stop then.</summary>
    protected internal virtual bool KeepsKeys => false;

    /// <summary>It, or the first thing in it, has the focus when keys are used on a new page.</summary>
    public bool IsFirstFocus { get; set; }

    /// <summary>Stands beside what a page is about, as its way out does. Keys neither begin there nor come back to it.</summary>
    public bool IsAside { get; init; }

    public bool IsFocused => InterfaceHost.Focused == this;

    public bool IsOver { get; private set; }

    public bool IsPressed { get; private set; }

    protected virtual bool CatchesByNature => false;

    private bool HasHandlers => Clicked != null || PointerPressed != null || PointerReleased != null || PointerEntered != null
        || DragStarted != null || Dragged != null || Dropped != null;

    internal bool RespondsToPress =>
        CatchesByNature && CanFocus || Clicked != null || PointerPressed != null || PointerReleased != null;

    /// <summary>How far the pointer must move before it drags, in canvas units.</summary>
    protected internal virtual float DragThreshold => 12;

    protected internal virtual bool AcceptsDrag(Vector2 moved) => DragStarted != null || Dragged != null;

    /// <summary>
    /// Presses and lets go, as a finger would; also works on a hidden widget. Gives whether it could be pressed.
    /// </summary>
    public bool Press()
    {
        if (!CanInteract)
            return false;
        PressDown(Size / 2);
        PressUp(Size / 2, isClick: true);
        return true;
    }

    public void PressDown(Vector2 at = default)
    {
        IsPressed = true;
        InterfaceHost.NotePress();
        OnStateChanged();
        Guard.Run(this, () => OnDown(at));
        Tell(PointerPressed);
    }

    public void PressUp(Vector2 at = default, bool isClick = false)
    {
        if (!IsPressed)
            return;
        InterfaceHost.NotePress();
        // What letting go switches off was still on as it was let go.
        bool counts = isClick && CanInteract;
        IsPressed = false;
        OnStateChanged();
        Guard.Run(this, () => OnUp(at));
        Tell(PointerReleased);
        if (counts)
            Click();
    }

    public void Focus() => InterfaceHost.SetFocus(this);

    /// <summary>Asked for every click; false lets it pass without effect.</summary>
    protected virtual bool TakesClick => true;

    internal void Click()
    {
        if (!TakesClick)
            return;
        Guard.Run(this, OnClick);
        Tell(Clicked);
    }

    internal void SetOver(bool over)
    {
        if (IsOver == over)
            return;
        IsOver = over;
        OnStateChanged();
        Tell(over ? PointerEntered : PointerLeft);
    }

    internal void StartDrag(Vector2 at)
    {
        Guard.Run(this, () => OnDragStart(at));
        Tell(DragStarted, at);
    }

    internal void Drag(Vector2 at, Vector2 moved)
    {
        Guard.Run(this, () => OnDrag(at, moved));
        Tell(Dragged, at);
    }

    internal void EndDrag(Vector2 at)
    {
        Guard.Run(this, () => OnDragEnd(at));
        Tell(DragEnded, at);
    }

    internal void Drop(Widget dragged) => Tell(Dropped, dragged);

    internal void ChangeFocus(bool focused)
    {
        OnStateChanged();
        Guard.Run(this, () => OnFocusChanged(focused));
        Tell(focused ? FocusGained : FocusLost);
    }

    /// <summary>Runs what the page put on an action; an error ends only this call.</summary>
    protected void Tell(Action? action)
    {
        if (action != null)
            Guard.Run(this, action);
    }

    protected void Tell<T>(Action<T>? action, T value)
    {
        if (action != null)
            Guard.Run(this, () => action(value));
    }

    private void TellInteractable()
    {
        OnInteractableChanged();
        foreach (SceneObject child in Children)
            (child as Widget)?.TellInteractable();
    }

    /// <summary>Of this widget or of one above it.</summary>
    protected virtual void OnInteractableChanged() { }

    /// <summary>Over, pressed or focused changed.</summary>
    protected virtual void OnStateChanged() { }

    /// <summary>Places of presses are in the widget's own units.</summary>
    protected virtual void OnDown(Vector2 at) { }
    protected virtual void OnUp(Vector2 at) { }
    protected virtual void OnClick() { }

    protected virtual void OnDragStart(Vector2 onCanvas) { }
    protected virtual void OnDrag(Vector2 onCanvas, Vector2 moved) { }
    protected virtual void OnDragEnd(Vector2 onCanvas) { }
    protected virtual void OnFocusChanged(bool focused) { }

    /// <summary>True when the widget used the wheel, the key or the character itself.</summary>
    protected internal virtual bool OnWheel(float steps) => false;
    protected internal virtual bool OnKey(Key key) => false;
    protected internal virtual bool OnCharacter(string character) => false;
}
