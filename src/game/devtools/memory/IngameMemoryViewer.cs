/*
 * Gathers loaded objects, sorts them by size and goes through them in timed steps, writing a list
 * and a summary after each. PerformAnalysis, GetSizesOfAll and the snapshot comparison each call
 * Begin to reset the shared state and then start Look with their own way of describing an object.
 * Look calls Examine for the next part of the array, which moves index on and updates the totals.
 * As these fields are shared, only one look can run at a time, and Begin stops the one before.
 */
namespace Zavo;

/// <summary>
/// Lists the loaded objects by their size, their sizes by type, and what came since the last snapshot. It looks through them in
/// steps, so that the game can be used meanwhile. Unless it is wanted, it takes itself away.
/// </summary>
public sealed partial class IngameMemoryViewer : Component
{
    private const int ObjectsInStep = 500;
    private const float SecondsBetweenSteps = 0.5f;
    private const long SmallestOfAllTypes = 99_999_999;

    /// <summary>
    /// Has to be set before the component is created, because OnCreated reads it once and destroys
    /// the object if it is false.
    /// </summary>
    public static bool IsWanted;

    private static IngameMemoryViewer? instance;

    /// <summary>
    /// Bytes by exact runtime type, filled by GetSizesOfAll only; a derived type has its own entry.
    /// </summary>
    private readonly OrderedDictionary<Type, long> objectSizes = [];
    private TypeToAnalyse toAnalyse = TypeToAnalyse.Texture;
    private object[] objects = [];
    private int index, largestIndex = -1, smallestIndex = -1;
    private long totalMemory, largestMemoryUsed, smallestMemoryUsed = long.MaxValue;
    private List<string> listOfAll = [];
    private bool pause;
    private MemorySnapshot? prevSnapshot, currentSnapshot;

    /// <summary>
    /// Does nothing when no viewer was kept; it never creates one.
    /// </summary>
    public static void OpenIngameMemViewer()
    {
        if (instance.Exists())
            instance.Object.SetActive(!instance.Object.ActiveSelf);
    }

    public void PauseClick()
    {
        pause = !pause;
        BPause.Text = BComparisonResume.Text = pause ? "Resume" : "Pause";
    }

    public void ClearAllData()
    {
        // Stopped first, or the next step of a running look would write into the emptied displays.
        // The snapshots are kept, so the next one taken is still compared.
        StopAllRoutines();
        (display.Value, comparisonOverview.Value, objects, listOfAll) = ("", "", [], []);
        allObjectsDisplay.Show([]);
        comparisonDisplay.Show([]);
    }

    public void PerformAnalysis()
    {
        Begin(GetObjectsToAnalyse(), GetSizeOfObject, long.MaxValue);
        // The count is written once, before the steps begin, while Progress is asked anew at every
        // step.
        string heading = $"FOUND {objects.Length} OBJECTS OF TYPE {toAnalyse}\n";
        StartRoutine(Look(() => heading + Progress(), Describe, AfterStep, () =>
        {
            // Totals finds its names through objects, so the text is made before the array is
            // emptied. The list on the screen remains, because ShowList gave it a copy.
            display.Value = $"All objects found {objects.Length}/{objects.Length}\n{Totals()}";
            (objects, listOfAll) = ([], []);
        }));

        void AfterStep(string output) => ShowList(allObjectsDisplay, display, output);
    }

    public void GetSizesOfAll()
    {
        objectSizes.Clear();
        Begin(LoadedObjects.All(), LoadedObjects.GetSize, SmallestOfAllTypes);
        StartRoutine(Look(HeadingOfAll, CountType, output =>
        {
            // Built anew from the sums after each step, so the order can change as the look goes
            // on. The reversal comes before a stable sort and puts the type found last first among
            // equals.
            listOfAll = [.. objectSizes.Reverse().OrderByDescending(static type => type.Value)
                .Select(static type => $"{type.Key.FullName} SIZE:{type.Value.ToPrettySize()}")];
            ShowList(allObjectsDisplay, display, output);
        }));

        string? CountType(object item, long size)
        {
            // Objects of 40 and 60 bytes of one type give 100. Null is returned so that Examine
            // adds no line for the single object.
            objectSizes[item.GetType()] = objectSizes.GetValueOrDefault(item.GetType()) + size;
            return null;
        }
    }

    /// <summary>The first only records; each later one is held against the one before.</summary>
    public void TakeSnapshot()
    {
        // With snapshots A, B and C, the first call stores A, the second compares A with B, and
        // the third compares B with C.
        var taken = new MemorySnapshot();
        taken.TakeSnapshot();
        if (prevSnapshot == null)
        {
            prevSnapshot = taken;
            return;
        }
        (prevSnapshot, currentSnapshot) = (currentSnapshot ?? prevSnapshot, taken);
        PerformSnapshotComparison(prevSnapshot, taken);
    }

    /// <summary>
    /// Looks through the scenes on each call. ScriptBehaviour leaves models out, and a kind without
    /// a case gives an empty list.
    /// </summary>
    public List<object> GetObjectsToAnalyse() => LoadedObjects.All().FindAll(item => toAnalyse switch
    {
        TypeToAnalyse.Texture => item is Picture,
        TypeToAnalyse.GameObject => item is SceneObject,
        TypeToAnalyse.EveryObject => true,
        TypeToAnalyse.ScriptBehaviour => item is Component and not Model,
        TypeToAnalyse.Materials => item is Material,
        TypeToAnalyse.Animations => item is ObjectClipPlayer,
        TypeToAnalyse.MeshFilter => item is MeshModel,
        TypeToAnalyse.Mesh => item is Mesh,
        _ => false,
    });

    /// <summary>A material counts with its main picture, and a model with its mesh.</summary>
    public static long GetSizeOfObject(object? o) => o switch
    {
        Material material => MainTexture(material) is { } texture
            ? LoadedObjects.GetSize(material) + LoadedObjects.GetSize(texture)
            : 0,
        MeshModel { IsAlive: true } model => LoadedObjects.GetSize(model) + LoadedObjects.GetSize(model.Mesh),
        _ => LoadedObjects.GetSize(o),
    };

    /// <summary>
    /// The order of the cases matters: destroyed objects are caught before their names are read,
    /// and MeshModel must come before the general Component, which would also match it.
    /// </summary>
    public static string GetNameOfObject(object? o) => o switch
    {
        null or SceneObject { IsAlive: false } or Component { IsAlive: false } => "NULL OBJECT",
        Material material => MainTexture(material) is { } texture
            ? $"{material.Name} TEX:{LoadedObjects.NameOf(texture)}"
            : material.Name,
        Component { Object.Name: "" } component => component.GetType().FullName!,
        MeshModel model => $"{model.Object.Name}MESH NAME: {model.Mesh.Name}",
        Component component => $"{component.Object.Name}| Gameobject:{component.Object.Name}{component.GetType().FullName}",
        SceneObject item => $"{item.Name}|{item.GetType().FullName}",
        Picture picture => $"{LoadedObjects.NameOf(picture)}|{picture.GetType().FullName}",
        Mesh mesh => $"{mesh.Name}|{mesh.GetType().FullName}",
        _ => $"|{o.GetType().FullName}",
    };

    public static string GetRichColouredText(string text, Colour colour) => $"<color={colour.ToHex()}>{text}</color>";

    protected override void OnCreated()
    {
        if (!IsWanted)
            Object.Destroy();
        else
            instance = this;
    }

    private static Picture? MainTexture(Material material) => material.GetPicture("_BaseMap");

    private void PerformSnapshotComparison(MemorySnapshot before, MemorySnapshot now)
    {
        // Begin empties listOfAll, so the two heading lines are set after it. Lines from Examine
        // follow them.
        Begin(LoadedObjects.All(), LoadedObjects.GetSize, long.MaxValue);
        listOfAll =
        [
            "SNAPSHOT COMP:",
            $"PREV MEM {before.MemoryUseAtSnapshot.ToPrettySize()} NOW MEM {now.MemoryUseAtSnapshot.ToPrettySize()}",
        ];
        // An object that the earlier snapshot also holds is written in cyan, and one that came
        // since in black.
        StartRoutine(Look(HeadingOfAll, (item, size) => GetRichColouredText(
            $"{item.GetType().FullName}:{GetNameOfObject(item)} - {size.ToPrettySize()}",
            before.objectsInSnapshot.Contains(item) ? new Colour(0, 1, 1) : Colour.Black),
            output => ShowList(comparisonDisplay, comparisonOverview, output)));
    }

    /// <summary>Largest first; of equal ones the last found.</summary>
    private void Begin(List<object> found, Func<object, long> sizeOf, long smallest)
    {
        // An older look would go on using the index and totals that are reset below.
        StopAllRoutines();
        objects = [.. Enumerable.Reverse(found).OrderByDescending(sizeOf)];
        (index, largestIndex, smallestIndex, totalMemory, largestMemoryUsed) = (0, 0, 0, 0, 0);
        (smallestMemoryUsed, listOfAll) = (smallest, []);
    }

    /// <summary>
    /// With 1,200 objects the steps end at 500, 1,000 and 1,200, each after a wait of half a
    /// second. The heading is made before Examine and the totals after it, so the third step says
    /// 1000/1200 above totals that cover all objects.
    /// </summary>
    private IEnumerable<Wait> Look(
        Func<string> heading, Func<object, long, string?> describe, Action<string> afterStep, Action? done = null)
    {
        int end;
        do
        {
            yield return Wait.Seconds(SecondsBetweenSteps);
            end = Math.Min(index + ObjectsInStep, objects.Length);
            string output = heading();
            // While paused, index and the totals stay as they are, but the summary is still
            // written.
            if (!pause)
                Examine(end, describe);
            afterStep(output + Totals());
        }
        while (end < objects.Length);
        done?.Invoke();
    }

    private void Examine(int end, Func<object, long, string?> describe)
    {
        // index is a field, so the next step goes on where this one ended.
        for (; index < end; index++)
        {
            object item = objects[index];
            // Objects can be destroyed between two steps, after the array was made. They are
            // passed over but still count as progress.
            if (item is SceneObject { IsAlive: false } or Component { IsAlive: false })
                continue;
            long size = GetSizeOfObject(item);
            // Strictly larger, so the first examined of equal objects keeps the place; the same
            // holds for the smallest.
            if (size > largestMemoryUsed)
                (largestMemoryUsed, largestIndex) = (size, index);
            if (size < smallestMemoryUsed)
                (smallestMemoryUsed, smallestIndex) = (size, index);
            totalMemory += size;
            if (describe(item, size) is { } line)
                listOfAll.Add(line);
        }
    }

    private static string Describe(object item, long size) =>
        $"{item.GetType().FullName}:{GetNameOfObject(item)} - {size.ToPrettySize()}"
        + (item is Picture picture ? $" Width: {picture.Size.X} Height {picture.Size.Y}" : "");

    /// <summary>
    /// The last line sets the working set of the process beside the managed heap; false means that
    /// no collection is awaited.
    /// </summary>
    private string HeadingOfAll() => $"FOUND {objects.Length} OBJECTS\n{Progress()}"
        + $"{LoadedObjects.TotalBytes.ToPrettySize()}:{GC.GetTotalMemory(false).ToPrettySize()}\n";

    /// <summary>Before the step that follows.</summary>
    private string Progress() => $"{index}/{objects.Length}\n";

    private string Totals() => $"TOTAL {totalMemory.ToPrettySize()}\n"
        + $"LARGEST {toAnalyse} IS {NameAt(largestIndex)} SIZE {largestMemoryUsed.ToPrettySize()}\n"
        + $"SMALLEST {toAnalyse} IS {NameAt(smallestIndex)} SIZE {smallestMemoryUsed.ToPrettySize()}";

    /// <summary>
    /// A place outside the array gives null, which is named NULL OBJECT instead of failing.
    /// </summary>
    private string NameAt(int place) => GetNameOfObject(objects.ElementAtOrDefault(place));

    private void ShowList(LineList list, Text summary, string output)
    {
        // While paused the list stands still for reading. Otherwise it gets a copy, because
        // LineList keeps the list it is given and Examine goes on adding to listOfAll.
        if (!pause)
            list.Show([.. listOfAll]);
        summary.Value = output;
    }
}
