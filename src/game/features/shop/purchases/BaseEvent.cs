using System.Reflection;
using Zavo;

namespace Shop.Events;

/// <summary>An event of the shop, which can say what it holds.</summary>
public abstract class BaseEvent : EventBase
{
    public override string ToString() =>
        $"{GetType().Name}.ToString() - " + string.Concat(
            GetType().GetFields(BindingFlags.Public | BindingFlags.Instance)
                .Select(field => $"{field.Name}:{field.GetValue(this)} "));
}
