using System.Reflection;

namespace ME.Data.ValidationAttributes;

/// <summary>At most this long. A missing text is short enough.</summary>
public class StringLength(int minimumLength) : ValidationAttribute
{
    public readonly int Length = minimumLength;

    public override bool Validate(MemberInfo member, object record) => ((string?)Read(member, record) ?? "").Length <= Length;
}
