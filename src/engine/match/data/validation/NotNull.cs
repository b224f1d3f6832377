using System.Reflection;

namespace ME.Data.ValidationAttributes;

public sealed class NotNull : ValidationAttribute
{
    public override bool Validate(MemberInfo member, object record)
    {
        try
        {
            return Read(member, record) != null;
        }
        catch (TargetInvocationException)
        {
            return false;
        }
    }
}
