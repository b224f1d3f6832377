using System.Reflection;
using System.Text;

namespace ME.Data;

public abstract class MatchdayEventBase
{
    public override string ToString()
    {
        var text = new StringBuilder(GetType().Name).Append(".ToString() - ");
        foreach (FieldInfo field in GetType().GetFields(BindingFlags.Instance | BindingFlags.Public))
            text.Append(field.Name).Append(':').Append(field.GetValue(this)).Append(' ');
        return text.ToString();
    }
}
