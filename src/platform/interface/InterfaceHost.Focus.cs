using System.Numerics;

namespace Platform;

public static partial class InterfaceHost
{
    /// <summary>As long as a page may take to come in before its first button has the focus.</summary>
    private const double ArrivalSeconds = 0.35;

    private const double FillingSeconds = 2;

    private const int MostRemembered = 24;

    /// <summary>What had the focus, the last one last, so that a page that comes back has it where it was.</summary>
    private static readonly List<Widget> remembered = [];

    private static Widget? modal, offered;
    private static bool modalChanged;
    private static double focusedAt, offeredAt;

    public static Widget? Focused { get; private set; }

    /// <summary>True while keys or a gamepad are used, so that the ring is drawn.</summary>
    public static bool ShowsFocus
    {
        get;
        private set
        {
            if (field == value)
                return;
            field = value;
            Focused?.Repaint();
        }
    }

    /// <summary>The last press came from a gamepad, so that words can name its buttons.</summary>
    public static bool UsesPad { get; private set; }

    /// <summary>A dialog or the like lies over the page, wherever it hangs.</summary>
    // Without FindModal, which goes on naming one that was destroyed until the frame ends.
    public static bool HasModal => TopmostModal() != null;

    public static void SetFocus(Widget? widget)
    {
        if (Focused == widget)
            return;
        Remember(widget);
        Widget? old = Focused;
        Focused = widget;
        // A key lets go of what it leaves; a finger on it still decides for itself.
        if (!Array.Exists(hands, hand => hand.Pressed == old))
            old?.PressUp();
        old?.ChangeFocus(false);
        if (Focused == widget)
            widget?.ChangeFocus(true);
    }

    /// <summary>It is entered anew, so that keys begin on it as on a new one.</summary>
    public static void BeginAnew(Widget page) => remembered.RemoveAll(one => IsWithin(one, page));

    /// <summary>Keys go on elsewhere, though it stays in sight.</summary>
    public static void Leave(Widget part)
    {
        if (Focused != null && IsWithin(Focused, part))
            SetFocus(null);
        BeginAnew(part);
    }

    /// <summary>Where keys go on after what was done, now or once the page is back from below a dialog.</summary>
    public static void GoOnAt(Widget next)
    {
        if (!ShowsFocus)
            return;
        if (Stops().Contains(next))
            MoveFocus(next);
        else
            Remember(next);
    }

    /// <summary>While keys are used, something has the focus.</summary>
    internal static void KeepFocus()
    {
        TakeKeysFromBelow();
        if (Focused is { IsActive: true })
            focusedAt = Clock.RealTime;
        if (!ShowsFocus || !KeysMoveFocus || !TakesInput)
            return;
        if (Focused != null && Focused == offered)
            OfferWhatCameLater();
        if (Clock.RealTime - focusedAt < ArrivalSeconds)
            return;
        focusedAt = offeredAt = Clock.RealTime;
        List<Widget> all = Stops();
        Widget? last = LastOf(all);
        offered = last == null ? FirstOf(all) : null;
        // A page that still loads has nothing else yet, and who is only waiting wants none of it.
        if (offered is { IsAside: true, IsFirstFocus: false } && modal == null)
            offered = null;
        if ((last ?? offered) is { } found)
            MoveFocus(found);
    }

    /// <summary>A list may take its time to fill, and nobody has chosen anything else yet.</summary>
    private static void OfferWhatCameLater()
    {
        if (Clock.RealTime - offeredAt > FillingSeconds || IsNamedFirst(offered!))
            offered = null;
        else if (Stops().Find(IsNamedFirst) is { } first)
            MoveFocus(first);
    }

    /// <summary>What a dialog or a pause has come to lie over no longer hears them.</summary>
    private static void TakeKeysFromBelow()
    {
        FindModal();
        if (!modalChanged)
            return;
        modalChanged = false;
        if (modal != null && Focused != null && !IsOpenToKeys(Focused))
            SetFocus(null);
    }

    private static void Remember(Widget? widget)
    {
        if (widget is null or { IsAside: true })
            return;
        // Else a bar above all pages would keep the focus from each new one.
        List<Widget> shown = Stops();
        if (shown.Contains(widget) && roots.Find(root => IsWithin(widget, root)) is { } own)
            remembered.RemoveAll(one => !IsWithin(one, own) && shown.Contains(one));
        remembered.RemoveAll(one => one == widget || !one.IsAlive);
        // A long way through a dialog must not cost the place on the page below it.
        if (remembered.Count == MostRemembered)
            remembered.RemoveAt(Math.Max(0, remembered.FindIndex(shown.Contains)));
        remembered.Add(widget);
    }

    /// <summary>On a page that came back, what had the focus before.</summary>
    private static Widget? LastOf(List<Widget> all) => remembered.FindLast(all.Contains);

    /// <summary>On a new page what it names, else its main button, else what it holds first.</summary>
    private static Widget? FirstOf(List<Widget> all)
    {
        Widget? first = all.Find(IsNamedFirst) ?? MainOf(all)
            ?? all.Find(static widget => !widget.IsAside) ?? all.FirstOrDefault();
        // Of tabs, the open one.
        return first is not Button { IsChosen: false } || IsNamedFirst(first) ? first
            : all.Find(widget => widget is Button { IsChosen: true } && widget.Parent == first.Parent) ?? first;
    }

    private static bool IsNamedFirst(Widget widget)
    {
        for (Widget? above = widget; above != null; above = above.Parent as Widget)
        {
            if (above.IsFirstFocus)
                return true;
        }
        return false;
    }

    /// <summary>None where several could be meant.</summary>
    private static Widget? MainOf(List<Widget> all)
    {
        List<Widget> main = all.FindAll(static widget => widget is Button { Kind: ButtonKind.Main });
        return main is [var only] ? only : main.Find(static button => button.IsFirstFocus);
    }

    /// <summary>What keys can reach now, in reading order.</summary>
    internal static List<Widget> Stops()
    {
        FindModal();
        List<Widget> found = [];
        foreach (Widget root in roots)
            CollectStops(root, found);
        return modal == null ? found : found.FindAll(IsOpenToKeys);
    }

    private static void CollectStops(Widget widget, List<Widget> found)
    {
        if (!widget.ActiveSelf || !widget.IsAlive || !widget.Interactable || widget.IgnoresPointer || widget.Opacity <= 0)
            return;
        int before = found.Count;
        if (widget.CanFocus && !widget.Size.Equals(Vector2.Zero))
            found.Add(widget);
        if (!widget.KeepsKeys)
        {
            foreach (SceneObject child in widget.Children)
            {
                if (child is Widget inner)
                    CollectStops(inner, found);
            }
        }
        // What is only to be read is scrolled all the same.
        if (widget is ScrollView { Overflows: true } && (found.Count == before || widget.IsFocused))
            found.Insert(before, widget);
    }

    /// <summary>With something modal on screen, keys reach no more than that and what lies open over it.</summary>
    private static bool IsOpenToKeys(Widget widget)
    {
        if (modal == null || IsWithin(widget, modal))
            return true;
        int layer = layers.IndexOf(LayerOf(widget)), modalLayer = layers.IndexOf(LayerOf(modal));
        if (layer < modalLayer || !IsWithin(WidgetAt(widget.AreaOnCanvas.Centre), widget))
            return false;
        if (layer > modalLayer)
            return true;
        var shared = widget.Parent as Widget;
        while (shared != null && !IsWithin(modal, shared))
            shared = shared.Parent as Widget;
        return shared != null && BranchTo(widget, shared).SiblingIndex > BranchTo(modal, shared).SiblingIndex;
    }

    private static Widget BranchTo(Widget widget, Widget above)
    {
        while (widget.Parent is Widget next && next != above)
            widget = next;
        return widget;
    }

    private static Widget LayerOf(Widget widget)
    {
        while (widget is { Order: null, Parent: Widget above })
            widget = above;
        return widget;
    }

    private static Widget? FindModal()
    {
        if (!modalNeeded)
            return modal;
        modalNeeded = false;
        Widget? before = modal;
        modal = TopmostModal();
        // The keys look at it later, and by then it may be the same again.
        modalChanged |= modal != before;
        return modal;
    }

    private static Widget? TopmostModal()
    {
        CollectLayers();
        return layers.Where(static layer => layer.IsActive).Select(LastModal).LastOrDefault(static found => found != null);
    }

    private static Widget? LastModal(Widget widget) => Last(widget, static candidate => candidate.IsModal);

    private static Widget? LastWithBack(Widget widget) => Last(widget, static candidate => candidate.Back != null);

    private static Widget? Last(Widget widget, Func<Widget, bool> test)
    {
        if (!widget.ActiveSelf || !widget.IsAlive)
            return null;
        for (int i = widget.Children.Count - 1; i >= 0; i--)
        {
            if (widget.Children[i] is Widget { Order: null } child && Last(child, test) is { } found)
                return found;
        }
        return test(widget) ? widget : null;
    }
}
