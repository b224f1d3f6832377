using System.Reflection;
using System.Text;

namespace Zavo;

/// <summary>Something that happened in the menus. Each kind is a class of its own, and only its exact class is heard.</summary>
public class EventBase
{
    public override string ToString()
    {
        var text = new StringBuilder(GetType().Name).Append(".ToString() - ");
        foreach (FieldInfo field in GetType().GetFields(BindingFlags.Instance | BindingFlags.Public))
            text.Append(field.Name).Append(':').Append(field.GetValue(this)).Append(' ');
        return text.ToString();
    }
}
