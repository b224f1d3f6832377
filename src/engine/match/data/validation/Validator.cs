using System.Reflection;
using ME.Data.ValidationAttributes;

namespace ME.Data;

/// <summary>A record that checks the rules on its own fields.</summary>
public abstract class Validator
{
    private const BindingFlags OwnMembers =
        BindingFlags.DeclaredOnly | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Instance | BindingFlags.Static;

    private bool? isValid;
    private string error = "";
    private bool hasFailed;
    public Action<string>? OnInvalid;
    public Action? OnValid;

    public string ErrorMessage => error;

    /// <summary>Null when the record has no rules.</summary>
    public bool? Validate()
    {
        hasFailed = false;
        foreach (MemberInfo member in GetAllProperties(GetType()))
            ValidateProperty(member);
        return isValid;
    }

    /// <summary>A type's own members in the order in which they are written, then those of its bases.</summary>
    public static IEnumerable<MemberInfo> GetAllProperties(Type? type)
    {
        for (; type != null; type = type.BaseType)
            foreach (MemberInfo member in type.GetMembers(OwnMembers).OrderBy(member => member.MetadataToken))
                if (member is FieldInfo or PropertyInfo)
                    yield return member;
    }

    public void ValidateProperty(MemberInfo member)
    {
        foreach (ValidationAttribute rule in member.GetCustomAttributes<ValidationAttribute>())
            ValidateAttribute(rule, member);
    }

    public void ValidateAttribute(ValidationAttribute rule, MemberInfo member)
    {
        if (rule.Validate(member, this))
        {
            isValid = !hasFailed;
            OnValid?.Invoke();
            return;
        }
        hasFailed = true;
        isValid = false;
        error = rule.ErrorMessage;
        OnInvalid?.Invoke(error);
    }
}
