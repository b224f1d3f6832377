namespace ME;

/// <summary>Tuning of the defensive back line and of marking.</summary>
public class FormationParameters : Component
{
    /// <summary>A match without a scene uses the built-in values.</summary>
    public static FormationParameters instance
    {
        get => current ??= new FormationParameters();
        set => current = value;
    }

    [NotCarried] internal static FormationParameters? current;

    public static float marking_dist_start = 0.3f;
    public static float marking_dist_formation = 0.15f;
    public static float marking_dist_run = 0.5f;

    public float def_back_start_deep = 30;
    public float def_back_scale_deep = -10;
    public float def_back_start = 15;
    public float def_back_scale = -5;
    public float def_back_start_high = 0;
    public float def_back_scale_high = -20;
    public float def_back_pow = 1.2f;
    public float def_back_smooth_base = 2.5f;
    public float def_back_smooth_relative = 3;
    public float def_back_smooth_base_push = 10;
    public float def_back_smooth_relative_push = 3;
    public float def_back_behind_dist = 4;
    public float def_back_behind_smooth = 0.1f;

    protected override void OnCreated()
    {
        if (current.Exists())
            Remove();
        else
            current = this;
    }
}
