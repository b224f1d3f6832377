namespace Zavo;

/// <summary>Gathers the objectives that a reply has moved, and has them shown once.</summary>
public sealed class ObjectiveToastController : Component
{
    private readonly ObjectiveToast objectiveToast = new();

    public static Widget Create()
    {
        var controller = new ObjectiveToastController();
        return controller.On(new Widget { Name = "ObjectiveToastController", Content = [controller.objectiveToast.Panel] });
    }

    protected override void OnStart()
    {
        ZavoController.Instance.Events.AddListener<UpdateObjectives>(OnUpdateObjectives);
        ZavoController.Instance.Events.AddListener<HideObjectiveToast>(objectiveToast.HideToast);
        // A match moves them while the menus are away, and it would be told after the next one.
        OnUpdateObjectives(new UpdateObjectives());
    }

    protected override void OnDestroyed()
    {
        ZavoController.Instance.Events.RemoveListener<UpdateObjectives>(OnUpdateObjectives);
        ZavoController.Instance.Events.RemoveListener<HideObjectiveToast>(objectiveToast.HideToast);
    }

    private void OnUpdateObjectives(UpdateObjectives _)
    {
        ZavoAccount account = ZavoController.Zavoaccount;
        List<Challenge> moved =
        [
            .. account.DailyObjectives.Concat(account.AccountObjectives).Concat(account.SeasonalObjectives)
                .Where(static objective => objective.updated),
        ];
        moved.ForEach(static objective => objective.updated = false);
        objectiveToast.ShowToast(moved);
    }
}
