namespace Platform;

/// <summary>Brings the poses of many figures to their skeletons, all at once and only when asked.</summary>
public sealed class PoseGraph(string name)
{
    private readonly List<PoseOutput> outputs = [];

    public string Name { get; } = name;
    public bool IsValid { get; private set; } = true;

    public PoseOutput AddOutput(string outputName, Skeleton skeleton)
    {
        var output = new PoseOutput(outputName, skeleton, this);
        outputs.Add(output);
        return output;
    }

    public void Evaluate()
    {
        for (int i = outputs.Count - 1; i >= 0; i--)
        {
            if (outputs[i].Skeleton.IsAlive)
                outputs[i].Evaluate();
            else
                outputs.RemoveAt(i);
        }
    }

    public void Destroy()
    {
        IsValid = false;
        outputs.Clear();
    }

    internal void Remove(PoseOutput output) => outputs.Remove(output);
}

/// <summary>One figure of a graph.</summary>
public sealed class PoseOutput
{
    private readonly PoseGraph graph;

    internal PoseOutput(string name, Skeleton skeleton, PoseGraph graph) =>
        (Name, Skeleton, this.graph) = (name, skeleton, graph);

    public string Name { get; }
    public Skeleton Skeleton { get; }
    public PoseNode? Source { get; set; }

    public void Destroy() => graph.Remove(this);

    internal void Evaluate()
    {
        if (Source is not { IsValid: true })
            return;
        Source.Evaluate(Skeleton.Pose);
        Skeleton.MarkPosed();
    }
}
