using System.Reflection;
using Newtonsoft.Json.Serialization;

namespace Zavo;

/// <summary>Gives the member "FeatureObject" the name that its class has in the data.</summary>
public sealed class GenericContractResolver<T> : DefaultContractResolver
{
    protected override JsonProperty CreateProperty(MemberInfo member, MemberSerialization memberSerialization)
    {
        JsonProperty property = base.CreateProperty(member, memberSerialization);
        if (member.Name == "FeatureObject" && typeof(T).GetCustomAttribute<JsonObjectAttribute>()?.Title is { } title)
            property.PropertyName = title;
        return property;
    }
}
