using static VisualEngine.ActionInterpreterHelpers;
using Tag = VisualEngine.AnimationLibraryTag;

namespace VisualEngine;

internal sealed class GetUpInterpreter : IActionInterpreter
{
    public void Interpret(ActionEvent newEvent, VisualEnginePlan plan)
    {
        if (newEvent is not GetUpActionEvent getUp)
            return;
        bool isFit = getUp.Speed is GetUpType.SlowSpeed or GetUpType.ModerateSpeed or GetUpType.FastSpeed;
        List<AnimationMetaData> records = Prefer(Library.FindMatchingAnimations(isFit ? Tag.Fouled : Tag.Injured), IsGettingUp);
        plan.Play(getUp, getUp.Subject, PickSeeded(records), getUp.StartTime);
    }

    /// <summary>Falling and getting up share their tags; only the name tells them apart.</summary>
    internal static bool IsGettingUp(AnimationMetaData record) => record.Clip!.Name.Contains("GetUp", StringComparison.Ordinal);

    /// <summary>Those of the records with a clip that fit, or all of them when none does.</summary>
    internal static List<AnimationMetaData> Prefer(List<AnimationMetaData> records, Predicate<AnimationMetaData> fits)
    {
        records.RemoveAll(static record => record.Clip == null);
        return records.Exists(fits) ? records.FindAll(fits) : records;
    }
}
