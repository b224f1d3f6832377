/*
 * Shows the scenes' objects as a tree and the chosen object's components as rows of values. Show
 * does the choosing: it opens the way to the object, fills the values and has ListTree rebuild the
 * tree from the set of opened objects. Pressing a tree row goes through Choose to Show. LookAgain
 * runs each frame but acts only every quarter of a second, when it refreshes the values and
 * notices a destroyed object.
 */
namespace Zavo;

/// <summary>
/// The tree of loaded objects, and the public values of the chosen one's components to read and to change. Scenes of the
/// developers' tools open it on the component that they show.
/// </summary>
public sealed class Inspector : Panel
{
    private const float SecondsBetweenLooks = 0.25f;

    private static readonly TextStyle small = Look.SmallStrong with { Size = 20 };

    private readonly Column tree, values;
    private readonly ScrollView treeView;
    private readonly Text title;
    /// <summary>
    /// Objects whose children are listed. It outlasts the rows, which ListTree makes anew each
    /// time.
    /// </summary>
    private readonly HashSet<SceneObject> opened = [];
    private SceneObject? chosen;
    /// <summary>
    /// Set by List and used once by the next look, which scrolls to the row and then forgets it, so
    /// that later scrolling by hand is left alone.
    /// </summary>
    private Widget? chosenRow;
    private float sinceLook;

    public Inspector(SceneObject? shown = null)
    {
        Name = "Inspector";
        Anchor = Anchor.RightEdge;
        Width = 760;
        Margin = 16;
        Padding = 16;
        Floats = true;
        Fill = Look.Surface.WithAlpha(0.94f);
        Content =
        [
            new Column
            {
                Gap = 12,
                Content =
                [
                    new ScrollView { Name = "Tree", Height = 320, Scrolled = new Column { Gap = 2 }.As(out tree) }
                        .As(out treeView),
                    new Text("Choose an object.", Look.BodyStrong) { Name = "Chosen" }.As(out title),
                    new ScrollView { Name = "Values", Grow = 1, Scrolled = new Column { Gap = 4 }.As(out values) },
                ],
            },
        ];
        Add(new EveryFrame(LookAgain));
        if (shown != null)
            Show(shown);
    }

    /// <summary>Opens the way to an object in the tree and lists its values.</summary>
    public void Show(SceneObject shown)
    {
        // Only the objects above are opened, since List stops at a closed one and would not reach
        // the chosen row.
        for (SceneObject? above = shown.Parent; above != null; above = above.Parent)
            opened.Add(above);
        chosen = shown;
        title.Value = shown.Name;
        values.Replace();
        foreach (Component component in shown.Components)
        {
            values.AddChild(new Text(component.GetType().Name, Look.SmallStrong) { Margin = (0, 12, 0, 0) });
            foreach (InspectedValue value in InspectedValue.Of(component))
                values.AddChild(new ValueRow(value));
        }
        ListTree();
    }

    private void LookAgain()
    {
        sinceLook += Clock.RealDelta;
        if (sinceLook < SecondsBetweenLooks)
            return;
        sinceLook = 0;
        // A destroyed object's rows are dropped before the refresh below, which would otherwise go
        // on reading its components.
        if (chosen is { IsAlive: false })
        {
            (chosen, title.Value) = (null, "This object is gone.");
            values.Replace();
        }
        // Fills the tree at the first look when the panel was made without an object to show.
        if (tree.Children.Count == 0)
            ListTree();
        if (chosenRow.Exists())
            treeView.Reveal(chosenRow);
        chosenRow = null;
        // The headings with component names are children too; the cast passes over them.
        foreach (SceneObject row in values.Children)
            (row as ValueRow)?.Refresh();
    }

    private void ListTree()
    {
        tree.Replace();
        foreach (Scene scene in Scenes.Loaded.Append(Scenes.Persistent))
        {
            // Added at each listing, so a scene's root cannot stay closed: a second press takes it
            // out and this puts it back.
            opened.Add(scene.Root);
            List(scene.Root, scene.Name, 0);
        }
    }

    private void List(SceneObject item, string name, int depth)
    {
        string sign = item.Children.Count == 0 ? "  " : opened.Contains(item) ? "- " : "+ ";
        Button row = tree.AddChild(new Button("", ButtonKind.Quiet, clicked: () => Choose(item))
        {
            Name = name, MinHeight = 34, Padding = (8 + depth * 18, 2, 8, 2),
            Content = [new Text(sign + name, item == chosen ? small with { Colour = Look.Accent } : small)],
        });
        if (item == chosen)
            chosenRow = row;
        if (!opened.Contains(item))
            return;
        foreach (SceneObject child in item.Children)
        {
            // The panel leaves itself out, because its own rows are being added while the tree is
            // walked.
            if (child.IsAlive && child != this)
                List(child, child.Name, depth + 1);
        }
    }

    /// <summary>A second press on the chosen object closes what is below it.</summary>
    private void Choose(SceneObject item)
    {
        // Pressing another object opens it. Pressing the chosen one closes it if it was open, as
        // Remove then returns true, and opens it if it was closed.
        if (item != chosen || !opened.Remove(item))
            opened.Add(item);
        Show(item);
    }
}
