using Newtonsoft.Json.Linq;
using Platform;
using Zavo;
using Modal = Zavo.UIConstants.Modal;
using Screen = Zavo.UIConstants.Screen;

namespace Desktop;

/// <summary>Presses whatever is on screen, as chance has it, and knows what it came by.</summary>
internal sealed class RandomWalk(Driver driver, int seed, Action<Predicate<string>?> letServerFail, List<string> errors)
{
    private const int PressesBetweenWaysHome = 40, MostStepsHome = 25, TracesKept = 12, PressesToNotice = 6;
    private const double FailingShare = 0.04, BackShare = 0.08, PauseSeconds = 0.35;

    private const string EndsTheGame = "QuitButton";

    private readonly Random random = new(seed);
    private readonly Queue<string> trace = [];

    public SortedSet<string> Visited { get; } = [];

    /// <summary>The last things pressed, the newest last.</summary>
    public string Trace => string.Join(" > ", trace);

    public void Go(int presses)
    {
        int failedAt = -PressesToNotice;
        for (int i = 1; i <= presses; i++)
        {
            bool isFailing = random.NextDouble() < FailingShare;
            int known = errors.Count;
            letServerFail(isFailing ? static _ => true : null);
            if (random.NextDouble() < BackShare)
                GoBack();
            else
                PressSomething();
            Rest();
            letServerFail(null);
            if (isFailing)
                failedAt = i;
            // On a slow machine a second thing is asked for before the first is paid, and refused.
            errors.RemoveAll(static error => error is "Not enough cash." or "Not enough credits.");
            // Nor does it find a group by a code that nobody has.
            if (i - failedAt < PressesToNotice || trace.LastOrDefault() == "SearchButton")
                ForgiveFailedCalls(known);
            for (int error = known; error < errors.Count; error++)
                errors[error] += $" (at {Place()}, after {Trace})";
            Note();
            if (i % PressesBetweenWaysHome == 0)
                GoHome();
        }
        GoHome();
    }

    /// <summary>Every page and dialog is left by the key that goes back, and an explanation by its own button.</summary>
    public void GoHome()
    {
        for (int i = 0; i < MostStepsHome; i++)
        {
            if (UIController.CurrentScreen == Screen.Landing && ModalController.Instance.ModalCount == 0)
                return;
            if (TutorialController.Instance!.ActiveTutorial.Exists())
                PressSomething();
            else
                GoBack();
            Rest();
        }
        throw new DriverException($"There is no way back from {Place()}. It came by: {Trace}. There is: {driver.WhatIsThere()}.");
    }

    public static string Place() =>
        $"{UIController.CurrentScreen}{string.Concat(OpenDialogs().Select(static dialog => $" + {dialog}"))}";

    /// <summary>What the game believes about its club.</summary>
    public static JObject Club() => Written(CustomerDataController.Instance.CustomerDataHolder);

    public static JObject Written(CustomerData account) => JObject.FromObject(account.Userdata);

    private static IEnumerable<Modal> OpenDialogs() => Enum.GetValues<Modal>().Where(ModalController.Instance.CheckModalActive);

    /// <summary>The game rightly notes that the server has failed, if only after it has tried again.</summary>
    private void ForgiveFailedCalls(int known)
    {
        for (int i = errors.Count - 1; i >= known; i--)
        {
            if (errors[i].StartsWith("Failed server call") || errors[i].StartsWith("Server Call Error"))
                errors.RemoveAt(i);
        }
    }

    private void PressSomething()
    {
        List<Control> within = Reachable();
        if (within.Count == 0)
        {
            GoBack();
            return;
        }
        Control chosen = within[random.Next(within.Count)];
        Remember(chosen.Name == "" ? chosen.GetType().Name : chosen.Name);
        try
        {
            driver.Press(chosen);
        }
        catch (DriverException)
        {
            // It moved away under the hand, as things do that slide in.
        }
    }

    private void GoBack()
    {
        Remember("back");
        // The key counts once a second.
        driver.Wait(1);
        driver.Press(Key.Escape);
    }

    private void Rest()
    {
        driver.Wait(PauseSeconds);
        // The server answers in real time, whatever the frames say.
        Thread.Sleep(5);
        DateTime limit = DateTime.UtcNow.AddSeconds(20);
        while (IsBusy() && DateTime.UtcNow < limit)
        {
            driver.Step();
            Thread.Sleep(1);
        }
        if (IsBusy())
            throw new DriverException($"The game waits for ever at {Place()}. It came by: {Trace}.");
    }

    private bool IsBusy() => driver.Sees("LoadSpinnerModal");

    private void Remember(string pressed)
    {
        trace.Enqueue(pressed);
        if (trace.Count > TracesKept)
            trace.Dequeue();
    }

    private void Note()
    {
        Visited.Add($"{UIController.CurrentScreen}");
        Visited.UnionWith(OpenDialogs().Select(static dialog => $"{dialog}Modal"));
    }

    private static List<Control> Reachable() =>
        [.. Driver.Shown(EndsTheGame).OfType<Control>().Where(static control => control.CanInteract && IsInTheOpen(control))];

    private static bool IsInTheOpen(Control control)
    {
        for (Widget? hit = InterfaceHost.WidgetAt(control.AreaOnCanvas.Centre); hit != null; hit = hit.Parent as Widget)
        {
            if (hit == control)
                return true;
        }
        return false;
    }
}
