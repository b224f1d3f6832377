using System.Reflection;

namespace ME.Data.ValidationAttributes;

/// <summary>A rule on one field of a record that checks itself.</summary>
public abstract class ValidationAttribute : SingleAttribute
{
    public abstract bool Validate(MemberInfo member, object record);

    public virtual string ErrorMessage => "";

    protected static object? Read(MemberInfo member, object record) =>
        member is PropertyInfo property ? property.GetValue(record) : ((FieldInfo)member).GetValue(record);

    protected static Type TypeOf(MemberInfo member) =>
        member is PropertyInfo property ? property.PropertyType : ((FieldInfo)member).FieldType;
}
