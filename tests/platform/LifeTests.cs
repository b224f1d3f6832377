using Platform;

public class LifeTests : Fresh
{
    private readonly List<string> calls = [];

    private sealed class Witness(List<string> calls, string name = "") : Component
    {
        protected override void OnCreated() => calls.Add(name + "created");
        protected override void OnEnabled() => calls.Add(name + "enabled");
        protected override void OnStart() => calls.Add(name + "started");
        protected override void OnUpdate() => calls.Add(name + "updated");
        protected override void OnLateUpdate() => calls.Add(name + "late");
        protected override void OnDisabled() => calls.Add(name + "disabled");
        protected override void OnDestroyed() => calls.Add(name + "destroyed");
    }

    private sealed class Failing : Component
    {
        protected override void OnUpdate() => throw new InvalidOperationException("broken");
    }

    [Fact]
    public void Calls_come_in_their_order()
    {
        var item = new SceneObject("Item");
        item.Add(new Witness(calls));
        Assert.Empty(calls);
        Scenes.Persistent.Add(item);
        Assert.Equal(["created", "enabled"], calls);
        Step();
        item.Destroy();
        Assert.False(item.Exists());
        Step();
        Assert.Equal(["created", "enabled", "started", "updated", "late", "updated", "late", "disabled", "destroyed"], calls);
        Assert.Null(Scenes.Find("Item"));
    }

    [Fact]
    public void An_object_that_is_never_shown_is_never_created()
    {
        SceneObject parent = Scenes.Persistent.Add(new SceneObject("Parent").Hidden());
        parent.AddChild(new SceneObject("Child")).Add(new Witness(calls));
        Step();
        Assert.Empty(calls);
        parent.SetActive(true);
        parent.SetActive(false);
        parent.SetActive(true);
        Step();
        Assert.Equal(["created", "enabled", "disabled", "enabled", "started", "updated", "late"], calls);
    }

    [Fact]
    public void What_was_begun_ends_by_itself_also_where_the_end_fails()
    {
        SceneObject item = Scenes.Persistent.Add(new SceneObject("Item"));
        item.Add(new Borrowing(calls));
        item.SetActive(false);
        item.SetActive(true);
        item.Destroy();
        Step();
        Assert.Equal(["shown ends", "disabled", "shown ends", "disabled", "all ends"], calls);
        ExpectThrown("broken end");
    }

    private sealed class Borrowing(List<string> calls) : Component
    {
        protected override void OnCreated() => UntilDestroyed(() => calls.Add("all ends"));
        protected override void OnEnabled() => UntilDisabled(() => calls.Add("shown ends"));
        protected override void OnDisabled() => calls.Add("disabled");
        protected override void OnDestroyed() => throw new InvalidOperationException("broken end");
    }

    [Fact]
    public void One_that_throws_every_frame_leaves_the_rest_running_and_one_line()
    {
        Scenes.Persistent.Add(new SceneObject("Bad")).Add(new Failing());
        Scenes.Persistent.Add(new SceneObject("Good")).Add(new Witness(calls));
        Step(50);
        ExpectThrown("broken");
        Assert.Equal(50, calls.Count(static call => call == "updated"));
    }

    [Fact]
    public void A_fresh_start_hears_the_same_fault_again()
    {
        for (int i = 0; i < 2; i++)
        {
            Guard.Run(null, static () => throw new InvalidOperationException("nobody's"));
            GameLoop.Reset();
        }
        ExpectThrown("nobody's", times: 2);
    }

    private sealed class Leaving : Component
    {
        public int Updates { get; private set; }

        protected override void OnCreated() => Object.SetParent(null);
        protected override void OnUpdate() => Updates++;
    }

    [Fact]
    public void What_leaves_the_scene_as_it_is_created_does_not_run()
    {
        var leaving = new Leaving();
        Scenes.Persistent.Add(new SceneObject("Shy")).Add(leaving);
        Step(3);
        Assert.Equal(0, leaving.Updates);
    }

    [Fact]
    public void Scene_changes_end_what_is_not_persistent()
    {
        Scenes.Register("First", scene => scene.Add(new SceneObject("A")).Add(new Witness(calls, "A ")));
        Scenes.Register("Second", scene => scene.Add(new SceneObject("B")));
        SceneLoad first = Scenes.Load("First")!;
        Assert.False(first.IsDone);
        Step();
        SceneObject cached = Scenes.Find("A")!;
        Scenes.Load("Second", onTop: true);
        Step();
        Assert.Equal(("First", 2), (Scenes.Active!.Name, Scenes.Loaded.Count));
        Scenes.Load("Second");
        Step();
        Assert.False(cached.Exists());
        Assert.Equal("A destroyed", calls[^1]);
        Assert.Equal("Second", Assert.Single(Scenes.Loaded).Name);
        Assert.Null(Scenes.Load("Third"));
        Assert.Contains(logged, static line => line.Contains("Third"));
    }

    [Fact]
    public void Children_are_found_by_path_even_when_hidden()
    {
        var top = new SceneObject("Top");
        SceneObject inner = top.AddChild(new SceneObject("A").Hidden()).AddChild(new SceneObject("B"));
        Assert.Same(inner, top.Find("A/B"));
        Assert.Null(top.Find("A/C"));
        inner.Destroy();
        Assert.Null(top.Find("A/B"));
        Assert.Throws<InvalidOperationException>(() => top.SetParent(inner));
    }

    [Fact]
    public void A_template_is_made_anew_and_a_copy_bears_its_name()
    {
        Resources.Register("Things/Cup", static () => new SceneObject("Anything"));
        Resources.Register<SceneObject>("Things/Broken", static () => throw new InvalidOperationException("no clay"));
        SceneObject? first = Resources.Instantiate("Things/Cup"), second = Resources.Instantiate("Things/Cup");
        Assert.Equal("Cup(Clone)", first!.Name);
        Assert.NotSame(first, second);
        Assert.Null(Resources.Instantiate("Things/Broken"));
        Assert.Null(Resources.Load<string>("Things/Cup"));
        Assert.Null(Resources.Load<string>("Things/Nowhere"));
        Assert.Null(Resources.Load<string>("Things/Nowhere"));
        Assert.Equal(3, logged.Count);
        ExpectThrown("no clay");
    }
}
