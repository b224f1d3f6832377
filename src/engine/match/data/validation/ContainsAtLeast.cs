using System.Collections;
using System.Reflection;

namespace ME.Data.ValidationAttributes;

public sealed class ContainsAtLeast(int minimumItemCount) : ValidationAttribute
{
    private string error = "";
    public readonly int Count = minimumItemCount;

    public override string ErrorMessage => error;

    public override bool Validate(MemberInfo member, object record)
    {
        error = $"Object: {member.Name}\nMust contain AT LEAST ({Count}) item(s)";
        try
        {
            if (Read(member, record) is IEnumerable items)
                return HasEnough(items);
        }
        catch (Exception e) when (e is TargetInvocationException or InvalidOperationException)
        {
            // What can't be read or walked breaks the rule like what is too short.
        }
        if (!typeof(IEnumerable).IsAssignableFrom(TypeOf(member)))
            error = $"Item: {member.Name}\nMust be Array, List, or String to use attribute properly";
        return false;
    }

    private bool HasEnough(IEnumerable items)
    {
        int found = 0;
        foreach (object? _ in items)
            if (++found >= Count)
                return true;
        return false;
    }
}
